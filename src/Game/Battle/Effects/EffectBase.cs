using System.Numerics;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>A short sight that a weapon or a hit leaves, in battle time; it ends by itself.</summary>
public abstract class EffectBase : MonoBase
{
    SceneManager? sceneManager;

    /// <summary>What it was made from.</summary>
    public Template m_Prefab = null!;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <summary>The battle's speed.</summary>
    protected float TimeScale => (sceneManager ??= ThisScope.Need<SceneManager>()).TimeScale.Value;

    /// <param name="ani">Which of its sights.</param>
    /// <param name="path">Where it is, or from where to where, below the scene view.</param>
    public virtual void Play(string ani, params ReadOnlySpan<Vector3> path)
    {
        Node.Position = path[0];
        Node.Angle = path.Length > 1 ? Slope(path[1] - path[0]) : 0;
    }

    /// <summary>Goes back to where it waits for the next time.</summary>
    protected void Recycle() => ThisScope.Need<PrefabPoolManager>().PushEffectByPrefab(m_Prefab, this);

    /// <summary>How much a way rises or falls; its side is that of the effect's scale.</summary>
    static float Slope(Vector3 way)
    {
        float angle = MathF.Atan2(way.Y, MathF.Abs(way.X)) * 180 / MathF.PI;
        return way.X < 0 ? -angle : angle;
    }
}
