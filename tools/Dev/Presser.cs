using Brast;
using Brast.UI;
using Host;

namespace Dev;

/// <summary>Finds buttons that are seen but do nothing, and those that can't be reached.</summary>
public static class Presser
{
    public static IEnumerable<string> FaultsIn(Stage stage)
    {
        foreach (var button in stage.Root.All<IButton>(hidden: false))
        {
            if (button.interactable && !DoesSomething(button) && !IsWall(button))
                yield return $"a press does nothing: {NameOf(button)}";
            if (!IsInList(button.Node) && !IsOnScreen(stage, button.Node))
                yield return $"beyond the screen: {NameOf(button)}";
        }
    }

    static bool DoesSomething(IButton button) =>
        button.onClick.IsHeard || button.onDownClick.IsHeard || button.onPointerUp.IsHeard
        || button.Node.Components.ToArray().Any(part => part is IPress && part != button);

    /// <summary>A ground that its panel doesn't know is only there so that no press reaches what is behind.</summary>
    static bool IsWall(IButton button)
    {
        if (button.isChangeScale)
            return false;
        var panel = PanelOf(button.Node);
        return panel == null || Array.TrueForAll(panel.GetType().GetFields(), field => field.GetValue(panel) != button);
    }

    static UIPanel? PanelOf(Node? node) => node == null ? null : node.Get<UIPanel>() ?? PanelOf(node.Parent);

    /// <summary>Then it can be scrolled to.</summary>
    static bool IsInList(Node? node) => node != null && (node.Get<Scroll>() != null || IsInList(node.Parent));

    static bool IsOnScreen(Stage stage, Node node)
    {
        var middle = stage.ToPixel(node.ToWorld(node.Area.Middle));
        return stage.Screen.Contains((int)middle.X, (int)middle.Y);
    }

    /// <summary>Where it is, and what is written on it.</summary>
    static string NameOf(IButton button)
    {
        string panel = PanelOf(button.Node)?.GetType().Name ?? "no panel";
        string? text = button.Node.All<Label>(hidden: false).Find(label => label.Text != "")?.Text;
        return $"{button.Node.Parent?.Name}/{button.Node.Name} '{text}' in {panel}";
    }
}
