using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class RewardRoleItem
{
    public const float Width = 232;
    public const float Height = 330;

    /// <summary>Over the lower edge stands that somebody is new, or how many pieces came.</summary>
    const float Foot = -Height / 2 - 6;

    public static RewardRoleItem In(Node parent)
    {
        var card = parent.Box(0, 0, Width, Height, "card");
        var back = card.Present(0, 0, Width, Height, out var bow);
        var portrait = card.HeroFrame(0, 0, Width, Height);
        var face = portrait.Node;
        var fragments = face.Bar(14, Foot, 192, 44, "green", out var owned);
        owned.Node.X = 12;
        fragments.Node.Parent!.Icon("fragment", -96, 2, 58);
        var flash = card.Picture("light", 0, 0, 2.4f * Width, 2 * Height);
        flash.Colour = Tone.Hex("#FFE9B0");
        flash.Blend = SKBlendMode.Plus;
        flash.Node.Alpha = 0;
        return card.Add(new RewardRoleItem
        {
            Back = back.Node,
            BackFrame = back,
            Bow = bow,
            Face = face,
            Portrait = portrait,
            About = face.IconButton(ButtonColour.Violet, "info", Width / 2 - 34, Height / 2 - 34, 60, 0.5f),
            Class = face.Picture("class/saw", 34 - Width / 2, Height / 2 - 36, 54, 54),
            Name = face.Title(0, 56 - Height / 2, Width - 20, 25).Tall(62),
            Amount = face.Tag(Width / 2 - 46, Height / 2 - 30),
            Fragments = fragments,
            FragmentsText = owned,
            New = face.Ribbon(0, Foot, 340, "red", 46),
            Flash = flash,
        });
    }
}
