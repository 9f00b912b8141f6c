/*
 * Moves the story on by one step for each request that ValidateAndContinueStoryCommand lets
 * through. A step takes a line, parses it to a command and announces it through
 * InkStoryStateProxy, which blocks the story; once the block is gone, a new request leads back
 * here. Choices are announced after the line they follow. A dialogue line set in another place is
 * held back for one step, which _isLineDue remembers, while the place changes.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Books;
using Storylamp.Game.Sync;
using Storylamp.Ink;

namespace Storylamp.Game.Story;

/// <summary>Takes the story's next line and announces what it asks for, then the choices that follow it.</summary>
public sealed class ParseNextCmdAndContinueCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ParseNextCmdAndContinueCommand";
    public const string StoryEnded = "StoryEnded";

    private readonly ChoicesV2Parser _choices = new(facade);

    /// <summary>A line that the place has changed for comes next.</summary>
    private bool _isLineDue;

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        try
        {
            Continue((bool)notification.body!);
        }
        catch (StoryException fault)
        {
            // Only a fault of the story is handled here; other exceptions go on to the caller.
            StoryFault.Tell(facade, fault);
        }
    }

    private void Continue(bool shouldContinue)
    {
        var story = facade.GetInkStoryProxy().story;
        var state = facade.GetInkStoryStateProxy();
        if (state.state.currentState == InkStoryStateVO.State.StoryEnd)
            return;
        // A held line still has to be told, even when it is the last one and the story itself has
        // nothing more.
        if (!story.CanContinue && story.CurrentChoices.Count == 0 && !_isLineDue)
        {
            EndStory(state);
            return;
        }
        // While a line is held the story must not move on, or that line would be lost; TakeLine
        // then gives the current text again.
        var line = TakeLine(story, shouldContinue && !_isLineDue);
        var command = line.Length > 0 ? StoryLines.Parse(line, story.CurrentTags) : null;
        // For a line set in another place, the first step turns this on and announces the place;
        // the second reads the same line, turns it off and announces the line, even if the place
        // is still not the one seen, so the two cannot alternate for ever.
        _isLineDue = !_isLineDue && command is DialogueLineCmdData { placeBefore: { } place } && !IsSeen(place);
        if (_isLineDue)
        {
            // A chapter that is taken up again meanwhile begins with the line.
            facade.GetCurrentChapterCustomStateProxy().SetForceContinue(false);
            state.UpdateStateWithDataAndSetStoryAsNotInteractable(InkStoryStateVO.State.Command, ((DialogueLineCmdData)command!).placeBefore!);
            return;
        }
        if (command != null)
            state.UpdateStateWithDataAndSetStoryAsNotInteractable(InkStoryStateVO.State.Command, command);
        else
            SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);
        // This block replaces the command's: a command that lifts its own later changes nothing,
        // and a request already waiting for the next frame finds the story blocked.
        if (story.CurrentChoices is { Count: > 0 } choices)
            state.UpdateStateWithDataAndSetStoryAsNotInteractable(InkStoryStateVO.State.Choice, _choices.Parse(choices));
        if (command is DialogueLineCmdData or OpenClosetCmdDataVO or OpenFaceClosetCmdData or OpenHairClosetCmdDataVO or ShowItemCmdDataVO)
            Synchronize();
    }

    /// <summary>The next line that is not empty; the current one again, when the story cannot or must not go on.</summary>
    private static string TakeLine(Ink.Story story, bool shouldContinue)
    {
        var line = (shouldContinue && story.CanContinue ? story.Continue() : story.CurrentText).Trim();
        // Blank lines are skipped. If the story runs out on one and has no choices, the empty
        // result leads to one more request, and that one ends the story.
        while (line.Length == 0 && story.CanContinue)
            line = story.Continue().Trim();
        return line;
    }

    private bool IsSeen(IPlaceCmdData place) => place.backgroundName == facade.GetStoryBackgrounds().GetCurrentBackgroundName();

    private void EndStory(InkStoryStateProxy state)
    {
        // Set before the announcement, so that a later request returns early in Continue and the
        // end is not announced twice.
        state.UpdateState(InkStoryStateVO.State.StoryEnd);
        facade.SetStoryIsBlockedBySomethingProxy(StoryEnded);
        SendNotification(StoryEnded, true);
    }

    private void Synchronize()
    {
        var bookId = facade.GetCurrentChapterManifestProxy().manifest.GetFullId();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant(bookId));
        SendNotification(AdBannerProxy.RefreshAdBannerVisibility);
    }
}
