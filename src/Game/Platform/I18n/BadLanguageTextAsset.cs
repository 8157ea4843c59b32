namespace OrvaneSDK.IO;

/// <summary>A text file isn't one, or is damaged.</summary>
public sealed class BadLanguageTextAsset() : Exception("LanguageTextAsset not supported.");
