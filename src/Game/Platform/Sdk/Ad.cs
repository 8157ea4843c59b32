namespace Velloway.Ostrel;

/// <summary>What is told with each event of an advertisement.</summary>
public sealed record Ad(string type, string networkName, string adUnitId, double ecpm)
{
    public AdType Type => Enum.Parse<AdType>(type, ignoreCase: true);
    public string NetworkName => networkName;
    public string AdUnitId => adUnitId;
    public double Ecpm => ecpm;
    public double Revenue => ecpm;
}
