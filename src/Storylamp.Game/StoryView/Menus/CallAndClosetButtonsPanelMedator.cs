/*
 * Connects the closet button with the rest of the story: a click goes out as a notification, and a
 * change of the player's data comes in and decides whether the button is seen and enabled.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class CallAndClosetButtonsPanelMedator : Mediator, IClosetButtonPanel
{
    public const string Name = IClosetButtonPanel.MediatorName;

    private readonly CallAndClosetButtonsPanel _panel;

    public CallAndClosetButtonsPanelMedator(CallAndClosetButtonsPanel panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        panel.ClosetButton.Click += (_, _) => SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
        On(PlayerOverallDataProxy.PlayerDataChanged, RefreshClosetButton);
    }

    public override void OnRemove() => _panel.Destroy();

    public void SetClosetButtonInteractable(bool isInteractable) => _panel.ClosetButton.IsEnabled = isInteractable;

    public void SetActive(bool isActive, bool isAnimated) => _panel.SetActive(isActive, isAnimated);

    /// <summary>
    /// Sets both properties anew at each change of the data, so a value from
    /// SetClosetButtonInteractable lasts only until the next one.
    /// </summary>
    private void RefreshClosetButton()
    {
        var player = facade.GetPlayerOverallDataProxy().playerData;
        _panel.ClosetButton.IsVisible = player.isClosetVisible;
        _panel.ClosetButton.IsEnabled = !player.isClosetLocked;
    }
}
