using Host;
namespace Preview;

public abstract class UIPanel : Component
{
    /// On every showing.
    public virtual void UpdatePanel() => UpdateText();
    /// On every showing and after a change of language.
    public virtual void UpdateText() { }
    protected virtual void OnHide() { }

    public void Hide()
    {
        OnHide(); UIs.Shown.Remove(this);
        if (Node.Children.Length > 1) Node.Children[1].ScaleTo(.7f, .12f).Ease(Ease.InQuad);
        Node.FadeTo(0, .13f).Then(Node.Destroy);
    }
}

/// Panels by name. A template is a factory: each call builds another copy.
public static class UIs
{
    static readonly Dictionary<string, Func<UIPanel>> templates = [];
    public static readonly List<UIPanel> Shown = [];
    public static void Add<T>(Func<T> template) where T : UIPanel => templates[typeof(T).Name] = template;

    public static T Show<T>(int layer) where T : UIPanel => (T)Show(typeof(T).Name, layer, true);
    static UIPanel Show(string name, int layer, bool enter)
    {
        var panel = templates[name](); panel.Node.Name = name; panel.Node.Under(Stage.Current.Canvas(layer)); Shown.Add(panel); panel.UpdatePanel();
        if (enter && panel.Node.Children.Length > 1)
        {
            var window = panel.Node.Children[1]; window.Scale = new(.6f); window.ScaleTo(1, .28f).Ease(Ease.OutBack);
            panel.Node.Alpha = 0; panel.Node.FadeTo(1, .12f);
        }
        return panel;
    }

    /// After an edit of a layout under 'dotnet watch': the shown panels are built anew.
    public static void Rebuild()
    {
        foreach (var old in Shown.ToArray())
        {
            int layer = Array.IndexOf(Stage.Layers, old.Node.Parent!.Name); Shown.Remove(old); old.Node.Destroy(); Show(old.GetType().Name, layer, false);
        }
    }
}
