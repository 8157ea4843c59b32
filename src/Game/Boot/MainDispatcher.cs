using Brast.Gen;
using Brast.UI;

namespace Brast;

/// <summary>
/// Opens the asset catalogue and enters the game a few frames later, when the loading screen is seen.
/// </summary>
public sealed class MainDispatcher : Scope, IInitialized
{
    public void Initialized()
    {
        var actions = new Queue<Action?>([null, null, null, EnterGame]);
        ThisScope.Need<ResSystem>().CatalogInit(actions);
    }

    void EnterGame() =>
        ThisScope.Need<LoadingExecutor>().Try(() => ThisScope.Need<ModuleSystem>().Enter(ModuleType.MFCore));
}
