using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class SubSigninPanle
{
    const float Width = 928;
    const float ButtonWidth = 560;

    const float FirstStep = -312;
    const float StepWidth = 118;

    static float StepX(int step) => FirstStep + step * StepWidth;

    /// <summary>Step -1 is the ground.</summary>
    static float StepTop(int step) => step < 0 ? -470 : -306 + step * 60;

    static Node Ground(Node parent, float y, float height, string colour)
    {
        var view = parent.Pane(0, y, Width, height);
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex(colour) });
        return view;
    }

    public static SubSigninPanle In(Node window)
    {
        var page = window.Box(0, 0, Width, 0, "sign in");
        var week = page.Box(0, 0, Width, 0, "week");
        var stair = Ground(week, 74, 956, "#7FC4FF");
        stair.Shine(FirstStep + 6 * StepWidth, 240, 1300, SKColors.White.WithAlpha(110));
        stair.Fade(SKColors.White.WithAlpha(150), true, 0, -240, Width, 480);
        // Behind the steps: a long staff hides no day's name.
        var climber = UIRole.In(stair, StepX(-1), StepTop(-1), 0.6f);
        var days = new SignInDay[ProfitManager.FirstDays];
        for (int i = 0; i < ProfitManager.FirstDays; i++)
            days[i] = SignInDay.Step(stair, StepX(i), -510, StepTop(i), StepWidth - 8, 106);
        const int Last = ProfitManager.FirstDays - 1;
        var chest = stair.Icon("gold box", StepX(Last), StepTop(Last) + 62, 156).Node;
        days[^1].Prizes.Node.Anchored += new Vector2(0, 124);
        stair.Window(StepX(Last), StepTop(Last) - 170, 0.86f);

        var month = page.Box(0, 0, Width, 0, "month");
        var view = Ground(month, 452, 200, "#C77BFF");
        view.Shine(-270, -20, 900, SKColors.White.WithAlpha(90));
        var speaker = UIRole.In(view, -270, -142, 0.96f);
        var all = new SignInDay[ProfitManager.MonthDays];
        for (int i = 0; i < ProfitManager.MonthDays; i++)
            all[i] = SignInDay.In(month, (i % 6 - 2.5f) * 156, 262 - i / 6 * 144, 146, 135, 84);
        var count = month.Text(0, -408, Width, 25, side: Side.Middle);
        var speech = page.Speech(160, 460, 560, 124);

        var button = page.Button(ButtonColour.Green, 0, -512, ButtonWidth, 140, out var text, size: 56);
        return page.Add(new SubSigninPanle
        {
            Speaker = speaker,
            daySavenText = speech,
            dayTrs = week,
            Week = days,
            Chest = chest,
            Climber = climber,
            thirtyTrs = month,
            Month = all,
            thirtyValueTitleText = count,
            okBtn = button,
            btnText = text,
            okMark = button.Node.Mark(ButtonWidth / 2 - 16, 56),
        });
    }
}
