namespace Dev.Checks;

/// <summary>What must be so in one area of the game's content. Rules are found by themselves.</summary>
public abstract class Rule
{
    public abstract void Check(Content content);
}
