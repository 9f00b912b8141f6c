namespace Storylamp.Game.LiveOps.Events;

/// <summary>What a step of the first evening does. Stored as numbers in the operator's script.</summary>
public enum SoftStartStepType
{
    /// <summary>The player wipes the card that hides the mascot.</summary>
    ScratchSurface = 0,

    /// <summary>The mascot says something.</summary>
    Message = 1,

    /// <summary>The player dresses the mascot.</summary>
    Dressup = 2,

    /// <summary>The player picks a genre; one who did before may also pick "other stories".</summary>
    GenreSelection = 3,

    /// <summary>Presents what a new player's wallet holds.</summary>
    Reward = 4,

    /// <summary>The book of the chosen genre begins.</summary>
    LoadBook = 5,

    /// <summary>Each answer leads to the step that has it as its tag.</summary>
    Choice = 6,

    /// <summary>The evening ends in the lobby.</summary>
    ShowLobby = 7,
}
