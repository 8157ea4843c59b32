using Brast;
using Brast.UI;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

// The team above the reels, its drone, and the way to the formation.
partial class CasinoPanel
{
    /// <summary>The face of a hero who fell, and stays out for the rest of the chapter.</summary>
    const byte Faded = 80;

    /// <summary>The heroes in the order of their places.</summary>
    public TeamSeat[] seats = [];
    public TeamSeat petSeat = null!;
    public IButton arrangeBtn = null!;
    public Label arrangeText = null!;
    public Node arrangeRedMark = null!;

    void BindTeam()
    {
        arrangeBtn.onClick.AddListener(OpenTeam);
        foreach (var (place, seat) in seats.Index())
            seat.Button.onClick.AddListener(() => OpenHero(place));
        petSeat.Button.onClick.AddListener(() =>
        {
            bool hasPet = ThisScope.Need<RoleDataManager>().HasPet;
            UIExecutor panel = hasPet ? ThisScope.Need<PetExecutor>() : ThisScope.Need<PetUnlockExecutor>();
            panel.Show();
        });
    }

    void OpenTeam()
    {
        if (tutorialManager.IsTeamMet)
            ThisScope.Need<ArrangingExecutor>().Show();
    }

    /// <summary>A free place leads to the team; so do all until heroes can rise.</summary>
    void OpenHero(int seat)
    {
        string id = sceneManager.SceneSaveData.RoleExist[seat];
        if (tutorialManager.IsTeamMet && id != SceneManager.NullRoleID && sceneManager.AreHeroesOpen)
            ThisScope.Need<RoleDetailExecutor>().Show(id);
        else
            OpenTeam();
    }

    void ShowTeam()
    {
        var progress = sceneManager.SceneSaveData;
        arrangeBtn.Node.Active = tutorialManager.IsTeamMet;
        for (int i = 0; i < seats.Length; i++)
            ShowHero(seats[i], tutorialManager.IsTeamMet ? progress.RoleExist[i] : SceneManager.NullRoleID);
        petSeat.Node.Active = progress.PetExist != "" || sceneManager.IsOpen(Feature.Drone);
        if (progress.PetExist == "")
        {
            petSeat.Clear(Kit.Sprite("icon/sleeping drone"));
            return;
        }
        var heroes = ThisScope.Need<RoleDataManager>();
        int level = heroes.GetPetRoleData(progress.PetExist).Level;
        bool canRise = heroes.CanRaisePet(progress.PetExist);
        petSeat.Show(Kit.Sprite("cell/5"), Kit.Sprite("icon/drone"), level, canRise);
    }

    void ShowHero(TeamSeat seat, string id)
    {
        if (id == SceneManager.NullRoleID)
        {
            seat.Clear(null);
            return;
        }
        var path = ThisScope.Need<RoleDataManager>().GetPath(id);
        var frame = assetsManager.AllRoleQualityForFragmentPair[assetsManager.RoleDataPair[id].hero_quality];
        bool canRise = path.CanRise(profitManager.CoinProperty.Value);
        seat.Show(frame, assetsManager.GetRoleSprite($"face {id}"), path.Level, canRise);
        seat.Face.Colour = SKColors.White.WithAlpha(sceneManager.HasFallen(id) ? Faded : byte.MaxValue);
    }

    /// <summary>The face of a hero who is about to fall beats like a heart.</summary>
    void ShowDanger()
    {
        const float Beats = 1.6f;
        const float Beat = 0.12f;
        var team = sceneManager.SceneSaveData.RoleExist;
        for (int i = 0; i < seats.Length; i++)
        {
            bool isInDanger = sceneManager.HeroUnits.GetValueOrDefault(team[i]) is { Alive: true, IsInDanger: true };
            float wave = MathF.Sin((float)(Stage.Time * Beats % 1) * MathF.Tau);
            seats[i].Face.Node.Scale = new(isInDanger ? 1 + Beat * wave : 1);
        }
    }

    void ShowFormationMark() => arrangeRedMark.Active = tutorialManager.TutorialSaveData.ArrangeRedMarkFlag;
}
