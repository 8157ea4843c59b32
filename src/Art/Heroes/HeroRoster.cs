namespace Art;

/// <summary>
/// All heroes, in the order of their ids. Each row starts from an idea, and the parts follow it. Hair and headwear
/// together never repeat, because players tell heroes apart by the head and the outline.
/// </summary>
static class HeroRoster
{
    public static readonly Hero[] All =
    [
        new("6600001", "Rook", "builds his saws from scrap and gives each a name", 1,
            Weapon.ChainSaw, Build.Standard, Head.Round, "#E8A878", Hair.Spiky, "#E2482F", Face.Grin,
            new Costume(Outfit.Jacket, Headwear.Goggles, BackItem.Scarf, "#2F6FB5 #FFB02E #3A3F73")),
        new("6600002", "Juniper", "a gardener who waters monsters until they leave", 1,
            Weapon.Blaster, Build.Small, Head.Pointed, "#FFE6D6", Hair.Buns, "#FF7BAC", Face.Wink,
            new Costume(Outfit.Overall, Headwear.None, BackItem.None, "#38B48B #FFE07A #D8DEEE")),
        new("6600003", "Bolt", "a parcel robot that read one book about heroes", 2,
            Weapon.BeamRifle, Build.Standard, Head.Robot, "#E9EEF7", Hair.None, "#444466", Face.Calm,
            new Costume(Outfit.Armour, Headwear.None, BackItem.Tank, "#E9EEF7 #FF7A2F #5C6BB0")),
        new("6600004", "Marla", "sang at the opera; her high notes still hit", 1,
            Weapon.Scout, new Build(1.04f, 0.98f, 1.12f), Head.Round, "#A9683F", Hair.Curls, "#3B2350", Face.Calm,
            new Costume(Outfit.Coat, Headwear.None, BackItem.None, "#B23A5E #FFC83D #6A4B8E")),
        new("6600005", "Grumm", "a smith whose beard is the only fireproof thing he owns", 2,
            Weapon.DiscSaw, Build.Stout, Head.Broad, "#FFD3B0", Hair.None, "#D9772B", Face.Bearded,
            new Costume(Outfit.Armour, Headwear.Horns, BackItem.None, "#6D7FA8 #D64545 #4A4F73")),
        new("6600006", "Whisk", "has eight lives left and bets one every evening", 1,
            Weapon.Blaster, Build.Small, Head.Cat, "#F59A45", Hair.None, "#7A3B1E", Face.Grin,
            new Costume(Outfit.Poncho, Headwear.Brim, BackItem.None, "#7A4FB5 #4CC9B0 #F2E2C4")),
        new("6600007", "Doc", "prescribes light, twice a day, at close range", 2,
            Weapon.RayGun, Build.Slim, Head.Pointed, "#74452E", Hair.Slick, "#E8EEF7", Face.Shades,
            new Costume(Outfit.Coat, Headwear.None, BackItem.None, "#F1F3FA #3FC6E8 #7B88B8")),
        new("6600008", "Ember", "plays the saw in a band; the band had to leave town", 3,
            Weapon.LongSaw, Build.Standard, Head.Round, "#FFD3B0", Hair.Mohawk, "#B44DFF", Face.Grim,
            new Costume(Outfit.Vest, Headwear.None, BackItem.None, "#2C2A4A #FF4F8B #48D6B0")),
        new("6600009", "Pike", "a ranger who knows every tree by its first name", 1,
            Weapon.Scout, Build.Slim, Head.Pointed, "#E8A878", Hair.Tail, "#2E8F6B", Face.Calm,
            new Costume(Outfit.Vest, Headwear.Bandana, BackItem.Pack, "#5F7A3A #E8502F #8A6A45")),
        new("6600010", "Digger", "an old miner who never takes his lamp off", 1,
            Weapon.ChainSaw, Build.Stout, Head.Badger, "#8C7A99", Hair.None, "#4A3B5E", Face.Calm,
            new Costume(Outfit.Overall, Headwear.HardHat, BackItem.None, "#3C66C4 #FFC12E #6B7AA0")),
        new("6600011", "Shade", "delivers secrets at night and forgets them by noon", 2,
            Weapon.BeamRifle, new Build(1, 0.95f, 1.08f), Head.Pointed, "#FFE6D6", Hair.Long, "#5B6CFF", Face.Grim,
            new Costume(Outfit.Poncho, Headwear.Hood, BackItem.Cape, "#3D3566 #7C5CFF #C8CCE6")),
        new("6600012", "Lady Vane", "a duchess who duels with the weather", 3,
            Weapon.RayGun, Build.Slim, Head.Pointed, "#FFD3B0", Hair.Long, "#FFE08A", Face.Calm,
            new Costume(Outfit.Armour, Headwear.Crown, BackItem.Cape, "#FF6F91 #FFD24A #FFFFFF")),
    ];
}
