namespace Marrowfel;

/// <summary>One pet and how far it has grown.</summary>
public sealed class RolePetSaveData
{
    public string ID = "";
    public int Level;
    public int fragment;
}
