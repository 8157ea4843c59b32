using Host;

namespace Orvane_Tools.Core;

/// <summary>Finds nodes and components or makes them, and removes them safely.</summary>
public static class OrvaneObjectUtil
{
    public static T GetOrAddComponent<T>(Node go) where T : Component, new() => Find<T>(go) ?? go.Add<T>();

    public static void RemoveComponent<T>(Node? go) where T : Component
    {
        if (!go.Gone())
            Remove(Find<T>(go));
    }

    public static void RemoveComponents<T>(Node? go) where T : Component
    {
        if (go.Gone())
            return;
        // From the end, since on a node without a stage they leave at once.
        for (int i = go.Components.Length - 1; i >= 0; i--)
        {
            if (go.Components[i] is T component)
                Remove(component);
        }
    }

    /// <summary>At the end of the frame; nothing if it is gone already.</summary>
    public static void Remove(Component? behaviour)
    {
        if (!behaviour.Gone())
            behaviour.Destroy();
    }

    /// <inheritdoc cref="Remove(Component?)"/>
    public static void Remove(Node? node) => node?.Destroy();

    /// <summary>
    /// A new child stands at the origin of the world, not of its parent. If case is ignored, its name is in lower case.
    /// </summary>
    public static Node GetOrCreateChild(Node go, string name, bool ignoreCase)
    {
        if (ignoreCase)
            name = name.ToLowerInvariant();
        if (FindChild(go, name, ignoreCase) is { } child)
            return child;
        var created = new Node(name).Under(go, stay: true);
        created.Scale = HostVector2.One;
        return created;
    }

    /// <summary>
    /// Walks down from the root of the stage, such as "Field/Trees", and makes what is missing. Only what stands under
    /// "Field" or a canvas is painted.
    /// </summary>
    public static Node GetOrCreateHierarchy(string hierarchyPath)
    {
        string[] names = hierarchyPath.Split('/', StringSplitOptions.RemoveEmptyEntries);
        if (names.Length == 0)
            throw new ArgumentException($"There is no name in '{hierarchyPath}'.", nameof(hierarchyPath));
        var node = Stage.Current.Root;
        foreach (string name in names)
            node = FindChild(node, name, ignoreCase: false) ?? node.Child(name);
        return node;
    }

    /// <summary>The name, or "name (1)" and so on if something that is shown has it already.</summary>
    public static string MakeObjectNameUnique(string name)
    {
        var taken = FindShown(Stage.Current.Root).Select(node => node.Name).ToHashSet();
        string unique = name;
        for (int counter = 1; taken.Contains(unique); counter++)
            unique = $"{name} ({counter})";
        return unique;
    }

    static Node? FindChild(Node parent, string name, bool ignoreCase)
    {
        foreach (var child in parent.Children)
        {
            if (!child.IsGone && name == (ignoreCase ? child.Name.ToLowerInvariant() : child.Name))
                return child;
        }
        return null;
    }

    /// <summary>One that leaves at the end of the frame doesn't count.</summary>
    static T? Find<T>(Node node) where T : Component
    {
        foreach (var component in node.Components)
        {
            if (component is T wanted && !wanted.Gone())
                return wanted;
        }
        return null;
    }

    /// <summary>All that is shown below a node, parents first.</summary>
    internal static List<Node> FindShown(Node above)
    {
        var found = new List<Node>();
        AddShown(above);
        return found;

        void AddShown(Node parent)
        {
            foreach (var child in parent.Children)
            {
                if (!child.Shown || child.IsGone)
                    continue;
                found.Add(child);
                AddShown(child);
            }
        }
    }
}
