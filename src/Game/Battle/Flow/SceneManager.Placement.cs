using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The player's side on the field: who stands where, and who comes back.
partial class SceneManager
{
    const int PetSeat = 3;

    /// <summary>Ids of drones are numbers, as the places of monsters are.</summary>
    const string PetKey = "drone";

    /// <summary>Seconds in which a hero walks back to its place.</summary>
    const float ReturnTime = 0.55f;

    /// <summary>Places by seat; the last one is the drone's.</summary>
    public static readonly int2[] RoleFormationArray = [new(2, 3), new(0, 1), new(0, 5), new(0, 3)];

    /// <summary>Heroes who are still on their way back to their places.</summary>
    int RestorationRoleIndex;

    /// <summary>A hero has become stronger or weaker.</summary>
    public void RoleChangeAttribute(string roleID) =>
        HeroUnits.GetValueOrDefault(roleID)?.HandleMessage(MsgID_AttributeChanged, []);

    public void RoleChangeEquip(string roleID, List<EEquipType> equips) =>
        HeroUnits.GetValueOrDefault(roleID)?.HandleMessage(MsgID_EquipChanged, [equips]);

    /// <summary>A view reports a moment of its animation.</summary>
    public void OnRoleNotify(RoleBase role, int msgID)
    {
        if (role.CharacterType == ECharacterType.Fort)
            fortManager.Fire(role.HeroUnitID);
        else
            HeroUnits.GetValueOrDefault(role.HeroUnitID)?.HandleMessage(msgID, []);
    }

    void SpawnRole(string id)
    {
        if (HasFallen(id) || HeroUnits.ContainsKey(id) || !SceneSaveData.RoleExist.Contains(id))
            return;
        PlaceHero(id, RoleFormationArray, tutorialManager.TutorialSaveData.RoleShow);
    }

    void PlaceHero(string id, int2[] places, bool dynamic)
    {
        AddHero(id, places, dynamic).Appear(0, null, true);
        if (!tutorialManager.TutorialSaveData.RoleShow)
            TutorRoleLevel();
    }

    HeroUnit AddHero(string id, int2[] places, bool dynamic)
    {
        var row = assetsManager.RoleDataPair[id];
        var view = MakeView<RolePlayer>(row.Model, 1);
        view.Init(row);
        view.RefreshDisplay();
        int seat = roleDataManager.RoleFormationSaveData.FormationMap[id];
        var hero = new PlayerHero(ThisScope, view, row, places[seat], dynamic);
        HeroUnits.Add(id, hero);
        return hero;
    }

    /// <summary>The player's new drone doesn't wait for the next wave.</summary>
    public void WelcomePet()
    {
        casinoExecutor.Invoke(CasinoExecutor.Msg_RefreshPetRoleLevel, []);
        bool isFieldTaken = SceneState.Value is ESceneState.Loading or ESceneState.Fighting && HeroUnits.Count > 0;
        if (isPractice || !isFieldTaken || HeroUnits.ContainsKey(PetKey))
            return;
        SpawnPetRole();
        if (SceneState.Value == ESceneState.Fighting)
            BeginFight([HeroUnits[PetKey]]);
    }

    void SpawnPetRole()
    {
        string id = SceneSaveData.PetExist;
        if (id == "" || HeroUnits.ContainsKey(PetKey))
            return;
        var row = assetsManager.PetDataPair[id];
        var view = MakeView<RolePlayer>(row.Model, 1);
        view.Init(PetKey, roleDataManager.GetPetGrowth(id));
        view.RefreshDisplay();
        var pet = new PetHero(ThisScope, view, row, RoleFormationArray[PetSeat]);
        HeroUnits.Add(PetKey, pet);
        pet.Appear(0, null, true);
    }

    /// <summary>The drone looks as its level says.</summary>
    public void GrowPet(int growth)
    {
        if (HeroUnits.TryGetValue(PetKey, out var pet))
            ((RolePlayer)pet.Role).Grow(growth);
    }

    /// <summary>Brings a hero back to its place for the next wave.</summary>
    void RestorationRole(string id)
    {
        if (!SceneSaveData.RoleExist.Contains(id) || HasFallen(id))
            return;
        RestorationRoleIndex++;
        bool isNew = !HeroUnits.TryGetValue(id, out var hero);
        hero ??= AddHero(id, RoleFormationArray, dynamic: true);
        if (tutorialManager.TutorialSaveData.RoleShow || isNew)
            hero.Restoration(isNew ? appearDis : 0, ReturnTime, isNew, RestorationEnd);
        else
            Await(RestorationEnd, 0.5f);
    }

    void RestorationEnd()
    {
        if (--RestorationRoleIndex == 0 && SceneState.Value == ESceneState.Loading)
            SceneReady();
    }
}
