using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Now and then a balloon brings a prize, and leaves again if nobody taps it.</summary>
public sealed partial class PrizeBalloon : HudPart
{
    public required IButton Button { get; init; }
    public required Puppet Figure { get; init; }

    public void Show()
    {
        int id = Need<SceneManager>().adId;
        var prize = Need<AssetsManager>().FlyItems.Find(item => item.Id == id)!;
        Node.Active = true;
        Figure.Play(prize.EGoodsType[0] switch
        {
            EGoodsType.Diamond => "1",
            EGoodsType.Dust => "3",
            EGoodsType.Coin => "4",
            _ => "2",
        });
    }

    public void Hide() => Node.Active = false;

    protected override void Start() => Button.onClick.AddListener(() => Need<SceneManager>().CatchGift());
}
