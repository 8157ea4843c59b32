/*
 * Supplies the characters to be drawn: two hand-picked casts, and two functions that make a hero
 * or a monster from a number. Make and MakeMonster use no random source; they step through the
 * tables below with different strides and modulos, so the same number gives the same spec, while
 * traits fall out of step with each other from one number to the next. Make takes its head from a
 * fixed list and is limited by its length, whereas MakeMonster wraps every index.
 */
using SkiaSharp;
namespace Preview;
/// <summary>
/// Most table lengths are repeated as plain numbers in the modulos of Make and MakeMonster. When a
/// table grows or shrinks, change its modulo too: too large a number reads past the end, too small
/// a one leaves entries that are never picked.
/// </summary>
public static class Samples
{
    /// <summary>
    /// Parse throws on a malformed string. The fields below call it while the class is being
    /// initialised, so one bad colour there makes the whole class unusable, not just one hero.
    /// </summary>
    static SKColor C(string s) => SKColor.Parse(s);
    /// <summary>
    /// Must stay above Heroes: static fields are set in the order they are written, and a skin tone
    /// read before its turn would be an empty, transparent colour.
    /// </summary>
    public static readonly SKColor Fair = C("#FFD3B0"), Tan = C("#E8A878"), Brown = C("#A9683F"), Deep = C("#74452E"), Pale = C("#FFE6D6");
    /// <summary>
    /// Each of the three arms appears four times, and with each of 0, 1 and 2 as the number after
    /// it. The values at the end of a row are optional and come in the order Make uses: width,
    /// legs, head and so on.
    /// </summary>
    public static readonly HeroSpec[] Heroes =
    [
        new("Rook", Arm.Saw, 0, Kin.Human, Tan, Hair.Spiky, C("#E2482F"), Gear.Goggles, Outfit.Jacket, C("#2F6FB5"), C("#FFB02E"), C("#3A3F73"), Back.Scarf, Face.Grin),
        new("Juniper", Arm.Pistol, 1, Kin.Human, Pale, Hair.Buns, C("#FF7BAC"), Gear.None, Outfit.Overall, C("#38B48B"), C("#FFE07A"), C("#D8DEEE"), Back.None, Face.Wink, .9f, .95f, 1, 2),
        new("Bolt", Arm.Rifle, 1, Kin.Robot, C("#E9EEF7"), Hair.None, C("#444466"), Gear.None, Outfit.Armour, C("#E9EEF7"), C("#FF7A2F"), C("#5C6BB0"), Back.Tank, Face.Calm, 1.05f),
        new("Marla", Arm.Rifle, 0, Kin.Human, Brown, Hair.Curls, C("#3B2350"), Gear.None, Outfit.Coat, C("#B23A5E"), C("#FFC83D"), C("#6A4B8E"), Back.None, Face.Calm, .95f, 1.12f),
        new("Grumm", Arm.Saw, 1, Kin.Human, Fair, Hair.None, C("#D9772B"), Gear.Horns, Outfit.Armour, C("#6D7FA8"), C("#D64545"), C("#4A4F73"), Back.None, Face.Beard, 1.25f, .8f, 1.02f, 1),
        new("Whisk", Arm.Pistol, 0, Kin.Beast, C("#F59A45"), Hair.None, C("#7A3B1E"), Gear.Brim, Outfit.Poncho, C("#7A4FB5"), C("#4CC9B0"), C("#F2E2C4"), Back.None, Face.Grin, .95f),
        new("Doc", Arm.Pistol, 2, Kin.Human, Deep, Hair.Slick, C("#E8EEF7"), Gear.None, Outfit.Coat, C("#F1F3FA"), C("#3FC6E8"), C("#7B88B8"), Back.None, Face.Shades, .95f, 1.15f, 1, 2),
        new("Ember", Arm.Saw, 2, Kin.Human, Fair, Hair.Mohawk, C("#B44DFF"), Gear.None, Outfit.Vest, C("#2C2A4A"), C("#FF4F8B"), C("#48D6B0"), Back.None, Face.Grim, 1, 1.05f),
        new("Pike", Arm.Rifle, 2, Kin.Human, Tan, Hair.Tail, C("#2E8F6B"), Gear.Bandana, Outfit.Vest, C("#5F7A3A"), C("#E8502F"), C("#8A6A45"), Back.Pack, Face.Calm, .92f, 1.05f, 1, 2),
        new("Digger", Arm.Saw, 0, Kin.Beast, C("#8C7A99"), Hair.None, C("#4A3B5E"), Gear.HardHat, Outfit.Overall, C("#3C66C4"), C("#FFC12E"), C("#6B7AA0"), Back.None, Face.Calm, 1.18f, .78f),
        new("Shade", Arm.Rifle, 1, Kin.Human, Pale, Hair.Long, C("#5B6CFF"), Gear.Hood, Outfit.Poncho, C("#3D3566"), C("#7C5CFF"), C("#C8CCE6"), Back.Cape, Face.Grim, .95f, 1.08f, 1, 2),
        new("Lady Vane", Arm.Pistol, 2, Kin.Human, Fair, Hair.Long, C("#FFE08A"), Gear.Crown, Outfit.Armour, C("#FF6F91"), C("#FFD24A"), C("#FFFFFF"), Back.Cape, Face.Calm, .9f, 1.1f, 1, 2),
    ];
    // one family: same body, told apart by proportion, crest, eyes, mouth, marks - colour comes last
    public static readonly MonsterSpec[] Monsters =
    [
        new("Glop", Body.Drop, C("#5CCB5F"), C("#FFD24A"), EyeKind.Two, Mouth.Grin, Crest.None),
        new("Sprig Glop", Body.Drop, C("#35B8A6"), C("#A6E05A"), EyeKind.Sleepy, Mouth.Ooh, Crest.Sprout, 1.12f, .8f, 2),
        new("Horned Glop", Body.Drop, C("#F2554B"), C("#FFB02E"), EyeKind.Angry, Mouth.Fangs, Crest.Horns, 1.05f, 1.08f, 1),
        new("Watcher Glop", Body.Drop, C("#8F5BE8"), C("#4FE0D0"), EyeKind.One, Mouth.Grin, Crest.Antenna, .85f, 1.2f, 2),
        new("Spike Glop", Body.Drop, C("#3E7BE0"), C("#FF7BAC"), EyeKind.Three, Mouth.Fangs, Crest.Spikes, 1.2f, 1f, 0),
        new("Wax Glop", Body.Drop, C("#F0C9A0"), C("#FF8A2E"), EyeKind.Sleepy, Mouth.Tusk, Crest.Candle, 1.1f, .9f, 0),
        new("Tiny Glop", Body.Drop, C("#FF8FC0"), C("#7C5CFF"), EyeKind.Two, Mouth.Ooh, Crest.Ears, .8f, .75f, 2),
        new("Toadcap", Body.Cap, C("#E2482F"), C("#FFD7A0"), EyeKind.Two, Mouth.Grin, Crest.None),
        new("Yolker", Body.Egg, C("#FFB84A"), C("#D6496B"), EyeKind.Angry, Mouth.Fangs, Crest.Spikes, 1, 1, 1),
        new("Trundle", Body.Shell, C("#4A9E8E"), C("#F2C16B"), EyeKind.Two, Mouth.Grin, Crest.Spikes),
        new("Prickle", Body.Cactus, C("#4FAE55"), C("#FF6FA8"), EyeKind.Angry, Mouth.Tusk, Crest.Sprout),
        new("Wisp", Body.Wisp, C("#7FA8FF"), C("#B7F5FF"), EyeKind.Two, Mouth.Ooh, Crest.None),
        new("Brickjaw", Body.Cube, C("#B08A7A"), C("#FFC83D"), EyeKind.One, Mouth.Zip, Crest.Horns),
        new("Flapjack", Body.Bat, C("#7A4FB5"), C("#E0559B"), EyeKind.Two, Mouth.Fangs, Crest.Ears),
    ];
    // Rule-made roster: the head combination never repeats; build, outfit, back and colours follow from different strides.
    static readonly (Kin K, Hair H, Gear G)[] Heads = [
        (Kin.Human, Hair.Spiky, Gear.Goggles), (Kin.Human, Hair.Buns, Gear.None), (Kin.Robot, Hair.None, Gear.None), (Kin.Human, Hair.Curls, Gear.None), (Kin.Human, Hair.Spiky, Gear.Horns), (Kin.Beast, Hair.None, Gear.Brim), (Kin.Human, Hair.Slick, Gear.None), (Kin.Human, Hair.Mohawk, Gear.None), (Kin.Human, Hair.Tail, Gear.Bandana), (Kin.Beast, Hair.None, Gear.HardHat),
        (Kin.Human, Hair.Long, Gear.Hood), (Kin.Human, Hair.Long, Gear.Crown), (Kin.Human, Hair.Bob, Gear.None), (Kin.Human, Hair.None, Gear.GasMask), (Kin.Robot, Hair.None, Gear.Brim), (Kin.Human, Hair.Bob, Gear.Phones), (Kin.Beast, Hair.None, Gear.None), (Kin.Human, Hair.Spiky, Gear.None), (Kin.Human, Hair.Tail, Gear.Cap), (Kin.Human, Hair.Curls, Gear.Bandana),
        (Kin.Robot, Hair.None, Gear.Horns), (Kin.Human, Hair.None, Gear.None), (Kin.Beast, Hair.None, Gear.Hood), (Kin.Human, Hair.Buns, Gear.Goggles), (Kin.Human, Hair.Long, Gear.None), (Kin.Human, Hair.Mohawk, Gear.GasMask), (Kin.Human, Hair.Spiky, Gear.HardHat), (Kin.Beast, Hair.None, Gear.Goggles), (Kin.Human, Hair.Slick, Gear.Crown), (Kin.Human, Hair.Bob, Gear.Beanie),
        (Kin.Human, Hair.Curls, Gear.Phones), (Kin.Robot, Hair.None, Gear.HardHat), (Kin.Human, Hair.Tail, Gear.None), (Kin.Human, Hair.None, Gear.Brim), (Kin.Beast, Hair.None, Gear.Horns), (Kin.Human, Hair.Spiky, Gear.Beanie), (Kin.Human, Hair.Long, Gear.Cap), (Kin.Human, Hair.Slick, Gear.Goggles), (Kin.Human, Hair.Buns, Gear.Phones), (Kin.Robot, Hair.None, Gear.Crown),
        (Kin.Human, Hair.None, Gear.Hood), (Kin.Human, Hair.Mohawk, Gear.Goggles), (Kin.Beast, Hair.None, Gear.Bandana), (Kin.Human, Hair.Curls, Gear.Brim), (Kin.Human, Hair.Long, Gear.Horns), (Kin.Human, Hair.Bob, Gear.GasMask), (Kin.Robot, Hair.None, Gear.Phones), (Kin.Human, Hair.Tail, Gear.Horns), (Kin.Beast, Hair.None, Gear.Crown), (Kin.Human, Hair.None, Gear.Cap)];
    // main, accent, trim: always a warm against a cool, one of them light
    static readonly string[][] Schemes = [["#2F6FB5", "#FFB02E", "#3A3F73"], ["#38B48B", "#FFE07A", "#D8DEEE"], ["#E9EEF7", "#FF7A2F", "#5C6BB0"], ["#B23A5E", "#FFC83D", "#6A4B8E"], ["#6D7FA8", "#D64545", "#4A4F73"], ["#7A4FB5", "#4CC9B0", "#F2E2C4"], ["#F1F3FA", "#3FC6E8", "#7B88B8"], ["#2C2A4A", "#FF4F8B", "#48D6B0"], ["#5F7A3A", "#E8502F", "#8A6A45"], ["#3C66C4", "#FFC12E", "#6B7AA0"], ["#3D3566", "#7C5CFF", "#C8CCE6"], ["#FF6F91", "#FFD24A", "#FFFFFF"], ["#1F8A9E", "#FF8F5A", "#F7E9C8"], ["#E0552F", "#5FD0E8", "#4B3A5E"], ["#F2C14A", "#6A3FA8", "#8E5A34"], ["#4FAE55", "#F4F1E4", "#7A4B2E"]];
    /// <summary>
    /// Picked by i * 5 % 13. As 13 is prime, thirteen heroes in a row get thirteen different
    /// entries, though the colour goes unseen on heads with no hair.
    /// </summary>
    static readonly string[] HairCols = ["#E2482F", "#FF7BAC", "#3B2350", "#F2B13A", "#7A3B1E", "#B44DFF", "#2E8F6B", "#5B6CFF", "#FFE08A", "#E8EEF7", "#2C2A4A", "#D9772B", "#3FC6E8"];
    static readonly string[] Furs = ["#F59A45", "#8C7A99", "#F4EDE4", "#6C7FB8", "#C98A54"];
    /// <summary>
    /// Takes 0 to 49, one for each entry of Heads; anything else throws at the first lookup.
    /// </summary>
    public static HeroSpec Make(int i)
    {
        // Stride 7 shares no factor with 16, so sixteen heroes in a row use all sixteen schemes.
        // Adding i / 16 moves the next round on by one: hero 0 gets scheme 0, hero 16 gets (112 +
        // 1) % 16 = 1.
        var (k, h, g) = Heads[i]; var s = Schemes[(i * 7 + i / 16) % 16]; SKColor[] skins = [Fair, Tan, Brown, Deep, Pale];
        (float W, float L, float H, int J)[] builds = [(1, 1, 1, 0), (.88f, 1.12f, .97f, 2), (1.32f, .74f, 1.03f, 1), (.95f, .82f, 1.08f, 0), (1.15f, 1.22f, .94f, 1), (.84f, .95f, 1.04f, 2), (1.22f, 1f, .97f, 1)];
        // Size, at the end of the call below, uses the same index, so a build and its size belong
        // together: i = 3 gives 9 % 7 = 2, the wide, short-legged build, always at 1.1.
        var b = builds[i * 3 % 7];
        // Arm turns over every hero and the number after it every third, so nine in a row cover
        // all nine pairs. Robots pick their shell by i / 9, which gives the six robots in Heads
        // (2, 14, 20, 31, 39, 46) six different colours. A beard becomes a grin on anyone not
        // human and under long, bob, bun or tail hair.
        return new("H" + i, (Arm)(i % 3), i / 3 % 3, k, k == Kin.Robot ? C(new[] { "#E9EEF7", "#F2C14A", "#7FD0C0", "#E27A6A", "#8F9BD8", "#C8A8E8" }[i / 9 % 6]) : k == Kin.Beast ? C(Furs[i / 5 % 5]) : skins[i * 3 % 5], h, C(HairCols[i * 5 % 13]), g,
            (Outfit)(i * 5 / 2 % 6), C(s[0]), C(s[1]), C(s[2]), (Back)(i * 2 % 5), (Face)(i * 5 % 6) is var f && f is Face.Beard && (k != Kin.Human || h is Hair.Long or Hair.Bob or Hair.Buns or Hair.Tail) ? Face.Grin : f, b.W, b.L, b.H, b.J, new[] { 1f, .92f, 1.1f, .84f, 1.14f, .9f, 1.04f }[i * 3 % 7]);
    }
    // 8 bodies, and inside a body the crest, eyes, mouth, proportions and marks all differ
    static readonly string[] MonsterCols = ["#5CCB5F", "#F2554B", "#8F5BE8", "#3E7BE0", "#FFB84A", "#FF8FC0", "#35B8A6", "#E2482F", "#7FA8FF", "#B08A7A", "#C24FB0", "#6E7FA0"];
    /// <summary>
    /// Any i from 0 up works, as every lookup wraps; a negative one gives a negative index and
    /// throws.
    /// </summary>
    public static MonsterSpec MakeMonster(int i)
    {
        // The body changes with every step and the variant v with every eighth. For i = 19, b = 3
        // and v = 2, so the proportions are pr[5], 1.3 wide and .95 high.
        int b = i % 8, v = i / 8; (float, float)[] pr = [(1, 1), (1.2f, .82f), (.84f, 1.2f), (1.12f, 1.1f), (.78f, .78f), (1.3f, .95f), (.95f, 1.1f), (1.05f, .88f)]; var (w, h) = pr[(v + b) % 8];
        // The second colour lies 4 to 6 places after the first in a ring of 12, so the two never
        // match: i = 19 takes 29 % 12 = 5 and 35 % 12 = 11. Within one body, eyes and mouth come
        // round after five variants, the crest after seven.
        return new("M" + i, (Body)b, C(MonsterCols[(b * 5 + v * 7) % 12]), C(MonsterCols[(b * 5 + v * 7 + 4 + v % 3) % 12]), (EyeKind)((v + b * 2) % 5), (Mouth)((v * 2 + b) % 5), (Crest)((v + b) % 7), w, h, v % 3);
    }
}
