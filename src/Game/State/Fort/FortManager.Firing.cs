using Marrowfel.UI;

namespace Marrowfel;

// When the turrets may fire: at the player's tap, or by themselves while a battery runs.
partial class FortManager
{
    /// <summary>The shots that the first lesson asks for.</summary>
    const int LessonShots = 3;

    bool canFire;

    /// <summary>Time fought since the start; the first shot waits for it, later ones for the units' own timers.</summary>
    float onCD;

    bool leftAtk;
    int fortIndex;

    /// <summary>Seconds between two shots of a turret.</summary>
    public float AtkCD => (batteryType?.Times ?? attribute.Times) / 1000;

    /// <summary>The player's tap.</summary>
    public void Fire()
    {
        if (!Automatic && !InDungeon && sceneManager.MonsterCount.Value > 0
            && sceneManager.SceneState.Value == ESceneState.Fighting)
            ForeFire();
    }

    /// <summary>A turret's attack has come to the moment of its shot.</summary>
    /// <param name="id">The key under which the view was bound.</param>
    public void Fire(string id) => units.GetValueOrDefault(id)?.HandleMessage(SceneManager.MsgID_Attack, []);

    bool InDungeon => dungeonManager.DungeonType.Value != EDungeonType.Normal;

    void Fight(FortUnit left, FortUnit right, float deltaTime)
    {
        left.OnUpdate(deltaTime);
        right.OnUpdate(deltaTime);
        if (canFire)
            return;
        onCD += deltaTime;
        if (onCD < AtkCD)
            return;
        canFire = true;
        if (Automatic)
            ForeFire();
    }

    void ForeFire()
    {
        if (!canFire)
            return;
        canFire = false;
        bool alternates = attribute.Atk_method == EAtkCharacterization.Alternate;
        if (!alternates || !leftAtk)
            leftFort?.SetManualOperation(true);
        if (!alternates || leftAtk)
            rigthFort?.SetManualOperation(true);
        leftAtk = !leftAtk;
        CountLessonShot();
    }

    void CountLessonShot()
    {
        if (!tutorialManager.BattleStartFlag || ++fortIndex < LessonShots)
            return;
        tutorialManager.CloseTutorial(ETutMode.BattleStart);
        tutorialManager.TutorialNext(
            ETutMode.BattleStart,
            casinoExecutor.InvokeReturn(CasinoExecutor.Msg_GetBorderRect, []),
            sceneExecutor.InvokeReturn(SceneExecutor.Msg_GetBossIconRect, []),
            0);
    }
}
