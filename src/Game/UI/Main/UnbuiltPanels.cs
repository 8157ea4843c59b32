using Brast;
using Brast.UI;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What the player hears about places that can't be opened yet.</summary>
public static class UnbuiltPanels
{
    /// <summary>Opens a panel that the player has asked for, or says that it isn't there yet.</summary>
    public static void OpenFor(this UIExecutor panel, ILifeScope scope, params object?[] args)
    {
        if (panel is UnbuiltExecutor)
            Excuse(scope);
        else
            panel.Show(args);
    }

    public static void Excuse(ILifeScope scope) => scope.Need<TipsExecutor>().Show(I18n.GetText("Main_des_"));
}
