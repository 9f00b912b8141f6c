namespace Storylamp.Game.Story;

/// <summary>
/// Opens the player's own closet, between the lines or over the choices. The window removes
/// <see cref="UserClosetIsOpenedMetaProxy"/> when it closes.
/// </summary>
public sealed class OpenUserClosetCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ClosetButtonPressed = "ClosetButtonPressed";

    public override string executeOnNotification => ClosetButtonPressed;

    public override void Execute(INotification notification)
    {
        if (!CanOpen())
            return;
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
