using Dev.Players;
using Host;

namespace Playing;

/// <summary>What the played game loads: the game alone, without its screens.</summary>
static class Content
{
    public static void AddTo(AssetCatalogue assets) => EmptyScreens.AddTo(assets);
}
