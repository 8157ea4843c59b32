namespace Marrowfel;

/// <summary>How often a pack is offered anew.</summary>
public enum CycleBuyType
{
    Day = 1,
    Week = 2,
    Month = 3,
}
