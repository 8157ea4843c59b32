using Brast;
using Brast.UI;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What the player hears about places that can't be opened yet.</summary>
public static class UnbuiltPanels
{
    /// <summary>Marks must not lead to a place that isn't there.</summary>
    public static bool IsBuilt(this UIExecutor panel) => panel is not UnbuiltExecutor;

    /// <summary>Opens a panel that the player has asked for, or says that it isn't there yet.</summary>
    public static void OpenFor(this UIExecutor panel, ILifeScope scope, params object?[] args)
    {
        if (panel.IsBuilt())
            panel.Show(args);
        else
            Excuse(scope);
    }

    public static void Excuse(ILifeScope scope) => scope.Need<TipsExecutor>().Show(I18n.GetText("Main_des_"));
}
