/*
 * Turns notifications into calls on the offer's proxy, which registers and removes this mediator.
 * Loading a chapter starts the status updates, and the story's end or the way to the lobby stops
 * them.
 */
using Storylamp.Game.Operator;
using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells the quick video offer when the player reads, and that time passes.</summary>
public sealed class QuickTimeAdsEventMediator : Mediator
{
    public const string Name = "QuickTimeAdsEventMediator";

    public QuickTimeAdsEventMediator(IFacade facade)
        : base(Name, facade)
    {
        On(RemoteConfigControllerMediator.OnAnalyticsServiceInitializedIfSuccessful, () => Offer.RefreshConfig());
        On(LoadChapterContentsCommand.OnChapterLoadingCompleted, () => Offer.StartStatusUpdate());
        OnAny(() => Offer.StopStatusUpdate(), ParseNextCmdAndContinueCommand.StoryEnded, EndChapterCommand.UnloadStoryAndGoToLobby);
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // Until RefreshConfig has found a config, seconds are dropped: no pause shrinks and no
            // offer starts.
            if (Offer.IsAvailable)
                Offer.RefreshEventStatus();
        });
    }

    private QuickTimeAdsEventProxy Offer => facade.GetQuickTimeAdsEventProxy();
}
