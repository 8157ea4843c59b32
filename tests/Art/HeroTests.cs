using System.Numerics;
using Host;
using SkiaSharp;

namespace Art.Tests;

public sealed class HeroTests
{
    /// <summary>Of the two outlines together; the first drafts reached 0.83.</summary>
    const float MostAlike = 0.78f;

    [Fact]
    public void Players_tell_the_first_heroes_apart_by_their_outline()
    {
        var heroes = Heroes.All.Take(12).ToArray();
        var outlines = heroes.Select(Outline).ToArray();
        var pairs =
            from i in Enumerable.Range(0, heroes.Length)
            from j in Enumerable.Range(0, i)
            select (Alike: Alike(outlines[i], outlines[j]), Names: $"{heroes[i].Name} and {heroes[j].Name}");
        var (alike, names) = pairs.Max();
        Assert.True(alike <= MostAlike, $"{names} share {alike:0.00} of their outlines");
    }

    [Fact]
    public void No_two_heroes_have_the_same_head()
    {
        var twins = Heroes.All.GroupBy(hero =>
        {
            bool isHuman = hero.Head == Head.Round || hero.Head == Head.Broad || hero.Head == Head.Pointed;
            return (isHuman ? null : hero.Head, hero.Hair, hero.Costume.Headwear);
        });
        Assert.Empty(twins.Where(group => group.Count() > 1)
            .Select(group => string.Join(" and ", group.Select(hero => hero.Name))));
    }

    [Fact]
    public void Every_hero_has_the_clips_that_the_game_waits_for()
    {
        foreach (var hero in Heroes.All)
        {
            var rig = Heroes.Make(hero).Rig;
            Assert.All(["idle", "walk", "run", "hit", "die", "cheer"], clip => Assert.NotNull(rig.FindClip(clip)));
            Assert.Equal((1, 1), (Shots(rig, "attack"), Shots(rig, "attack2")));
        }
    }

    /// <summary>Shots leave from there, and the air behind a blade is drawn from it.</summary>
    [Fact]
    public void However_a_hero_strikes_the_weapon_is_in_front_of_him()
    {
        foreach (var hero in Heroes.All.Take(12))
            foreach (var stroke in Enum.GetValues<Stroke>().Where(stroke => IsFor(stroke, hero.Weapon.Class)))
            {
                var usual = Muzzle(hero, hero.Weapon.Class == WeaponClass.Saw ? Stroke.Slash : Stroke.Aim);
                var muzzle = Muzzle(hero, stroke);
                Assert.True((muzzle - usual).Length() < (hero.Weapon.Class == WeaponClass.Saw ? 90 : 25),
                    $"{hero.Name}, {stroke}: {muzzle} instead of {usual}");
            }
    }

    static bool IsFor(Stroke stroke, WeaponClass weapon) => weapon == WeaponClass.Saw == stroke < Stroke.Aim;

    /// <summary>When the second attack hits.</summary>
    static Vector2 Muzzle(Hero hero, Stroke stroke)
    {
        var rig = Heroes.Make(hero with { Manner = new Manner { Attacks = [stroke, stroke] } }).Rig;
        var puppet = new Node("hero").Under(new Stage().Canvas(0)).Add(new Puppet { Rig = rig });
        puppet.Play("attack2", loop: false, mix: 0);
        puppet.Time = rig.FindClip("attack2")!.Events[0].At;
        var rest = rig.RestPoint("muzzle");
        return puppet.PointOn("muzzle", rest.X, rest.Y);
    }

    static int Shots(Rig rig, string attack)
    {
        var stage = new Stage();
        var puppet = new Node("hero").Under(stage.Canvas(0)).Add(new Puppet { Rig = rig });
        int shots = 0;
        puppet.Happened += name => shots += name == "gongji" ? 1 : 0;
        puppet.Play(attack, loop: false);
        stage.Play(2);
        return shots;
    }

    static float Alike(bool[] a, bool[] b)
    {
        int both = a.Zip(b).Count(pixel => pixel.First && pixel.Second);
        int either = a.Zip(b).Count(pixel => pixel.First || pixel.Second);
        return (float)both / either;
    }

    /// <summary>A hero of normal size is 100 pixels high.</summary>
    static bool[] Outline(Hero hero)
    {
        var stage = new Stage();
        stage.Resize(180, 320);
        var figure = Heroes.Make(hero);
        figure.Sheet.Make(0.4f);
        var node = new Node(hero.Name) { Anchored = new Vector2(-60, -600), Scale = new Vector2(2.4f) };
        node.Under(stage.Canvas(0)).Add(new Puppet { Rig = figure.Rig, Speed = 0 });
        stage.Play(0.1f);
        using var picture = new SKBitmap(new SKImageInfo(stage.Width, stage.Height));
        using var canvas = new SKCanvas(picture);
        stage.Paint(canvas);
        return [.. picture.Pixels.Select(pixel => pixel.Alpha > 127)];
    }
}
