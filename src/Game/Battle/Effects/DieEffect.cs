using System.Numerics;
using Art;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>What is left of a unit for a moment: a cloud, and bones, stars or the light of a treasure.</summary>
public sealed class DieEffect : MonoBase
{
    const string Monsters = "bone";
    const string Heroes = "nobone";
    const string Treasure = "die";
    const string Remains = "puff";
    const float BossSize = 2;

    IUnRegister? timeEvent;
    Action? endCall;
    Puppet skel = null!;
    Puppet skel2 = null!;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    public static Node Template()
    {
        var node = new Node("DieEffect");
        var effect = node.Add(new DieEffect());
        effect.skel = Figure(node, Studio.Current.Use(DeathEffects.Make));
        effect.skel2 = Figure(node, Studio.Current.Use(DeathEffects.MakeTreasure));
        effect.skel.Complete += _ => effect.End();
        effect.skel2.Complete += _ => effect.End();
        return node;
    }

    /// <summary>Makes its pictures; on any thread.</summary>
    public static void Draw()
    {
        Studio.Current.Use(DeathEffects.Make);
        Studio.Current.Use(DeathEffects.MakeTreasure);
    }

    /// <param name="tarPos">A place in the world.</param>
    /// <param name="action">When it is over.</param>
    public void Show(Vector3 tarPos, EDieType type, float size, Action? action)
    {
        float scale = type == EDieType.Boss ? BossSize * size : size;
        Begin(skel, type == EDieType.Role ? Heroes : Monsters, tarPos, scale, action);
    }

    /// <summary>The same for a treasure chest of a colour: "green" or "blue".</summary>
    public void Show(Vector3 tarPos, string name, float size, Action? action)
    {
        skel2.Skin = name;
        Begin(skel2, Treasure, tarPos, size, action);
    }

    /// <summary>Only a little dust: for monsters, who were seen to die.</summary>
    public void Puff(Vector3 tarPos, float size, Action? action) => Begin(skel, Remains, tarPos, size, action);

    /// <summary>Ends it early.</summary>
    public void Hide()
    {
        timeEvent?.UnRegister();
        timeEvent = null;
        endCall = null;
    }

    static Puppet Figure(Node node, Figure figure) =>
        new Node(figure.Name).Under(node).Add(new Puppet { Scale = new Vector2(UnitViews.Scale), Rig = figure.Rig });

    void Begin(Puppet figure, string clip, Vector3 place, float size, Action? action)
    {
        skel.Node.Active = figure == skel;
        skel2.Node.Active = figure == skel2;
        endCall = action;
        Node.WorldPosition = place;
        Node.Scale = new Vector2(size);
        figure.Play(clip, loop: false, mix: 0);
        timeEvent = ThisScope.Need<SceneManager>().TimeScale.RegisterWithInitValue(speed => figure.Speed = speed);
    }

    void End()
    {
        var call = endCall;
        ThisScope.Need<PrefabPoolManager>().PushDieEffect(this);
        call?.Invoke();
    }
}
