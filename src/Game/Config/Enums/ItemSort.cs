namespace Marrowfel;

/// <summary>The families of items in the bag.</summary>
public enum ItemSort
{
    Gift = 1,
    Materials = 2,
    Box = 3,
    Fragment = 4,
}
