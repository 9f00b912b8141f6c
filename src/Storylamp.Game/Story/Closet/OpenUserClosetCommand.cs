/*
 * Answers the closet button. Execute opens at once if no line is being written; otherwise
 * OpenAfterLine waits for the line to end. Both lead to Open, which checks CanOpen, registers the
 * proxy that marks the closet as open, and shows the closet after the fade.
 */
namespace Storylamp.Game.Story;

/// <summary>
/// Opens the player's own closet, between the lines or over the choices; a line that is being written is ended first. The
/// window removes <see cref="UserClosetIsOpenedMetaProxy"/> when it closes.
/// </summary>
public sealed class OpenUserClosetCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ClosetButtonPressed = "ClosetButtonPressed";

    /// <summary>
    /// True during the wait, so that further taps on the same line do not start a second one.
    /// </summary>
    private bool _isAwaited;

    public override string executeOnNotification => ClosetButtonPressed;

    private bool IsLineWritten => facade.GetStoryBlockedReasonOrNull() != DialogueLineCmdData.CmdName;

    public override void Execute(INotification notification)
    {
        if (IsLineWritten)
            Open();
        else if (!_isAwaited)
            facade.host.Loop.Start(OpenAfterLine);
    }

    private async Task OpenAfterLine()
    {
        _isAwaited = true;
        await facade.host.Loop.Until(() => IsLineWritten);
        _isAwaited = false;
        // The chapter may have been left during the wait, and then there is nothing to open the
        // closet over.
        if (facade.FindChapterControllerMediator() is { IsChapterInitialized: true })
            Open();
    }

    private void Open()
    {
        if (!CanOpen())
            return;
        // Registered before the fade starts, so that CanOpen refuses another tap while the fade is
        // still running.
        facade.RegisterProxy(new UserClosetIsOpenedMetaProxy(facade));
        if (facade.GetChooseItemWindow() is { isCurrentlyActive: true } items)
        {
            items.TemporarilyFadeOut(ShowCloset);
            return;
        }
        var screen = facade.GetStoryScreen();
        screen.TemporarilyFadeOut(ShowCloset);
        screen.FadeWholeWindow(isActive: false, stayClickable: false);
    }

    /// <summary>
    /// Checked at the moment of opening, as a lock or another block may have come up during the
    /// wait. The story must be unblocked or waiting for a choice; any other blocking reason
    /// refuses.
    /// </summary>
    private bool CanOpen() =>
        !facade.GetPlayerOverallDataProxy().playerData.isClosetLocked
        && !facade.HasProxy(UserClosetIsOpenedMetaProxy.Name)
        && facade.GetStoryBlockedReasonOrNull() is null or ChoicesCmdDataVO.CmdName;

    private void ShowCloset()
    {
        facade.GetLookCloset().ShowUserCloset();
        facade.GetClosetButtonPanel().SetActive(isActive: false, isAnimated: true);
    }
}
