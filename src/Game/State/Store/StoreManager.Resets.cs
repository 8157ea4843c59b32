using Brast;

namespace Marrowfel;

// What renews with the day, the week and the month, by the trusted clock.
partial class StoreManager
{
    /// <summary>Renews what is due. Nothing happens when nothing is.</summary>
    public void CheckDaily() => Unbuilt.Asked(this);
}
