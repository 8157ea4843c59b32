using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The week card alone. Subjects: "" it is for sale, "new" just bought, "claimed" the third gift is taken, "last" its
/// last day.
/// </summary>
public sealed class WeekCardPage : GamePage
{
    public override string[] States => ["new", "claimed", "last"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var store = game.Need<StoreManager>();
        if (Subject != "")
            store.GetWeekly(PrivilegeType.Week);
        if (Subject == "claimed")
            store.GetPrivilege(PrivilegeType.Week);
        if (Subject is "claimed" or "last")
            store.StoreSaveData.Privilege[PrivilegeType.Week].dateTimeEx =
                TimeSystem.GetLoacalTime().Date.AddDays(Subject == "last" ? -6 : -2);
        game.Need<WeeklyExecutor>().Show();
    }
}
