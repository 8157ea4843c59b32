using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class SubSigninPanle
{
    const float Width = 928;
    const int FirstDays = 7;
    const int MonthDays = 30;

    public static SubSigninPanle In(Node window)
    {
        var page = window.Box(0, 0, Width, 0, "sign in");
        var view = page.Pane(0, 452, Width, 200);
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#C77BFF") });
        view.Shine(-270, -20, 900, SKColors.White.WithAlpha(90));
        var speaker = UIRole.In(view, -270, -142, 0.96f);
        var speech = view.Speech(160, 8, 560, 124);

        var week = page.Box(0, 0, Width, 0, "week");
        var days = new SignInDay[FirstDays];
        for (int i = 0; i < FirstDays - 1; i++)
            days[i] = SignInDay.In(week, (i % 3 - 1) * 314, 212 - i / 3 * 262, 300, 246, 144);
        days[^1] = SignInDay.Wide(week, 0, -302, Width, 204, 156);

        var month = page.Box(0, 0, Width, 0, "month");
        var all = new SignInDay[MonthDays];
        for (int i = 0; i < MonthDays; i++)
            all[i] = SignInDay.In(month, (i % 6 - 2.5f) * 156, 262 - i / 6 * 144, 146, 135, 84);
        var count = month.Text(0, -408, Width, 25, side: Side.Middle);

        var button = page.Button(ButtonColour.Green, 0, -512, 488, 140, out var text, size: 56);
        return page.Add(new SubSigninPanle
        {
            Speaker = speaker,
            daySavenText = speech,
            dayTrs = week,
            Week = days,
            thirtyTrs = month,
            Month = all,
            thirtyValueTitleText = count,
            okBtn = button,
            btnText = text,
            okMark = button.Node.Mark(228, 56),
        });
    }
}
