namespace Velloway.Ostrel;

/// <summary>Who an event or a property of the player is meant for.</summary>
public enum EventEndPoint
{
    CLOUD = 0,
    ATTRIBUTION = 1,
    VL = 2,
    REGIONAL = 3,
}
