/*
 * Builds the nodes of the task window, and of the list rows and chests that are made on demand.
 * Template runs once for each showing, while RowTemplate is called by PageList when it has no free
 * row and ChestTemplate by UpdatePanel for each threshold. Only structure and places are set here;
 * TaskPanel's drawing methods fill in the data.
 */
using Host;
using SkiaSharp;
namespace Preview;

partial class TaskPanel
{
    public static TaskPanel Template()
    {
        var p = new Node().Add(new TaskPanel());
        var w = Kit.Window(p.Node, 960, 1380, out p.titleText, out p.CloseBut, out p.bgClose);
        (p.DayBtn, p.DayBtnImg, p.dayRed) = Tab(-200, out p.DayBtnText); (p.WeelyBut, p.WeelyButImg, p.weelyRed) = Tab(200, out p.WeelyButText);
        w.Picture("well", 0, 400, 850, 190);
        // The box shares the bar's centre and its width of 680, so a chest's x measured along the
        // box matches the fill of the bar.
        p.valueImg = w.Bar(20, 360, 680, "orange"); p.ctrl_Box = new Node("ctrl_Box") { Anchored = new(20, 392), SizeDelta = new(680, 0) }.Under(w);
        w.Picture("icon/battery", -345, 372, 92, 92); p.pointsText = w.Title(-345, 330, 100, 30);
        p.timeText = w.Text(0, 275, 500, 26, Side.Middle);
        // The step of 158 leaves a gap of 12 between rows 146 high.
        p.pageList = w.List(0, -208, 860, 906, 158);
        return p;

        (IButton, Image, Node) Tab(float x, out Label text)
        {
            var b = w.Button("button/violet", x, 560, 370, 96, out text, 32);
            return (b, b.Node.Need<Image>(), b.Node.Picture("dot", 172, 36, 40, 40).Node);
        }
    }

    static Node RowTemplate()
    {
        var n = new Node("row") { SizeDelta = new(846, 146) }; n.Add(new Image { Sprite = Kit.Ui["row"] }); var r = n.Add(new TaskRow());
        n.Picture("well", -348, 0, 116, 116); r.icon = n.Picture("icon/coin", -348, 8, 96, 96); r.number = n.Title(-348, -40, 112, 22);
        r.name = n.Text(-66, 30, 410, 27); r.progress = n.Bar(-66, -30, 410); r.value = r.progress.Node.Title(0, 1, 380, 18);
        // The button lies inside a list that is dragged, so isInDrag keeps a scroll that ends over
        // it from claiming an award. The tick takes the same place, and DrawRow shows one or the
        // other.
        r.button = n.Button("button/green", 288, 0, 220, 92, out r.buttonText, 28); r.button.isInDrag = true; r.done = n.Picture("tick", 288, 0, 100, 100).Node;
        return n;
    }

    static Chest ChestTemplate()
    {
        // Anchored to the left edge, so that UpdatePanel can give x as a distance from the start
        // of the bar.
        var c = new Node("chest") { AnchorMin = new(0, .5f), AnchorMax = new(0, .5f), SizeDelta = new(110, 110) }.Add(new Chest());
        c.picture = c.Node.Picture("icon/chest", 0, 12, 104, 104); c.okText = c.Node.Title(0, -46, 100, 24); c.Node.Add<Veil>(); c.Node.Add(new IButton()); return c;
    }
}
