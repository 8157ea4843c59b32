/*
 * Runs an endless fight of three heroes against waves of monsters. Battle lays out the scenery and
 * the heroes, then Waves spawns four monsters, waits until they are gone and marches on. A Unit
 * walks to its post and starts an attack; an event of the animation calls Fire, which strikes at
 * once in melee or sends a shot that strikes on landing. Strike calls Hurt, and the end of the die
 * animation calls Fallen, which takes the unit off the list that Waves and Nearest read. Sheets,
 * rigs and hero specs must be set before Battle is created.
 */
using System.Numerics;

using Host;
using SkiaSharp;
namespace Preview;

/// Layers of scenery that scroll at their own speeds and repeat without a seam.
public sealed class Backdrop : Graphic
{
    /// <summary>
    /// Offset is in canvas units and common to the layers; Speed scales it, so a slow layer looks
    /// far away.
    /// </summary>
    public Sprite Sprite = null!; public float Speed, Offset;
    public override void Paint(Painter p)
    {
        var m = p.Place(Node); float k = m.M11, right = Stage.Width;
        if (Speed == 0)                                         // the sky covers whatever shape the window has
        {
            // One factor serves both directions so that the sky keeps its proportions. It is the
            // larger of the two needs and at least 1: a window of 1500 pixels with k = 1 and a
            // body 1000 wide gives 1.5. The middle of the window is converted to the node's units
            // to centre it.
            var body = Sprite.Body; float size = Math.Max(1, Math.Max(right / k / body.Width, m.M32 / k / body.Height)), middle = (right / 2 - m.M31) / k, half = body.Width * size / 2;
            p.Draw(Sprite, m, new Area(middle - half, -body.Height, middle + half, body.Height * (size - 1)), Tint); return;
        }
        // whole pixels in place and length: no seam, no shimmer
        float length = MathF.Round(Scene.W * k), x = MathF.Round(m.M31 - Offset * Speed * k) % length; if (x > 0) x -= length;
        // x starts at 0 or less but above -length, so the copies cover the left edge. With a
        // length of 1080, a place of -2500 gives -340 and then 740; a place of 200 is first moved
        // back to -880.
        for (; x < right; x += length) p.Draw(Sprite, m with { M31 = x, M32 = MathF.Round(m.M32) }, Tint);
    }
}

/// A bar over a unit's head.
public sealed class LifeBar : Graphic
{
    public float Value = 1, Shown = 1; public Sprite Ground = null!, Filling = null!;
    /// <summary>
    /// The bar closes a share of the gap in each frame, .15 at 60 frames a second. The cap of 1
    /// keeps a long frame from running past the value.
    /// </summary>
    protected override void Update(float dt) => Shown += (Value - Shown) * Math.Min(1, dt * 9);
    public override void Paint(Painter p)
    {
        // Hidden for an unhurt unit and for a dead one, whose Value may even be below zero.
        if (Value >= 1 || Value <= 0) return;
        var m = p.Place(Node); p.Draw(Ground, m, new Area(-48, 0, 48, 14), Tint); p.Draw(Filling, m, new Area(-48, 0, -48 + 96 * Shown, 14), Tint);
    }
}

/// Pictures one after another, then the node is gone.
public sealed class Flipbook : Graphic
{
    public Sprite[] Frames = []; public float Rate = 20; float time;
    /// <summary>
    /// Ten frames at a rate of 20 last half a second.
    /// </summary>
    protected override void Update(float dt) { if ((time += dt) * Rate >= Frames.Length) Node.Destroy(); }
    /// <summary>
    /// The index is held at the last frame in case the node is painted once more after its time is
    /// up. Frames must hold at least one picture by then, as an empty array gives -1.
    /// </summary>
    public override void Paint(Painter p) => p.Draw(Frames[Math.Min((int)(time * Rate), Frames.Length - 1)], p.Place(Node), Tint);
}

/// <summary>
/// A fighter of either side. Puppet, Life and Battle have to be set before Created runs, which is
/// why Spawn puts the node into the tree as its last step.
/// </summary>
public sealed class Unit : Component
{
    public Puppet Puppet = null!; public LifeBar Life = null!; public bool Hero, Melee; public float Hp, MaxHp, Every, Walk; public int Power; public Vector2 Post; public SKColor Glow; public string Muzzle = "body"; public Vector2 MuzzleAt;
    public Battle Battle = null!; float wait, flash; Unit? target;
    /// <summary>
    /// A unit at zero Hp stays in the battle's list until its die animation ends, so this must be
    /// asked before aiming at it or hurting it.
    /// </summary>
    public bool Alive => Hp > 0 && !Node.IsGone;

    protected override void Created()
    {
        // The blow falls when the animation raises this event, not when the attack starts.
        Puppet.Happened += e => { if (e == "gongji") Fire(); };
        // Going back to idle is what allows the next attack, since Update starts one from idle
        // alone.
        Puppet.Complete += name => { if (name is "attack" or "hit") Puppet.Play("idle"); else if (name == "die") Battle.Fallen(this); };
        // The start position spreads the first attacks so that units do not strike together.
        // Adding 1 before the second remainder lifts negative fractions: x = -7.9 gives -57.67,
        // then -.67, then .33. The wait lies between .3 and .3 + .6 * Every.
        wait = .3f + Every * ((Node.Position.X * 7.3f % 1 + 1) % 1) * .6f; Node.Depth = Post.Y;
    }

    protected override void Update(float dt)
    {
        // Comes before the Alive check so that the flash of a dying unit still fades, from .9 to 0
        // in .15 seconds.
        if (flash > 0) { flash = Math.Max(0, flash - dt * 6); Puppet.Flash = flash; }
        if (!Alive) return;
        var at = new Vector2(Node.X, Node.Y); var way = Post - at; float step = Walk * dt;
        // Being farther off than one step also means the length is not zero, which Normalize
        // needs. A walking unit returns here, so its wait for the next attack stands still.
        if (way.Length() > step) { at += Vector2.Normalize(way) * step; (Node.X, Node.Y) = (at.X, at.Y); if (Puppet.Playing != "walk") Puppet.Play("walk"); return; }
        // Setting the post exactly makes the distance zero, so this change of animation happens
        // once on arrival.
        if (way != Vector2.Zero) { (Node.X, Node.Y) = (Post.X, Post.Y); Puppet.Play(Battle.Marching ? "run" : "idle"); }
        if (Battle.Marching) return;
        // The wait also runs down during an attack or a hit, so a unit that is due strikes as soon
        // as it is idle again.
        if ((wait -= dt) > 0 || Puppet.Playing != "idle") return;
        target = Battle.Nearest(this); if (target == null) return;
        wait = Every; Puppet.Play("attack", false, .06f);
    }

    void Fire()
    {
        // The target may have died between the start of the attack and this event, so another is
        // looked for before giving up.
        if (target is not { Alive: true }) target = Battle.Nearest(this); if (target == null) return;
        if (Melee) { Battle.Strike(this, target); return; }
        Battle.Shoot(this, target);
    }

    public void Hurt(int damage)
    {
        if (!Alive) return;
        Hp -= damage; Life.Value = Hp / MaxHp; flash = .9f;
        // The check above lets die begin just once. The hit animation is limited to idle units, as
        // it would otherwise cut off an attack before its event.
        if (Hp <= 0) Puppet.Play("die", false, .05f); else if (Puppet.Playing == "idle") Puppet.Play("hit", false, .03f);
    }
}

/// Heroes on the left, monsters from the right, wave after wave.
public sealed class Battle : Component
{
    /// <summary>
    /// One world unit is 96 canvas units. The class Unit has the same name: in arithmetic it is
    /// this number, after new or as a type it is the class.
    /// </summary>
    public const float Unit = 1 / 96f;          // a canvas unit in the world
    public Sheet Scenery = null!, Sheet = null!; public Rig[] Heroes = [], Monsters = []; public HeroSpec[] HeroSpecs = [];
    /// <summary>
    /// units holds both sides, including those whose die animation is still running. The fixed seed
    /// gives the same row of random numbers in each run.
    /// </summary>
    readonly List<Unit> units = []; readonly List<Backdrop> layers = []; readonly Random random = new(7); Sprite[] burst = [];
    public bool Marching { get; private set; }
    public Action<Vector2>? Dropped; int wave;

    protected override void Created()
    {
        burst = [.. Enumerable.Range(0, 10).Select(i => Sheet[$"burst/{i}"])];
        float[] speeds = [0, .1f, .2f, .4f, .7f, 1, 1.4f];
        // Layers 0 to 5 get depths 100 down to 95, behind the units. Layer 6 gets -20 and lies in
        // front of them and of the effects.
        for (int i = 0; i < 7; i++)
            layers.Add(new Node($"layer {i}") { Position = new(-540 * Unit, 980 * Unit, i < 6 ? 100 - i : -20), Scale = new(Unit) }.Under(Node).Add(new Backdrop { Sprite = Scenery[$"layer/{i}"], Speed = speeds[i], Offset = 230 }));
        Vector2[] posts = [new(-3.9f, .75f), new(-3.15f, .5f), new(-4.55f, 1.35f)];
        for (int i = 0; i < 3; i++)
        {
            var s = HeroSpecs[i]; bool melee = s.Arm == Arm.Saw; if (melee) posts[i].X = -1.1f;
            // Heroes start 4 units left of their post and walk in at 3.4 a second. Hero, Melee and
            // the muzzle are set after Spawn returns, so Spawn must not read them and takes the
            // side as text.
            var u = Spawn(Heroes[i], posts[i] - new Vector2(4, 0), posts[i], .86f * s.Size, "hero", 900, melee ? 118 : 74, melee ? 1.15f : s.Arm == Arm.Pistol ? .8f : 1.3f);
            u.Hero = true; u.Melee = melee; u.Muzzle = "weapon"; u.MuzzleAt = s.Arm == Arm.Pistol ? new(116, -104) : new(176, -92); u.Glow = SKColor.Parse(s.WeaponTier switch { 0 => "#FFD24A", 1 => "#5FE3FF", _ => "#FF6BD6" });
        }
        Run(Waves());
    }

    IEnumerator<float> Waves()
    {
        while (true)
        {
            Vector2[] posts = [new(1.15f, 1.15f), new(2.1f, .5f), new(2.75f, 1.5f), new(3.9f, .85f)];
            // The wave number shifts the choice of rigs: with five, the second wave takes 1, 2, 3,
            // 4 and the third 2, 3, 4, 0. Monsters must not be empty, as the remainder would
            // divide by zero.
            for (int i = 0; i < 4; i++) { var u = Spawn(Monsters[(i + wave) % Monsters.Length], new(6.6f + i * .7f, posts[i].Y), posts[i], .8f, "monster", 420, 46, 1.7f); u.Melee = true; }
            wave++;
            while (units.Exists(u => !u.Hero)) yield return 0;
            // Reached when Fallen has removed the last monster, so after its die animation and not
            // at its last blow.
            yield return .5f;
            // The heroes run on the spot while Update moves the scenery. Those still in the list
            // get their full Hp back.
            Marching = true; foreach (var u in units) if (u.Hero) { u.Hp = u.MaxHp; u.Life.Value = 1; u.Puppet.Play("run"); }
            yield return 1.6f;
            Marching = false; foreach (var u in units) if (u.Hero) u.Puppet.Play("idle");
        }
    }

    protected override void Update(float dt) { if (Marching) foreach (var l in layers) l.Offset += 420 * dt; }

    Unit Spawn(Rig rig, Vector2 at, Vector2 post, float size, string side, float hp, int power, float every)
    {
        // 5.625 is 540 / 96, half the width of the design. If the right edge of the window lies at
        // 4.5, room is .8 and a post at -3.9 moves to -3.12. The starting point is not scaled.
        float room = Math.Min(1, Stage.ToWorld(new(Stage.Width, 0)).X / 5.625f); post.X *= room;        // tall windows show less to the sides
        var n = new Node(side) { Position = new(at.X, at.Y, post.Y), Scale = new(Unit * size) };
        n.Child("shadow").Add(new Image { Sprite = Sheet["shadow"] }).Node.Depth = .01f;
        var u = n.Add(new Unit { Battle = this, Hp = hp, MaxHp = hp, Power = power, Every = every, Walk = side == "hero" ? 3.4f : 2.4f, Post = post });
        // A random starting time keeps units with the same rig from moving in step.
        u.Puppet = n.Add(new Puppet { Rig = rig }); u.Puppet.Time = random.NextSingle();
        var bar = n.Child("life"); bar.Position = new(0, side == "hero" ? 262 : 176, -.01f); u.Life = bar.Add(new LifeBar { Ground = Sheet["life"], Filling = Sheet["life/" + side] });
        n.Under(Node); units.Add(u); return u;
    }

    public Unit? Nearest(Unit from)
    {
        Unit? best = null; float far = float.MaxValue;
        // Distance in depth counts for .3 of distance along the ground: 2 across and 1 in depth
        // make 2.3 and lose to 2.2 straight ahead. Units beyond x = 5.2 are passed over, so
        // monsters cannot be shot before they have come in.
        foreach (var u in units) { float d = Math.Abs(u.Node.X - from.Node.X) + Math.Abs(u.Node.Y - from.Node.Y) * .3f; if (u.Hero != from.Hero && u.Alive && u.Node.X < 5.2f && d < far) (best, far) = (u, d); }
        return best;
    }

    /// <summary>
    /// The node hangs under the battle and not under a unit, so it outlives the one that caused it.
    /// The caller has to destroy it.
    /// </summary>
    Node Effect(string sprite, Vector2 at, float depth, float size, SKColor colour, SKBlendMode blend = SKBlendMode.SrcOver)
    { var n = new Node(sprite) { Position = new(at, depth), Scale = new(Unit * size) }.Under(Node); n.Add(new Image { Sprite = Sheet[sprite], Colour = colour, Blend = blend }); return n; }

    static Vector2 Chest(Unit u) => u.Node.ToWorld(new(u.Hero ? 10 : -10, u.Hero ? 90 : 70));

    public void Shoot(Unit from, Unit to)
    {
        var start = from.Node.ToWorld(from.Puppet.PointOn(from.Muzzle, from.MuzzleAt.X, from.MuzzleAt.Y)); var end = Chest(to); var way = end - start;
        var flame = Effect("muzzle", start, -1, .8f, SKColors.White); Tweens.Wait(.06f, flame.Destroy);
        var shot = Effect("shot", start, -1.5f, 1, from.Glow); shot.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        var glow = shot.Child("glow"); glow.Add(new Image { Sprite = Sheet["glow"], Colour = from.Glow.WithAlpha(170), Blend = SKBlendMode.Plus }); glow.Depth = -9;
        // The shot flies 17 world units a second, so 5.1 units take .3 seconds. Its end point is
        // fixed at the start, and if the target has died by then Strike does nothing.
        shot.FlyTo(end, way.Length() / 17).Ease(Ease.Linear).Then(() => { shot.Destroy(); Strike(from, to); });
    }

    public void Strike(Unit from, Unit to)
    {
        if (!to.Alive) return;
        // A power of 74 gives 62 to 85, cut down to whole numbers. One hero blow in five, on
        // average, is multiplied by 2.2 and gives 138 to 187.
        var at = Chest(to) + new Vector2(random.NextSingle() * .4f - .2f, random.NextSingle() * .4f - .2f); bool crit = from.Hero && random.Next(5) == 0; int damage = (int)(from.Power * (.85f + random.NextSingle() * .3f) * (crit ? 2.2f : 1));
        var star = Effect("star", at, -2, .55f, SKColors.White); star.Angle = random.Next(90); star.ScaleTo(Unit * (crit ? 1.3f : .95f), .09f).Then(star.Destroy);
        to.Hurt(damage);
        var n = new Node("damage") { Position = new(at.X, at.Y + .7f, -6), Scale = new(Unit * .4f) }.Under(Node); var top = n.Position;
        n.Add(new Label { Face = Sheets.Title, Size = crit ? 46 : 32, Text = damage.ToString(), Colour = crit ? new(0xFF, 0x8A, 0x2E) : from.Hero ? SKColors.White : new(0xFF, 0x7A, 0x86) });
        // The number pops up and settles while it rises. The fade starts at .4 and takes .22, so
        // it ends with the rise at .62, and then the node goes.
        Tweens.Sequence().Append(n.ScaleTo(Unit * 1.2f, .09f)).Append(n.ScaleTo(Unit, .1f)).Insert(0, n.MoveTo(top + new Vector3(.15f, 1.35f, 0), .62f)).Insert(.4f, n.FadeTo(0, .22f)).Then(n.Destroy);
    }

    public void Fallen(Unit u)
    {
        // The place is read before the node is destroyed. Removing the unit here is what lets
        // Waves see that the field is empty.
        units.Remove(u); var at = Chest(u);
        new Node("burst") { Position = new(at.X, at.Y - .2f, -3), Scale = new(Unit * .75f) }.Under(Node).Add(new Flipbook { Frames = burst });
        u.Node.Destroy(); if (!u.Hero) Dropped?.Invoke(at);
    }
}
