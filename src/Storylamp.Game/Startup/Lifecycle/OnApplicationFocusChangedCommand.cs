using Storylamp.Game.Core;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Startup;

/// <summary>Saves the open chapter when the player turns to something else.</summary>
public sealed class OnApplicationFocusChangedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.FocusChanged;

    public override void Execute(INotification notification)
    {
        var hasFocus = (bool)notification.body!;
        facade.GetTimeMarkersProxy().OnFocusChanged(hasFocus);
        if (!hasFocus && IsStoryToBeSaved())
        {
            SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        }
        facade.GetSessionDurationProxy().SetFocus(hasFocus);
    }

    /// <summary>Whether a chapter is being read. While something is bought, the store has the focus.</summary>
    private bool IsStoryToBeSaved() => !facade.GetPurchaseHelperProxy().IsPurchaseInProgress()
        && facade.GetCurrentGameStateProxy().IsChapter()
        && facade.FindInkStoryStateProxy()?.state.currentState is InkStoryStateVO.State.Command or InkStoryStateVO.State.Choice;
}
