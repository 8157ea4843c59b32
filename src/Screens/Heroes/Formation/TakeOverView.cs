using System.Numerics;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>Somebody of the team beside somebody who could take his place, and what it would do.</summary>
public sealed class TakeOverView : Component
{
    const float JumpTime = 0.5f;
    const float JumpHeight = 120;

    Sequence? jump;
    Vector2 leftPlace;
    Vector2 rightPlace;

    public required Label battleTitleTex { get; init; }
    public required CompareTwo Compare { get; init; }
    public required IButton leftBattle { get; init; }
    public required IButton rightBattle { get; init; }
    public required IButton inheritBtn { get; init; }
    public required Label inheritBtnText { get; init; }
    public required IButton downarrayBtn { get; init; }
    public required Label downarrayBtnText { get; init; }
    public required IButton tipsClose { get; init; }
    public required IButton ReplaceBGClose { get; init; }

    public static TakeOverView In(Node above)
    {
        var place = above.Cover("take over");
        place.Active = false;
        place.Add<Veil>();
        var ground = place.Add(new IButton { isChangeScale = false, isPublic = false });
        var head = place.Box(0, 0, 0, 0, "head").From(0.5f, 1);
        var title = head.Ribbon(0, -158, 560, "orange", 40);
        var compare = CompareTwo.In(head, -228, "up", "dust", "helmet");
        var rest = head.Button(ButtonColour.Blue, -250, -996, 300, 124, out var restText, size: 36);
        var swap = head.Button(ButtonColour.Green, 170, -996, 460, 132, out var swapText, "change", 46);
        return place.Add(new TakeOverView
        {
            battleTitleTex = title,
            Compare = compare,
            leftBattle = compare.Left.Portrait.Frame.Pressable(),
            rightBattle = compare.Right.Portrait.Frame.Pressable(),
            downarrayBtn = rest,
            downarrayBtnText = restText,
            inheritBtn = swap,
            inheritBtnText = swapText,
            tipsClose = head.CloseButton(472, -158, 92),
            ReplaceBGClose = ground,
        });
    }

    public void UpdateText()
    {
        battleTitleTex.Text = I18n.GetText("Role_title_swaplevels");
        inheritBtnText.Text = I18n.GetText("Role_btn_inherit");
        downarrayBtnText.Text = I18n.GetText("Role_btn_lowerarray");
        string[] names = ["Equip_text_level", "Role_text_breaks", "Pack_btn_equip"];
        for (int i = 0; i < names.Length; i++)
            Compare.Rows[i].Name.Text = I18n.GetText(names[i]);
    }

    /// <param name="right">Nobody yet: then the numbers are those of a rest.</param>
    public void Show(string left, string? right, RoleDataManager heroes, AssetsManager assets)
    {
        Land();
        Node.Active = true;
        Node.Tell(() => Fill(left, right, heroes, assets));
    }

    void Fill(string left, string? right, RoleDataManager heroes, AssetsManager assets)
    {
        Fill(Compare.Left, left, heroes, assets);
        Compare.Right.Node.Active = right != null;
        Compare.Vacancy.Active = right == null;
        if (right != null)
            Fill(Compare.Right, right, heroes, assets);
        int[] ofLeft = Reached(heroes.GetRoleData(left));
        int[]? ofRight = right == null ? null : Reached(heroes.GetRoleData(right));
        for (int i = 0; i < ofLeft.Length; i++)
        {
            Compare.Rows[i].Left.Text = Change(ofLeft[i], ofRight?[i] ?? ofLeft[i]);
            Compare.Rows[i].Right.Text = ofRight == null ? "" : Change(ofRight[i], ofLeft[i]);
        }
        bool canSwap = right != null && heroes.CanTakeOver(left, right);
        Compare.Hint.Text = I18n.GetText(right == null ? "Role_text_choosetips" : "Role_text_inheritips");
        float now = heroes.GetAllScore();
        float then = canSwap ? heroes.ScoreAfterTakeOver(left, right!) : now - heroes.RoleScore(left);
        inheritBtn.Paint(!canSwap ? ButtonColour.Grey : then >= now ? ButtonColour.Green : ButtonColour.Blue);
        Compare.ShowPower($"{new BigNum(now, 0)}", $"{new BigNum(then, 0)}", then >= now);
    }

    public void Hide()
    {
        Land();
        Node.Active = false;
    }

    /// <summary>The two jump over each other and exchange their levels in the air.</summary>
    public void Jump(Action landed)
    {
        var (left, right) = (Compare.Left, Compare.Right);
        (leftPlace, rightPlace) = (left.Node.Anchored, right.Node.Anchored);
        jump = Tweens.Sequence()
            .Append(Tweens.Value(0, 1, JumpTime, part =>
            {
                var arc = new Vector2(0, JumpHeight * MathF.Sin(part * MathF.PI));
                left.Node.Anchored = Vector2.Lerp(leftPlace, rightPlace, part) - arc;
                right.Node.Anchored = Vector2.Lerp(rightPlace, leftPlace, part) + arc;
            }))
            .CallAt(JumpTime / 2, () => (left.Level.Text, right.Level.Text) = (right.Level.Text, left.Level.Text))
            .Call(landed);
    }

    /// <summary>Whoever is in the air stands in his place again.</summary>
    void Land()
    {
        if (jump == null)
            return;
        jump.Kill();
        jump = null;
        Compare.Left.Node.Anchored = leftPlace;
        Compare.Right.Node.Anchored = rightPlace;
    }

    static void Fill(HeroCard card, string id, RoleDataManager heroes, AssetsManager assets)
    {
        var record = heroes.GetRoleData(id);
        card.Show(assets.RoleDataPair[id], assets);
        card.Level.Text = Written.Level(record.Level);
        card.Stars.Show(record.StarLevel);
        card.Power.Text = $"{new BigNum(heroes.RoleScore(id), 0)}";
    }

    /// <summary>Level, breaks, and the level of the gear on average.</summary>
    static int[] Reached(RoleSaveData hero) => [hero.Level, hero.Quality, (int)hero.EquipLevel.Values.Average()];

    static string Change(int now, int then) => now == then
        ? $"{now}"
        : $"{now}  >  <color={(then > now ? "#9CFF7A" : "#FFB0B8")}>{then}</color>";
}
