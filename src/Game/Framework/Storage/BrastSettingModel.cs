namespace Brast;

/// <summary>Holds the framework's settings for all scopes.</summary>
public sealed class BrastSettingModel : AbstractModel
{
    public BrastSettings BrastSettings { get; } = new();

    protected override void OnInit()
    {
    }
}
