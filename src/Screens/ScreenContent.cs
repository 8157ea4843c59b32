using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// Tells the asset catalogue what the game's screens look like, after all that the game itself has. The game opens them
/// by name and knows nothing else of them.
/// </summary>
public static class ScreenContent
{
    const string PanelLabel = "UIPanels_MFCore";

    public static void AddTo(AssetCatalogue assets)
    {
        GameContent.AddTo(assets);
        assets.Add(string.Format(UIExecutor.PanelPath, nameof(GameMain.LoadingPanel)), () =>
            new Template(nameof(GameMain.LoadingPanel), GameMain.LoadingPanel.Template));
        assets.Add(nameof(GameMain.LoadingPanel), () => typeof(GameMain.LoadingPanel));
        AddWidget(assets, AssetsManager.Prefab_UI_ProfitGizmo, BattleWidgets.Drop);
        AddWidget(assets, AssetsManager.Prefab_UI_EquipGizmo, BattleWidgets.Gear);
        assets.Add(nameof(SponsorPage), () => new SponsorPage(SponsorBreak.Show));
        assets.Add(nameof(CheckoutPage), () => new CheckoutPage(PracticeCheckout.Show));
        AddPanels(assets);
    }

    static void AddWidget(AssetCatalogue assets, string name, Func<Node> make) =>
        assets.Add(name, () => new Template(name, make), "MFCore_UIView");

    /// <summary>Each panel with a layout, by its name.</summary>
    static void AddPanels(AssetCatalogue assets)
    {
        var panels = typeof(CasinoPanel).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UIPanel)) && type.Namespace == typeof(CasinoPanel).Namespace);
        foreach (var panel in panels)
        {
            if (panel.GetMethod(nameof(CasinoPanel.Template)) is not { } layout)
                continue;
            assets.Add(panel.Name, () => panel);
            assets.Add($"{PanelLabel}/{panel.Name}",
                () => new Template(panel.Name, layout.CreateDelegate<Func<Node>>()), PanelLabel);
        }
    }
}
