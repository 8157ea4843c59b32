namespace Brast;

/// <summary>The scope of the game itself.</summary>
public sealed class MFLifetimeScope(ILifeScope parent) : LifetimeScope(parent)
{
    /// <summary>The scope to which the components of the game's scene belong.</summary>
    public static readonly Type LifetimeType = typeof(MFLifetimeScope);

    public override string Name => "MFCore";

    protected override void Configure()
    {
    }
}
