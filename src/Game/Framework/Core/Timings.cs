namespace Brast;

/// <summary>Called once at the end of the scope's build.</summary>
public interface IInitialized
{
    void Initialized();
}

/// <summary>Called once, in the first frame after the build.</summary>
public interface IStart
{
    void Start();
}

/// <summary>Called in steps of equal length, none or several a frame.</summary>
public interface IFixedUpdate
{
    void FixedUpdate(float fixedDeltaTime);
}

/// <summary>Called in every frame.</summary>
public interface IUpdate
{
    void Update(float deltaTime);
}

/// <summary>Called in every frame, after everything that moves by itself has moved.</summary>
public interface ILateUpdate
{
    void ILateUpdate(float deltaTime);
}

/// <summary>Called after <see cref="IUpdate"/>, but not while the scope is paused.</summary>
public interface ITick
{
    void Tick(float deltaTime);
}

/// <summary>Called after <see cref="ILateUpdate"/>, but not while the scope is paused.</summary>
public interface ILateTick
{
    void LateTick(float deltaTime);
}
