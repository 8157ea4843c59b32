using Marrowfel;

namespace Dev.Balance;

/// <summary>Something that is granted; tables keep its three values in three parallel arrays.</summary>
readonly record struct Goods(EDropItemType Item, EGoodsType Kind, int Number)
{
    public static Goods Coins(int number) => new(EDropItemType.Coin, EGoodsType.Coin, number);
    public static Goods Stamina(int number) => new(EDropItemType.Ap, EGoodsType.Ap, number);
    public static Goods Stones(int number) => new(EDropItemType.Stone, EGoodsType.Stone, number);
    public static Goods Dust(int number) => new(EDropItemType.Dust, EGoodsType.Dust, number);
    public static Goods Diamonds(int number) => new(EDropItemType.Diamond, EGoodsType.Diamond, number);
    public static Goods Keys(int number) => new(EDropItemType.Key, EGoodsType.Key, number);
    public static Goods Box(EDropItemType box) => new(box, EGoodsType.Box, 1);

    public static int[] Items(Goods[] goods) => [.. goods.Select(one => (int)one.Item)];
    public static EGoodsType[] Kinds(Goods[] goods) => [.. goods.Select(one => one.Kind)];
    public static int[] Numbers(Goods[] goods) => [.. goods.Select(one => one.Number)];
}
