namespace Marrowfel.UI;

/// <summary>The pages of the welfare hub.</summary>
public enum AwardesPanelType
{
    signin = 1,
    giftPack = 2,
    privitege = 3,
    vip = 4,
    prizeWheel = 6,
}
