using Host;

namespace Marrowfel;

/// <summary>For what takes longer than a frame.</summary>
public static class Backstage
{
    /// <summary>Makes something beside the game, and uses it between two frames.</summary>
    public static void Make<T>(Func<T> make, Action<T> use)
    {
        var stage = Stage.Current;
        if (App.Current.Assets.IsImmediate)
            Run();
        else
            Task.Run(Run);

        void Run()
        {
            try
            {
                var made = make();
                stage.Post(() => use(made));
            }
            catch (Exception error)
            {
                Log.Exception(error, "something that was made beside the game is missing");
            }
        }
    }
}
