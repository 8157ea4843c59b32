using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// Goods that the player has earned and that are still on their way, such as drops in flight or the award of running
/// reels. Whatever hasn't arrived when the game ends is paid then.
/// </summary>
public sealed class PendingGrants : AbstractSystem
{
    readonly List<Action> grants = [];

    protected override void OnInit()
    {
    }

    /// <returns>To be called on arrival; it pays once, whoever comes first.</returns>
    public Action Add(Action pay)
    {
        Action payOnce = static () => { };
        payOnce = () =>
        {
            if (grants.Remove(payOnce))
                pay();
        };
        grants.Add(payOnce);
        return payOnce;
    }

    public void PayAll()
    {
        foreach (var pay in grants.ToArray())
        {
            try
            {
                pay();
            }
            catch (Exception error)
            {
                Log.Exception(error, "a grant that was on its way is lost");
            }
        }
    }
}
