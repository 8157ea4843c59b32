using Host;
using Orvane_Tools.Core;

namespace Orvane_Tools.Components;

/// <summary>Where singletons live that nobody has placed, and until when new ones are made.</summary>
static class SingletonHelper
{
    public static Node Container => OrvaneObjectUtil.GetOrCreateHierarchy("Singleton Container");

    public static bool IsQuitting => App.Current.HasQuit;
}
