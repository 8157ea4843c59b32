namespace Marrowfel;

// When the turrets may fire: at the player's tap, or by themselves while a battery runs.
partial class FortManager
{
    bool canFire;
    bool leftWasLast;
    int shotsOfLesson;

    /// <summary>Only the first shot waits for this; later ones wait for the timers of the units.</summary>
    float loadingTime;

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
        loadingTime += deltaTime;
        if (loadingTime < AtkCD)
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
        if (attribute.Atk_method == EAtkCharacterization.Alternate)
        {
            var next = leftWasLast ? rigthFort : leftFort;
            next?.SetManualOperation(true);
            leftWasLast = !leftWasLast;
        }
        else
        {
            leftFort?.SetManualOperation(true);
            rigthFort?.SetManualOperation(true);
        }
        CountLessonShot();
    }

    void CountLessonShot()
    {
        if (tutorialManager.BattleStartFlag && ++shotsOfLesson == TutorialManager.ShotsToLearn)
            tutorialManager.CloseTutorial(ETutMode.BattleStart);
    }
}
