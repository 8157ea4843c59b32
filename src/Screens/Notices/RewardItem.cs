using System.Numerics;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// One thing that the player received: its picture, how many, its name, and what it was multiplied by.
/// </summary>
public sealed partial class RewardItem : Component, IItemEntity
{
    public ItemCell cell = null!;
    public Image roleType = null!;
    public Label pValueText1 = null!;
    public Label hittext = null!;

    public Node CellRect => Node;
    public ItemData ItemData { get; set; }

    public void ItemShow(object[] datas)
    {
        var look = (RewardLook)datas[0];
        Node.Scale = Vector2.One;
        cell.Show(look.Frame, look.Icon, look.Amount);
        pValueText1.Text = look.Name;
        roleType.Sprite = look.HeroClass;
        roleType.Node.Active = look.HeroClass != null;
        hittext.Node.Parent!.Active = look.Rate > 1;
        hittext.Text = look.Rate switch
        {
            1.5f => I18n.GetText("Main_text_onepointfive"),
            2 => I18n.GetText("Main_text_double"),
            3 => I18n.GetText("Main_text_tripled"),
            _ => $"x{look.Rate}",
        };
    }

    public void ItemHide()
    {
    }
}
