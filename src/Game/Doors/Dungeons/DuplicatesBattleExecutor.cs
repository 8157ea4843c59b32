using System.Numerics;
using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DuplicatesBattlePanel</c> with [EDungeonType] once its run has begun.</summary>
public sealed class DuplicatesBattleExecutor : UIExecutor
{
    /// <summary>Coins fly from the boss into the purse: [int count, Vector3 place].</summary>
    public const int Msg_SpawnProfitGizmo = 3;

    /// <summary>A boss leaves energy: [int amount, Vector3[] path].</summary>
    public const int Msg_SbtainAP = 4;

    /// <summary>[int floor, from 0]</summary>
    public const int Msg_UpdataLevel = 6;

    /// <summary>The fight is over, but there is energy left to spend.</summary>
    public const int Msg_Surplus = 10;

    /// <summary>A floor of the abyss gives something: [int item, Vector3[] path].</summary>
    public const int Msg_Gift = 12;

    /// <summary>Seconds that an earning flies, and after which the next one follows.</summary>
    public const float FlightTime = 0.6f;
    public const float FlightGap = 0.08f;

    public override EUILayer UILayer => EUILayer.center;

    /// <summary>It takes the place of the slot machine.</summary>
    public override bool IsWindow => false;

    /// <returns>Seconds until the last one has landed.</returns>
    public float FlyCoins(int count, Vector3 place)
    {
        Invoke(Msg_SpawnProfitGizmo, [count, place]);
        return FlightTime + (count - 1) * FlightGap;
    }

    public void DropEnergy(int amount, Vector3[] path) => Invoke(Msg_SbtainAP, [amount, path]);

    public void DropGift(int item, Vector3[] path) => Invoke(Msg_Gift, [item, path]);

    public void ShowFloor(int level) => Invoke(Msg_UpdataLevel, [level]);

    public void ShowFightOver() => Invoke(Msg_Surplus, []);
}
