using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>One tab of a <see cref="TitleTool"/>.</summary>
/// <param name="Open">Opens the page; false when it can't be opened, and the old one stays.</param>
public sealed record TitleInfo(Tab Tab, string NameKey, Func<bool> Open);

/// <summary>Lets a row of tabs choose between pages. A page is opened when its tab becomes the chosen one.</summary>
public sealed class TitleTool
{
    readonly TitleInfo[] titles;
    TitleInfo? chosen;

    public TitleTool(params TitleInfo[] titles)
    {
        this.titles = titles;
        foreach (var title in titles)
            title.Tab.Button.onClick.AddListener(() => Choose(title));
    }

    /// <summary>Chooses a tab as a click does.</summary>
    public void Choose(Tab tab) => Choose(Array.Find(titles, title => title.Tab == tab)!);

    /// <summary>Nothing is chosen any more, so that the next choice opens its page in any case.</summary>
    public void Close()
    {
        chosen?.Tab.Choose(false);
        chosen = null;
    }

    public void UpdateText()
    {
        foreach (var title in titles)
            title.Tab.Text.Text = I18n.GetText(title.NameKey);
    }

    void Choose(TitleInfo title)
    {
        if (title == chosen || !title.Open())
            return;
        chosen?.Tab.Choose(false);
        chosen = title;
        title.Tab.Choose(true);
    }
}
