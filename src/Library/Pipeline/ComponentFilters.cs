using Host;

namespace Orvane_Tools.Pipeline.Specialized;

/// <summary>Passes on the nodes that have a certain component.</summary>
public sealed class FilterByComponent<T> : PipelineFilter<Node> where T : Component
{
    protected override bool Test(Node item) => !item.Gone() && item.Get<T>() != null;
}

/// <summary>Passes on the nodes that have at least one of several components.</summary>
public sealed class FilterByAnyComponents(params Type[]? types) : PipelineFilter<Node>
{
    readonly Type[] types = types ?? [];

    public IReadOnlyList<Type> Types => types;

    /// <summary>A filter that lets through what any of them does.</summary>
    public static FilterByAnyComponents Join(params FilterByAnyComponents[] filters) =>
        new([.. filters.SelectMany(filter => filter.types).Distinct()]);

    protected override bool Test(Node item) => !item.Gone() && types.Any(type => Has(item, type));

    static bool Has(Node item, Type type)
    {
        foreach (var component in item.Components)
        {
            if (type.IsInstanceOfType(component))
                return true;
        }
        return false;
    }
}
