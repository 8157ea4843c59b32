namespace Marrowfel.UI;

/// <summary>Colours for a part of a text.</summary>
public static class TextColor
{
    public const string Red = "<color=#F53131>{0}</color>";
    public const string White = "<color=#FFFFFF>{0}</color>";
    public const string Grey = "<color=#999999>{0}</color>";
    public const string TitleBlue = "<color=#B2FFFF>{0}</color>";
    public const string TitleOrange = "<color=#FFF2B2>{0}</color>";
    public const string TitlePink = "<color=#FFCCFF>{0}</color>";
    public const string RoleLevelBlue = "<color=#66FFFF>{0}</color>";
    public const string CoinYellow = "<color=#FFFF66>{0}</color>";
    public const string ZhanLiYellow = "<color=#FFCC66>{0}</color>";
    public const string RoleInfoValueYellow = "<color=#CCCC52>{0}</color>";
    public const string DusPurple = "<color=#CC66FF>{0}</color>";
    public const string StoneOrange = "<color=#FF7733>{0}</color>";
    public const string TuPoGreen = "<color=#53F553>{0}</color>";
    public const string RoleNameYellow = "<color=#F5F453>{0}</color>";
    public const string TipsTitleYellow = "<color=#FFFFB2>{0}</color>";
    public const string TipsTitleBlue = "<color=#B2FFFF>{0}</color>";
    public const string TipsTitlePurple = "<color=#E5B2FF>{0}</color>";
    public const string TipsTitleGreen = "<color=#B2FFB2>{0}</color>";
}
