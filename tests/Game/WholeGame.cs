namespace Game.Tests;

/// <summary>Tests that play the whole game run alone: its services belong to the process.</summary>
[CollectionDefinition("whole game", DisableParallelization = true)]
public sealed class WholeGame;
