using System.Numerics;
using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class TutorialPanel
{
    /// <summary>Over the heads of the team.</summary>
    const float GuideY = 1180;

    public static Node Template()
    {
        var root = new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var panel = root.Add(new TutorialPanel());
        var lesson = panel.lesson = root.Cover("lesson");
        panel.hollowMask = lesson.Cover("veil").Add(new HollowOutImage());
        panel.panelBtn = lesson.Cover("talk").Add(new Veil()).Node.Add(new IButton { isChangeScale = false });
        panel.tutTextCtrl = TutTextCtrl.In(lesson, 0, GuideY);
        panel.hintText = panel.panelBtn.Node.Title(0, GuideY - 130, 800, 25).From(0.5f, 0);
        panel.skipBtn = lesson.Glass(0, -60, 200, 96).From(0.5f, 1).Pressable();
        panel.skipText = panel.skipBtn.Node.Title(0, 0, 160, 28);
        panel.handSide = lesson.Box(0, 0, 0, 0, "side");
        panel.handSide.Hand(0, 0, 150);
        return root;
    }
}
