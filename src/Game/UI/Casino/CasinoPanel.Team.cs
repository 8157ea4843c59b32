using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

// The team above the reels, its drone, and the way to the formation.
partial class CasinoPanel
{
    /// <summary>The heroes in the order of their places.</summary>
    public TeamSeat[] seats = [];
    public TeamSeat petSeat = null!;
    public IButton petBtn = null!;
    public IButton arrangeBtn = null!;
    public Label arrangeText = null!;
    public Node arrangeRedMark = null!;

    void BindTeam()
    {
        arrangeBtn.onClick.AddListener(() => ThisScope.Need<ArrangingExecutor>().OpenFor(ThisScope));
        petBtn.onClick.AddListener(() =>
        {
            var progress = sceneManager.SceneSaveData;
            bool hasPet = progress.PetUnlock.Contains(progress.PetExist);
            UIExecutor panel = hasPet ? ThisScope.Need<PetExecutor>() : ThisScope.Need<PetUnlockExecutor>();
            panel.OpenFor(ThisScope);
        });
    }

    void ShowTeam()
    {
        var progress = sceneManager.SceneSaveData;
        for (int i = 0; i < seats.Length; i++)
            ShowHero(seats[i], progress.RoleExist[i]);
        if (progress.PetExist == "")
        {
            petSeat.Clear(Kit.Sprite("icon/lock"));
            return;
        }
        int level = ThisScope.Need<RoleDataManager>().GetPetRoleData(progress.PetExist).Level;
        petSeat.Show(Kit.Sprite("cell/5"), Kit.Sprite("icon/drone"), level, CanPayLevel(level));
    }

    void ShowHero(TeamSeat seat, string id)
    {
        if (id == SceneManager.NullRoleID)
        {
            seat.Clear(null);
            return;
        }
        int level = ThisScope.Need<RoleDataManager>().GetRoleData(id).Level;
        var frame = assetsManager.AllRoleQualityPair[assetsManager.RoleDataPair[id].hero_quality];
        seat.Show(frame, assetsManager.GetRoleSprite($"face {id}"), level, CanPayLevel(level));
    }

    bool CanPayLevel(int level)
    {
        var prices = assetsManager.UpgradeConfigs;
        return level < prices.Count && profitManager.CoinProperty.Value >= new BigNum(prices[level - 1].Levelup_cost);
    }

    void ShowFormationMark() => arrangeRedMark.Active = tutorialManager.TutorialSaveData.ArrangeRedMarkFlag;
}
