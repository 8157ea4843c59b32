namespace Marrowfel;

/// <summary>The goods whose gain and loss is reported.</summary>
public enum EProfitEventType
{
    goal = 0,
    stamina = 1,
    diamond = 2,
    point = 3,
    badge = 4,
    stone = 5,
    dust = 6,
    key = 7,
    battery = 8,
}
