using System.Globalization;
using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Chances and bonuses that texts quote are those of the tables.</summary>
public sealed class QuoteRules : Rule
{
    public override void Check(Content content)
    {
        var pools = content.Pools.Rows.ToLookup(row => row.ID);

        foreach (var box in content.Boxes.Rows.Where(row => row.type <= Typeofdraw.diamond))
        {
            int number = (int)box.type;
            string text = string.Concat(content.Texts
                .Where(text => text.Key == $"Box_text_box{number}" || text.Key.StartsWith($"Box_text_box{number}_"))
                .Select(text => text.Value));
            string[] chances = [.. Chances(pools[box.CaseId[0]], entry => entry.Kind)];
            Quotes(content, $"Box_text_box{number}", text, [$"{box.Num} prizes", .. chances]);
            Quotes(content, $"Box_text_box{number}", text, [.. Amounts(pools[box.CaseId[0]])]);
        }

        CheckRecruiting(content, pools);
        foreach (var turret in content.Turrets.Rows.Where(row => row.Atk > 0))
            Quotes(content, turret.Skillname, [$"+{turret.Atk}%"]);

        float[] trades = [.. new[] { "21", "22", "23", "24" }.Select(content.Constant)];
        Quotes(content, "Main_des_probability", [.. trades[1..].Select(weight => Percent(weight / trades.Sum()))]);
    }

    static void CheckRecruiting(Content content, ILookup<int, EquipContentConfig> pools)
    {
        var rarities = content.Heroes.Rows
            .SelectMany(row => new[] { (row.ID, row.hero_quality), ($"{row.Pieces_id}", row.hero_quality) })
            .ToLookup(entry => entry.Item1, entry => (int)entry.hero_quality);
        var ten = content.Boxes.Rows.First(row => row.type == Typeofdraw.tenDraws);
        var usual = Chances(pools[ten.CaseId[0]], Group).ToArray();
        for (int i = 1; i <= 3; i++)
            Quotes(content, $"Role_des_enlisttip{i}", usual[(3 * (i - 1))..Math.Min(3 * i, usual.Length)]);
        Quotes(content, "Role_des_enlisttip4", [.. Chances(pools[ten.CaseIdAdd], Group)]);

        (EGoodsType, int) Group((int Item, EGoodsType Kind) entry) =>
            (entry.Kind, rarities[$"{entry.Item}"].FirstOrDefault(entry.Item));
    }

    /// <summary>How likely each group of a pool's entries is, in their order.</summary>
    static IEnumerable<string> Chances<TGroup>(
        IEnumerable<EquipContentConfig> pool, Func<(int Item, EGoodsType Kind), TGroup> group)
    {
        double all = pool.Sum(row => row.Weight.Sum());
        return pool.SelectMany(row => row.Content.Zip(row.EGoodsType, row.Weight))
            .GroupBy(entry => group((entry.First, entry.Second)), entry => entry.Third)
            .Select(entries => Percent(entries.Sum() / all));
    }

    /// <summary>Coins have none: they grow with the chapter.</summary>
    static IEnumerable<string> Amounts(IEnumerable<EquipContentConfig> pool) => pool
        .SelectMany(row => row.EGoodsType.Zip(row.Number))
        .Where(entry => entry.First != EGoodsType.Coin)
        .Select(entry => $"x{entry.Second} ");

    static string Percent(double share) => (100 * share).ToString("0.##", CultureInfo.InvariantCulture) + "%";

    static void Quotes(Content content, string key, string[] values) =>
        Quotes(content, key, content.Texts.GetValueOrDefault(key, ""), values);

    static void Quotes(Content content, string key, string text, string[] values)
    {
        foreach (string missing in values.Where(value => !text.Contains(value)))
            content.Faults.Add("English.json", 0, $"{key}: the tables say {missing}, the text doesn't: {text}");
    }
}
