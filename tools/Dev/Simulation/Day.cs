using Marrowfel;

namespace Dev.Simulation;

/// <summary>Where a player stands at the end of a day, and all that was counted until then.</summary>
sealed class Day(Player player)
{
    /// <summary>The attack of three plain heroes who keep up with the campaign, with turret and equipment.</summary>
    const double ReferenceAttack = 1080;

    public int Stage { get; } = player.Stage;
    public double Level { get; } = player.Team.Taken.Average(seat => seat.Level);
    public double Stars { get; } = player.Team.Taken.Average(seat => seat.Hero!.Stars);
    public int Heroes { get; } = player.Album.Owned;

    /// <summary>The team's attack, in shares of what the chapter was built for.</summary>
    public double Strength { get; } =
        player.Team.Power / (ReferenceAttack * Balance.Growth.MonsterStrength(player.Chapter));

    public double Energy { get; } = player.Purse[EGoodsType.Ap];
    public int Spins { get; } = player.Count.Spins;
    public int Draws { get; } = player.Draws;
    public double Diamonds { get; } = player.Purse.Earned(EGoodsType.Diamond);
    public double Coins { get; } = player.Purse.Earned(EGoodsType.Coin);
    public double IdleCoins { get; } = player.Count.IdleCoins;
    public int Defeats { get; } = player.Count.Defeats;
    public double Practice { get; } = player.Count.Practice;
    public double Played { get; } = player.Played;
    public double WithoutStamina { get; } = player.Count.WithoutStamina;
    public double Standstills { get; } = player.Count.SessionsWithoutChapter / (double)player.Count.Sessions;
    public int LongestStandstill { get; } = player.Count.LongestStandstill;
    public double DefeatsByClock { get; } = player.Count.DefeatsByClock / Math.Max(1.0, player.Count.Defeats);
}
