using System.Numerics;

namespace Host;

/// <summary>Bones that the game aims, and points that it asks for.</summary>
partial class Puppet
{
    readonly List<Aim> aims = [];
    (int Bone, Shift By)? lean;

    /// <summary>
    /// Keeps a bone on a point in the node's units, whatever the clip says. False when there is no such bone.
    /// </summary>
    public bool Hold(string bone, Vector2 point) => Aim(bone, point, turns: false);

    /// <summary>Turns a bone towards a point in the node's units; arms that reach for it follow.</summary>
    public bool Look(string bone, Vector2 point) => Aim(bone, point, turns: true);

    /// <summary>Moves one bone further than its clip does, until it is told otherwise.</summary>
    public void Lean(string bone, Shift by)
    {
        if (rig != null && rig.TryFind(bone, out int index))
            lean = (index, by);
    }

    /// <summary>Gives an aimed bone back to the clips.</summary>
    public void Free(string bone)
    {
        if (rig != null && rig.TryFind(bone, out int index))
            aims.RemoveAll(aim => aim.Bone == index);
    }

    /// <summary>
    /// Where a point of the rest pose, carried along by a bone, is now, in the node's units: muzzles, things held.
    /// </summary>
    public Vector2 PointOn(string bone, float x, float y) =>
        Vector2.Transform(new Vector2(x, y), art[Rig.Find(bone)] * ToNode);

    /// <summary>From a bone's rest art to the node's units.</summary>
    internal bool TryFindArt(string bone, out Matrix3x2 toNode)
    {
        toNode = default;
        if (rig == null || !rig.TryFind(bone, out int index))
            return false;
        toNode = art[index] * ToNode;
        return true;
    }

    bool Aim(string bone, Vector2 point, bool turns)
    {
        if (rig == null || !rig.TryFind(bone, out int index))
            return false;
        var aim = new Aim(index, new Vector2(point.X / Scale.X, -point.Y / Scale.Y), turns);
        for (int i = 0; i < aims.Count; i++)
            if (aims[i].Bone == index)
            {
                aims[i] = aim;
                return true;
            }
        aims.Add(aim);
        return true;
    }
}
