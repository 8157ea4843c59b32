using Brast;
using Utility;

namespace Marrowfel.UI;

/// <summary>What a cleared stage pays, and its badge.</summary>
public sealed class PassAward(LevelConfig levelConfig)
{
    // Three lists side by side.
    public readonly EGoodsType[] ActAward = [.. levelConfig.ActAward];
    public readonly int[] Rewards = [.. levelConfig.Rewards];
    public readonly int[] ActAwardNum = [.. levelConfig.ActAwardNum];

    public readonly string StageIcon = levelConfig.StageIcon;

    /// <summary>Once, by the popup that shows it; see <see cref="Promise"/>.</summary>
    public Action Pay { get; private set; } = static () => { };

    /// <summary>The player owns it from now on, also when the game ends before the popup comes.</summary>
    public PassAward Promise(ILifeScope scope)
    {
        var pending = scope.Need<PendingGrants>();
        var list = new RewardBatch();
        for (int i = 0; i < ActAward.Length; i++)
        {
            var amount = new BigNum(ActAwardNum[i]);
            list.Add(ActAward[i], Rewards[i], amount);
            Pay += pending.Promise(ActAward[i], Rewards[i], amount, EventManager.VL_progre);
        }
        scope.Need<EventManager>().OnEventVL_Array(EventManager.VL_counting, new()
        {
            [EventManager.VL_target_key] = EventManager.VL_progre_reward,
            [EventManager.VL_target_id] = EventManager.VL_1x,
            [EventManager.VL_res_list] = list.Summary(),
        });
        return this;
    }
}
