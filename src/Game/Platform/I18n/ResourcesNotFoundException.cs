namespace OrvaneSDK.Internationalization;

/// <summary>A text was asked for that no language file has.</summary>
public sealed class ResourcesNotFoundException(string message) : ArgumentException(message);
