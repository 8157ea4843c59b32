using System.Reflection;
using Brast.UI;
using Host;
using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>
/// Every panel is built once; a field that its layout forgot would only be noticed when a player opens it.
/// </summary>
public class PanelTests
{
    const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    [Fact]
    public void Layouts_set_every_field_of_their_panels()
    {
        using var game = new GameRun();
        game.Load();
        var forgotten = new List<string>();
        foreach (var type in typeof(CasinoPanel).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIPanel))))
        {
            if (type.GetMethod(nameof(CasinoPanel.Template)) is not { } template)
                continue;
            var node = (Node)template.Invoke(null, null)!;
            var panel = node.Need<UIPanel>();
            forgotten.AddRange(type.GetFields(Fields)
                .Where(field => field.GetValue(panel) is null or Array { Length: 0 })
                .Select(field => $"{type.Name}.{field.Name}"));
            node.Destroy();
        }
        Assert.Empty(forgotten);
    }
}
