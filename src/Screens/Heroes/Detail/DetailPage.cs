using Brast;
namespace Marrowfel.UI;

/// <summary>One of the pages below a hero.</summary>
public abstract class DetailPage : SubPanel
{
    protected string curRoleID { get; private set; } = "";

    protected AssetsManager AssetsManager { get; private set; } = null!;
    protected RoleDataManager RoleDataManager { get; private set; } = null!;
    protected ProfitManager ProfitManager { get; private set; } = null!;

    /// <summary>The third currency above the page.</summary>
    public abstract EDropItemType Currency { get; }

    public override void OnInit()
    {
        AssetsManager = ThisScope.Need<AssetsManager>();
        RoleDataManager = ThisScope.Need<RoleDataManager>();
        ProfitManager = ThisScope.Need<ProfitManager>();
    }

    /// <summary>Shows this hero as he is now; another one than before appears at once.</summary>
    public void RefreshPanel(string heroId)
    {
        bool isOther = heroId != curRoleID;
        curRoleID = heroId;
        Refresh(isOther);
    }

    /// <param name="isOther">Another hero than at the last time.</param>
    protected abstract void Refresh(bool isOther);

    /// <summary>Something on the page can be closed before the whole panel is.</summary>
    public virtual bool Escape() => false;
}
