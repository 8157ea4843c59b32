namespace Marrowfel;

/// <summary>What the battle is doing.</summary>
public enum ESceneState
{
    None = 0,
    Loading = 1,
    Fighting = 2,
    End = 3,
}
