using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Items: every number that reels and drops know, with a picture from the atlas of its family.</summary>
public sealed class ItemRules : Rule
{
    public override void Check(Content content)
    {
        var kinds = content.Boxes.Keys(row => (int)row.type);
        content.Items
            .Unique(row => row.ItemId)
            .Has(Enum.GetValues<EDropItemType>().Where(kind => kind > 0).Select(kind => (int)kind), row => row.ItemId)
            .Refers(
                row => [row.Icon], content.Catalogue.SlotSpritePair.Keys, "slot sprite",
                where: row => row.Sort != ItemSort.Fragment)
            .Refers(
                row => [row.Icon], content.Catalogue.RoleSpritePair.Keys, "hero sprite",
                where: row => row.Sort == ItemSort.Fragment)
            .Each(row => row.NameDes.Length > 0)
            .Each(row => row.Sort != ItemSort.Box || row.Type >= 1 && row.Type <= 5)
            .Refers(
                row => [row.Type], kinds, "treasure box of kind",
                where: row => row.Sort is ItemSort.Gift or ItemSort.Box);
    }
}
