namespace OrvaneSDK;

// Words that the library's bindings for other platforms share.

public static class Constants
{
    public const string BasePackageName = "com.velloway.orvane.sdk";
}

public enum ReturnState
{
    Normal = 0,
    Exit = 1,
    Refresh = 2,
    Error = 3,
}

/// <summary>To whom an event goes.</summary>
[Flags]
public enum EventPlatform
{
    Attribution = 1,
    Cloud = 2,
    Regional = 4,
    Tidewell = 8,
}

public enum Platform
{
    Android = 0,
    IOS = 1,
    Windows = 2,
    Other = 3,
}

public enum AdsType
{
    Banner = 0,
    Interstitial = 1,
    RewardAd = 2,
}

public enum AdsState
{
    Failed = -1,
    Shown = 0,
    Loaded = 1,
    Closed = 2,
    Rewarded = 3,
    Clicked = 4,
}

/// <summary>Where a player's account is kept.</summary>
public enum AccountProvider
{
    CloudStore = 0,
    CloudSocial = 1,
    CloudDevice = 2,
    CloudEmail = 3,
}

public enum LoginState
{
    Successful = 0,
    Failed = 1,
    Cancel = 2,
}
