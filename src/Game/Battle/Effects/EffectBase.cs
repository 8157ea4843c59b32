using System.Numerics;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>A short sight that a weapon or a hit leaves; it ends by itself.</summary>
public abstract class EffectBase : MonoBase
{
    /// <summary>What it was made from.</summary>
    public Template m_Prefab = null!;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <param name="ani">The clip, where there are several.</param>
    /// <param name="path">Where it is, or from where to where, below the scene view.</param>
    public virtual void Play(string ani, params ReadOnlySpan<Vector3> path) => Unbuilt.Asked(this);

    public virtual void Stop()
    {
    }

    /// <summary>Goes back to where it waits for the next time.</summary>
    public void Recycle() => ThisScope.Need<PrefabPoolManager>().PushEffectByPrefab(m_Prefab, this);
}
