namespace Marrowfel;

/// <summary>The sections of the store.</summary>
public enum StoreType
{
    None = -1,
    TreasureBox = 1,
    DaliySale = 2,
    DaliyChoiceness = 3,
    Skin = 4,
}
