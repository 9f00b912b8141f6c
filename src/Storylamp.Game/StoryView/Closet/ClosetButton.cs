namespace Storylamp.Game.StoryView;

/// <summary>What can be done with the look that is selected.</summary>
public enum ClosetButton
{
    /// <summary>She wears it.</summary>
    BlockedConfirm,
    Confirm,
    Buy,
    AlreadyPaid,
}
