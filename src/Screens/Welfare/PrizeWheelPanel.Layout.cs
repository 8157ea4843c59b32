using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class PrizeWheelPanel
{
    const int Places = 8;

    public static PrizeWheelPanel In(Node window)
    {
        var page = window.Box(0, 0, 928, 0, "wheel");
        var field = page.Box(0, 40, 840, 840, "field");
        field.Add<Veil>();
        var ring = PrizeRing.In(page, 0, 40, Places);
        var left = page.Picture("capsule/sand", 0, 538, 340, 58).Node;
        var leftText = left.Heading(0, 0, 300, 28, side: Side.Middle);
        left.Add(new FitWidth { Text = leftText, Margin = 40 });
        var free = page.Button(ButtonColour.Green, 0, -526, 440, 136, out var freeText, size: 46);
        var video = page.Button(ButtonColour.Sponsor, 0, -526, 440, 136, out var videoText, "video", 46);
        video.Node.Add(new VideoButton { Place = EventManager.VL_ad_turntable });
        return page.Add(new PrizeWheelPanel
        {
            Ring = ring,
            ligth = ring.Node.Add(new RunningLight { Ring = ring }),
            Field = field.Add(new IButton { isChangeScale = false, isPublic = false }),
            guideText = leftText,
            okBtn = free,
            okText = freeText,
            adBtn = video,
            adText = videoText,
        });
    }
}
