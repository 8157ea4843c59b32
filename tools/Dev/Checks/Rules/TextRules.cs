using System.Text.RegularExpressions;
using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>
/// Texts that tables name: they exist, and ask for no more than they are given. Every language has all of them.
/// </summary>
public sealed partial class TextRules : Rule
{
    const int HeroLevel = 18;
    const int Stage = 20;

    IReadOnlyDictionary<string, string> texts = new Dictionary<string, string>();

    public override void Check(Content content)
    {
        texts = content.Texts;
        CheckLanguages(content);
        Texts(content.Items, row => [.. row.NameDes, .. row.Des]);
        Texts(content.Heroes, row => [row.NameID]);
        Names(content.Scenes, "Scene_name_", row => row.Scene);
        Names(content.EarlyChapters, "Boss_name_", row => row.BossId);
        Names(content.LateChapters, "Boss_name_", row => row.BossId);
        Texts(content.Table<RoleBreak>("RoleBreak.json"), row => row.SkillDes == "" ? [] : [row.SkillDes]);
        Texts(content.Turrets, row => [row.Name, row.Skillname]);
        Texts(content.Table<EquipDataConfig>("NewEquipmentData.json"), row => [row.NameKey]);
        Texts(content.Table<FirstBuy>("FirstBuy.json"), row => [row.Des]);
        Texts(content.Table<GuidanceConfig>("Guidance.json"), row => row.GuideDes);
        Texts(content.Table<EquipDungeon_buff>("EquipDungeon_buff.json"), row => [row.BuffDes], _ => 1);
        Texts(content.Table<TaskConfig>("TakeConfig.json"), row => [row.TaskDes], _ => 1);
        Texts(
            content.Table<MaintaskConfig>("Maintask.json"), row => [row.TaskDes],
            row => row.TaskType is HeroLevel or Stage ? 2 : 1);
    }

    /// <summary>A new text is usually missing everywhere: languages that lack the same are told together.</summary>
    static void CheckLanguages(Content content)
    {
        var gaps = content.Languages.ToLookup(
            language => string.Join(", ", content.Texts.Keys.Except(language.Value.Keys)), language => language.Key);
        foreach (var gap in gaps.Where(gap => gap.Key != ""))
            content.Faults.Add("English.json", 0, $"{string.Join(", ", gap.Order())} don't have {gap.Key}");
    }

    /// <summary>Texts whose keys end with what the table says.</summary>
    void Names<T>(Table<T> table, string key, Func<T, string> name) => table.Explain(row =>
        texts.ContainsKey(key + name(row)) ? null : $"there is no text '{key}{name(row)}'");

    void Texts<T>(Table<T> table, Func<T, string[]> keys, Func<T, int>? arguments = null) => table.Explain(row =>
    {
        int given = arguments?.Invoke(row) ?? 0;
        foreach (string key in keys(row))
        {
            if (!texts.TryGetValue(key, out string? text))
                return $"{Field(row, key)}: there is no text '{key}'";
            if (Place().Matches(text).Any(place => place.Value[1] - '0' >= given))
                return $"{Field(row, key)}: the text '{key}' gets {given} values, but asks for more: {text}";
        }
        return null;
    });

    static string Field<T>(T row, string key) => typeof(T).GetFields().First(field => field.GetValue(row) switch
    {
        string text => text == key,
        string[] texts => texts.Contains(key),
        _ => false,
    }).Name;

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
