namespace Orvane_Tools.Core;

/// <summary>A function that leads through given points.</summary>
public interface IInterpolation<out T>
{
    T Eval(float t);
}

/// <summary>Not written yet.</summary>
public class CubicHermiteInterpolation : IInterpolation<float>
{
    public virtual float Eval(float t) => throw new NotImplementedException();
}
