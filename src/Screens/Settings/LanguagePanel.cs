using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>All languages that the game has texts in; a tap changes everything at once.</summary>
public sealed partial class LanguagePanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;
    public IPageList scrollRect = null!;

    UserManager userManager = null!;
    KeyValuePair<SystemLanguageExtend, string?>[] languages = [];

    public override void UpdatePanel()
    {
        userManager = ThisScope.Need<UserManager>();
        base.UpdatePanel();
        languages = [.. I18n.Instance.CurrentHolder.DisplayLanguages];
        TweenTarget!.Size = TweenTarget.Size with { Y = HeightFor(languages.Length) };
        scrollRect.Data(languages.Length, callBack: ShowOption);
    }

    protected override void UpdateText() => titleText.Text = I18n.GetText("Setting_btn_language");

    protected override void OnStart() => CloseOn(closeBtn, bgClose);

    void ShowOption(int index, Node cell)
    {
        var (language, name) = languages[index];
        cell.Need<LanguageOption>().Show(
            name, language == userManager.Language.Value, () => userManager.Language.Value = language);
    }

    protected override void Close() => Executor.Hide(true, false);
}
