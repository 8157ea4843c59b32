using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A language by its own name, with a check when it is the one in use.</summary>
public sealed class LanguageOption : Component
{
    public static readonly Vector2 Size = new(760, 110);

    Action choose = static () => { };

    public required Label Name { get; init; }
    public required Node Check { get; init; }
    public required IButton Button { get; init; }

    public static Node Template()
    {
        var node = new Node("language") { SizeDelta = Size };
        var card = node.Card(0, 0, Size.X, Size.Y);
        card.Node.Icon("language", -310, 3, 72);
        return node.Add(new LanguageOption
        {
            Name = card.Node.Heading(0, 3, 500, 32),
            Check = card.Node.Icon("check", 310, 3, 64).Node,
            Button = card.Pressable(),
        }).Node;
    }

    public void Show(string? name, bool isChosen, Action choose)
    {
        Name.Text = name;
        Check.Active = isChosen;
        this.choose = choose;
    }

    protected override void Start() => Button.onClick.AddListener(() => choose());
}
