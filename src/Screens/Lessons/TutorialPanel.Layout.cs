using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class TutorialPanel
{
    /// <summary>Over the heads of the team and the notice of risen power.</summary>
    const float GuideY = 1465;

    public static Node Template()
    {
        var root = Kit.Screen<TutorialPanel>(out var panel);
        var lesson = panel.lesson = root.Cover("lesson");
        panel.hollowMask = lesson.Cover("veil").Add(new HollowOutImage());
        panel.besideBtn = panel.hollowMask.Node.Add(new IButton { isChangeScale = false });
        panel.panelBtn = lesson.Cover("talk").Add(new Veil()).Node.Add(new IButton { isChangeScale = false });
        panel.panelBtn.Node.Add<MainButton>();
        panel.tutTextCtrl = TutTextCtrl.In(lesson, 0, GuideY);
        var hint = panel.panelBtn.Node.Glass(10, GuideY - 60, 460, 64).From(0.5f, 0).Node;
        panel.hintText = hint.Title(0, 0, 420, 25);
        panel.skipBtn = lesson.Glass(360, GuideY - 60, 190, 64).From(0.5f, 0).Pressable();
        panel.skipText = panel.skipBtn.Node.Title(0, 0, 160, 25);
        panel.handSide = lesson.Box(0, 0, 0, 0, "side");
        panel.handSide.Hand(0, 0, HandSize);
        return root;
    }
}
