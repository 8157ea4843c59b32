using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>All places are won: the team sits down to dinner, and the whole world comes by. A tap ends it.</summary>
public sealed partial class RoundWorldPanel : UIPanel
{
    public Label titleText = null!;
    public Label hintText = null!;
    public IButton closeBtn = null!;
    public Node world = null!;

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_win);
        world.Scale = default;
        Backstage.Make(DrawWorld, _ => world.ScaleTo(1, 0.7f).Ease(Ease.OutBack));
    }

    static Sheet DrawWorld()
    {
        Studio.Current.Use(Art.RoundWorld.Sheet);
        return Art.RoundWorld.Sheet;
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("World_title_won");
        hintText.Text = I18n.GetText("Guide_des3");
    }

    protected override void OnStart() => CloseOn(closeBtn);

    protected override void OnHide()
    {
        base.OnHide();
        Studio.Current.Drop(Art.RoundWorld.Sheet);
    }
}
