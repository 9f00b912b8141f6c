namespace Storylamp.Game.LiveOps.Events;

/// <summary>How far a new player has come; the body of <see cref="SoftStartEvents.Progress"/>.</summary>
public enum SoftStartAnalyticsEvent
{
    ScratchStart = 0,
    ScratchFinish = 1,
    MascotAppearance = 2,
    DressUpStart = 3,
    DressUpFinish = 4,
    GenreSelect = 5,
    RewardStart = 6,
    RewardFinish = 7,
    BookLoaded = 8,
}
