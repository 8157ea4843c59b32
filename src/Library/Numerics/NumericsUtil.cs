namespace Orvane_Tools.Core;

/// <summary>How fast a function changes, found out by trying it a little before and a little after.</summary>
public static class NumericsUtil
{
    public static Func<float, float> ApproximateDerivative(Func<float, float> f, float epsilon = 0.01f) =>
        t => (-f(t - epsilon) + f(t + epsilon)) / (2 * epsilon);

    public static Func<double, double> ApproximateDerivative(Func<double, double> f, double epsilon = 1e-4) =>
        t => (-f(t - epsilon) + f(t + epsilon)) / (2 * epsilon);

    public static Func<float, HostVector2> ApproximateDerivative(Func<float, HostVector2> f, float epsilon = 0.01f) =>
        t => (-f(t - epsilon) + f(t + epsilon)) / (2 * epsilon);

    public static Func<float, HostVector3> ApproximateDerivative(Func<float, HostVector3> f, float epsilon = 0.01f) =>
        t => (-f(t - epsilon) + f(t + epsilon)) / (2 * epsilon);

    public static Func<float, HostVector4> ApproximateDerivative(Func<float, HostVector4> f, float epsilon = 0.01f) =>
        t => (-f(t - epsilon) + f(t + epsilon)) / (2 * epsilon);
}
