namespace Marrowfel.UI;

/// <summary>The pages of the welfare hub that others open.</summary>
public enum AwardesPanelType
{
    signin = 1,
    privitege = 3,
}
