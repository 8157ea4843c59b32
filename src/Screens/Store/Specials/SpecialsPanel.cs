using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Boxes by the piece, and costumes.</summary>
public sealed partial class SpecialsPanel : UIPanel
{
    public Label titleText = null!;
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public GoodsOption[] options = [];

    public override void Invoke(int msgID, object?[] args)
    {
        base.Invoke(msgID, args);
        if (msgID == SpecialsExecutor.MSG_Update && Node.Active)
            UpdateText();
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Store_title_treasure");
        foreach (var option in options)
            option.Refresh();
    }

    protected override void OnStart() => CloseOn(closeBtn, bgClose);
}
