using Host;
using Preview;

namespace Dev.Pages;

/// <summary>The tried-out battle.</summary>
public sealed class PreviewPage : Page
{
    public override void Build(Stage stage) => World.Fill(stage, null);
}
