using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The week card alone. Subjects: "" it is for sale, "new" just bought, "claimed" today's gift is taken, "last" its last
/// day.
/// </summary>
public sealed class WeekCardPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var store = game.Need<StoreManager>();
        if (Subject != "")
            store.GetWeekly(PrivilegeType.Week);
        if (Subject == "claimed")
            store.GetPrivilege(PrivilegeType.Week);
        if (Subject == "last")
            store.StoreSaveData.Privilege[PrivilegeType.Week].dateTimeEx = DateTime.Today.AddDays(-6);
        game.Need<WeeklyExecutor>().Show();
    }
}
