using System.Numerics;
using Brast;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

// What flies over the screen to where it belongs: drops, which are the player's on arrival, and awards of main tasks.
partial class ScenePanel
{
    const int WoodenBox = 8;

    /// <summary>An award of more than this flies as so many icons.</summary>
    const int MostIcons = 5;

    const float IconGap = 0.075f;
    const float IconShrink = 0.45f;
    const float IconFlight = 0.65f;
    const float IconEndScale = 0.75f;

    /// <summary>Where everything that flies belongs, in front of the rest.</summary>
    public Node gizmoCon = null!;

    void Drop(int item, Vector3[] path, EGoodsType type, int amount, bool isFromTower)
    {
        var pool = ThisScope.Need<PrefabPoolManager>();
        var gizmo = pool.PopProfitGizmo();
        gizmo.Node.Under(gizmoCon);
        string source = isFromTower ? "progre_Tower" : "progre";
        var grant = ThisScope.Need<PendingGrants>().Add(() =>
            storeManager.Reward(type, item, type == EGoodsType.Coin ? WithVipShare(amount) : amount, source, false));
        var icon = assetsManager.GetItemSprite(item);
        if (type == EGoodsType.Box)
            gizmo.PlayBox(icon, item == WoodenBox, path, PlaceOf(type, isDrop: true), Arrive);
        else
            gizmo.Play(icon, path, PlaceOf(type, isDrop: true), Arrive);

        void Arrive()
        {
            grant();
            pool.PushProfitGizmo(gizmo);
            if (type == EGoodsType.Box)
                ThisScope.Need<GuideExecutor>().Invoke(GuideExecutor.MSG_PalyBox, []);
            CheckBoxLesson();
        }
    }

    int WithVipShare(int coins)
    {
        float share = assetsManager.VipPair.GetValueOrDefault(storeManager.StoreSaveData.vip)?.GoldYield ?? 0;
        return (int)((1 + share) * coins);
    }

    /// <summary>Where goods of a kind fly; from the main task some go to the tab where they are used.</summary>
    Node? PlaceOf(EGoodsType type, bool isDrop)
    {
        var guide = ThisScope.Need<GuideExecutor>();
        return type switch
        {
            EGoodsType.Dust when !isDrop => guide.InvokeReturn(GuideExecutor.Msg_GetRoleBtnRect, []) as Node,
            EGoodsType.Key when !isDrop => guide.InvokeReturn(GuideExecutor.Msg_GetShop, []) as Node,
            _ => LandingPlaces.Of(ThisScope, type),
        };
    }

    /// <summary>Once, when there is a box to open and the stage for it has come.</summary>
    void CheckBoxLesson()
    {
        var lessons = tutorialManager.TutorialSaveData;
        int stage = assetsManager.GuidanceConfigList[TutorialManager.KeyID].Condition[1];
        if (lessons.KeyBox || stage != Progress.LevelIndex + 1 || bagManager.GetBagItem(WoodenBox).number == 0)
            return;
        ThisScope.Need<CasinoExecutor>().Invoke(CasinoExecutor.MSG_OnBoxTutor, []);
        tutorialManager.OpenTutorial(ETutMode.FirstSlot);
        lessons.KeyBox = true;
        tutorialManager.SaveData();
        var tab = ThisScope.Need<GuideExecutor>().InvokeReturn(GuideExecutor.Msg_GetShop, []);
        tutorialManager.ShowTutorial(ETutMode.FirstSlot, tab);
        sceneManager.SetTutorialScenePause(true);
        eventManager.OnEventVL_Array(EventManager.VL_guide, new() { ["guide_evt_key"] = TutorialManager.KeyID });
    }

    void ClaimMainTask()
    {
        ThisScope.Need<MainTaskManager>().GetAward();
        if (!tutorialManager.EquipLevel)
            return;
        var tab = ThisScope.Need<GuideExecutor>().InvokeReturn(GuideExecutor.Msg_GetfightBtnRet, []);
        tutorialManager.TutorialNext(ETutMode.EquipLevel, tab);
    }

    /// <summary>Only for the eye: the award was paid with the claim.</summary>
    void FlyTaskAward(EGoodsType type, int amount)
    {
        if (PlaceOf(type, isDrop: false) is not { } place)
            return;
        var from = mainTask.AwardIcon;
        int count = amount > MostIcons ? MostIcons : 1;
        for (int i = 0; i < count; i++)
        {
            var icon = gizmoCon.Box(0, 0, from.Node.Size.X, from.Node.Size.Y, "award");
            icon.Add(new Image { Sprite = from.Sprite });
            icon.WorldPosition = from.Node.WorldPosition;
            icon.ScaleTo(IconEndScale, IconShrink).Ease(Ease.InSine).Delay(i * IconGap);
            icon.FlyTo(new(place.WorldPosition.X, place.WorldPosition.Y), IconFlight).Ease(Ease.InSine)
                .Delay(i * IconGap)
                .Then(icon.Destroy);
        }
    }
}
