using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

partial class ScenePanel
{
    public static Node Template()
    {
        var root = new Node { AnchorMin = new(0, 0), AnchorMax = new(1, 1) };
        var panel = root.Add(new ScenePanel());
        panel.AddUnits(root);
        panel.AddTop(root.Box(0, 0, Stage.ReferenceWidth, 0, "top").From(0.5f, 1));
        panel.AddFoot(root);
        panel.AddBanners(root);
        panel.gizmoCon = root.Cover("drops");
        return root;
    }

    /// <summary>Behind everything else: health and levels over the heads of units.</summary>
    void AddUnits(Node root)
    {
        healthBars = new(root.Cover("health"), HPSlider.Template, shown: false);
        levelTags = new(root.Cover("levels"), EnemyLvGuide.Template, shown: true);
    }

    void AddTop(Node top)
    {
        topContent = top;
        strength = top.Box(0, -160, Stage.ReferenceWidth, 0, "strength");
        zhanliText = strength.Capsule("power", -394, 0, 244, 60, out _);
        zhanliText.Colour = Palette.Sun;
        spText = strength.Capsule("speed", 410, 0, 212, 60, out _);
        spText.Text = "X1";
        buffImg = [Sign("attack", 0), Sign("coin", 1), Sign("health", 2)];

        stageRow = StageRow.In(top, 0, -188);
        bossBar = BossBar.In(top, 20, -229);
        bossBar.Node.Active = false;
        timmerText = top.Clock(0, -136, 184, 28);
        timmerText.Colour = Palette.Sun;

        leftBtnCon = top.SideColumn(-462, -210);
        rewardsBtn = leftBtnCon.SideButton("welfare");
        lotteryBtn = leftBtnCon.SideButton("recruit");
        shopBtn = leftBtnCon.SideButton("store");
        firstBuyBtn = leftBtnCon.SideButton("gift");
        offers = top.SideColumn(-330, -210);
        promotionBtns = [offers.SideButton("coin gift"), offers.SideButton("dust gift")];
        rightBtnCon = top.SideColumn(462, -210);
        taskBut = rightBtnCon.SideButton("tasks");
        offlineBtn = rightBtnCon.SideButton("offline");
        batteryBtn = rightBtnCon.SideButton("battery");
        BuffBut = rightBtnCon.SideButton("boosts");
    }

    Node Sign(string icon, int place)
    {
        var sign = strength.Icon(icon, -252 + place * 34, 0, 38).Node;
        sign.Add<Nudge>();
        return sign;
    }

    void AddFoot(Node root)
    {
        mainTask = MainTaskBar.In(root, -116, 870);
        mainTask.Node.From(0.5f, 0);
        fireBtn = root.IconButton(ButtonColour.Red, "accuracy", 420, 888, 136).From(0.5f, 0);
        dianchiSkel = fireBtn.Node.Effect(SignEffects.MakeBattery, -54, 54, 0.5f);
        dianchiSkel.Node.Active = false;
    }

    void AddBanners(Node root)
    {
        speedSkel = root.Effect(SpeedSign.Make, 0, -330).From(0.5f, 1);
        speedSkel.Node.Active = false;
        speedSkel.Play("animation");
        reopenBtn = root.Button(ButtonColour.Green, 0, -350, 320, 112, out reopenText, "attack", 36).From(0.5f, 1);
        reopenBtn.Node.Active = false;

        flyAdBut = root.Box(0, -420, 200, 240, "prize").From(0.5f, 1).Add(new Veil()).Pressable();
        flyAdBut.Node.Add(new Drifting { Width = 460, Height = 40 });
        flyAdBut.Node.Active = false;
        skeleton = flyAdBut.Node.Effect(PrizeEffects.Make, 0, 0, 0.8f);

        bossCutIn = root.Box(0, 0, Stage.ReferenceWidth, 0, "boss").From(0.5f, 1);
        bossCutIn.Fade(Palette.Night.WithAlpha(220), true, 0, -560, Stage.ReferenceWidth, 1100);
        bossSkel = bossCutIn.Box(0, -1010, 0, 0, "figure").Add(new Puppet { Scale = new(1.2f) });
        bossGuideSkel = bossCutIn.Effect(MakeWarning, 0, -420);
        bossWinSkel = root.Effect(MakeVictory, 0, 405);
    }

    static Figure MakeWarning() => BossWarning.Make(I18n.GetText("Scene_title_boss") ?? "");

    static Figure MakeVictory() => VictoryBanner.Make(I18n.GetText("Scene_title_victory") ?? "");
}
