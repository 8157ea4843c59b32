using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The page of the abyss and the tower: what the floor gives, and the blessings that help.</summary>
public sealed class DescentPage : SubPanel
{
    const int MostSigns = 9;
    const int Steps = 3;

    public required Label Floor { get; init; }
    public required Label Guide { get; init; }
    public required PrizeRow Prizes { get; init; }

    /// <summary>The blessings as a row of symbols; a tap lists them.</summary>
    public required IButton buffInfoBut { get; init; }
    public required Image[] Signs { get; init; }

    /// <summary>What the tower has next.</summary>
    public required FloorStep[] Stair { get; init; }

    public static DescentPage In(Node board)
    {
        var page = board.Box(0, 0, 1000, 600, "descent");
        var floor = page.Title(0, 236, 800, 56);
        var guide = page.Title(0, 166, 800, 28);
        var prizes = PrizeRow.In(page, 0, 32, 184);
        var glass = page.Glass(0, -152, 940, 118);
        Image[] signs =
            [.. Enumerable.Range(0, MostSigns).Select(i => glass.Node.Icon("blessing 1", (i - MostSigns / 2) * 100, 0, 88))];
        FloorStep[] stair =
            [.. Enumerable.Range(0, Steps).Select(i => FloorStep.In(page, (i - 1) * 318, -166 + i * 18))];
        return page.Add(new DescentPage
        {
            Floor = floor,
            Guide = guide,
            Prizes = prizes,
            buffInfoBut = glass.Pressable(),
            Signs = signs,
            Stair = stair,
        });
    }

    public override void UpdataText()
    {
        if (Node.Active)
            ShowFloor();
    }

    public void ShowFloor()
    {
        var dungeon = ThisScope.Need<DungeonManager>();
        if (!dungeon.DungeonFlag)
            return;
        Floor.Text = I18n.GetFormattedText("Dungeon_text_floor2", dungeon.Level.Value + 1);
        Guide.Text = I18n.GetText("Dungeon_des_reward");
        var assets = ThisScope.Need<AssetsManager>();
        Prizes.Show(dungeon.FloorPrizes, assets);
        var above = dungeon.FloorsAbove.Take(Steps).ToArray();
        for (int i = 0; i < Steps; i++)
        {
            Stair[i].Node.Active = i < above.Length;
            if (i < above.Length)
                Stair[i].Show(above[i].level, dungeon.PrizesOf(above[i]), assets);
        }
        var buffs = dungeon.intensifyList;
        buffInfoBut.Node.Active = buffs.Count > 0;
        for (int i = 0; i < Signs.Length; i++)
        {
            Signs[i].Node.Active = i < buffs.Count;
            if (i < buffs.Count)
                Signs[i].Sprite = Kit.Sprite($"icon/{buffs[^(i + 1)].icon}");
        }
    }

    protected override void Start() =>
        buffInfoBut.onClick.AddListener(() => ThisScope.Need<DuplicatesintensifyShowExecutor>().Show());
}
