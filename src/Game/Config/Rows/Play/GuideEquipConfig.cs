namespace Marrowfel;

/// <summary>Scripted results of boxes; nothing reads them.</summary>
public sealed class GuideEquipConfig : GuideConfig;
