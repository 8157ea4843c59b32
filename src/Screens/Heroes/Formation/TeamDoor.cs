using Brast;

namespace Marrowfel.UI;

/// <summary>The way of a hero into the team, from wherever the player meets him.</summary>
static class TeamDoor
{
    /// <summary>The team's page opens with it.</summary>
    public const int Chapter = 4;

    public static bool IsPageOpen(ILifeScope scope) => scope.Need<SceneManager>().SceneSaveData.Chapter >= Chapter;

    /// <summary>The team would gain by this hero now, and the player can let him in.</summary>
    public static bool IsInviting(ILifeScope scope, string hero)
    {
        var heroes = scope.Need<RoleDataManager>();
        return heroes.WouldHelp(hero) && (heroes.HasFreeSeat || IsPageOpen(scope));
    }

    /// <summary>What a free seat says: how somebody joins, or where heroes come from when nobody rests.</summary>
    public static void Explain(ILifeScope scope)
    {
        var progress = scope.Need<SceneManager>().SceneSaveData;
        bool isAnyResting = progress.RoleUnlock.Except(progress.RoleExist).Any();
        scope.Need<TipsExecutor>().Tell(isAnyResting ? "Main_des_position" : "Role_text_tips");
    }

    /// <summary>Into a free seat at once, else to the page where he takes over somebody's place and levels.</summary>
    /// <returns>Whether he is in the team now.</returns>
    public static bool Enter(ILifeScope scope, string hero)
    {
        if (scope.Need<RoleDataManager>().Join(hero))
        {
            scope.Need<SceneManager>().RestartBattle();
            return true;
        }
        scope.Need<RolelLotteryExecutor>().Hide(false, hard: true);             // it covers the tabs
        scope.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
        scope.Need<RoleExecutor>().OfferPlaceTo(hero);
        return false;
    }
}
