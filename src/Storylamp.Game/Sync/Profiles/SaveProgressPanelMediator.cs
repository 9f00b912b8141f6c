/*
 * Turns clicks on the network and sign-out buttons into work on the synchronisation mediator, and
 * shows how it ended. A click goes through Confirm if the player is signed in, then through
 * WaitFor, which puts up a waiting message and starts SignIn or LogOut on the game loop. Either
 * one must end by hiding or replacing that message. After success Reload starts the lobby anew,
 * and Refresh redraws the page whenever the binding changes.
 */
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>Signs players in and out on the settings' page for it. While that lasts, a message keeps them from starting it twice.</summary>
public sealed class SaveProgressPanelMediator : Mediator
{
    public const string Name = "SaveProgressPanelMediator";

    public SaveProgressPanelMediator(SaveProgressPanel window, IFacade facade)
        : base(Name, facade)
    {
        this.window = window;
        // Each handler keeps the network of its own button, as the loop variable is new in every
        // round.
        foreach (var (type, button) in window.socialNetworkButtons)
            button.Click += (_, _) => OnSocialNetworkButtonClick(type);
        window.logOutButton.Click += (_, _) => OnLogOutButtonPressed();
        On(GameStateMetadataProxy.BinderChanged, Refresh);
    }

    public SaveProgressPanel window { get; }

    private SynchronizationWrapperMediator Synchronization => facade.GetSynchronizationWrapperMediator();

    private CommonMessagePanelMediator Message => facade.GetCommonMessagePanelMediator();

    private string CurrentNetwork => SyncSnInfo.GetSocialNetworkTypeName(facade.GetGameStateMetadataProxy().socialNetworkType);

    public void Refresh()
    {
        var reward = facade.GetBindRewardProxy();
        window.UpdateState(
            facade, facade.GetGameStateMetadataProxy().GetSocialNetworkInfo(), Synchronization.GetAvailableSocialNetworks(),
            reward.GetDiamonds(), reward.GetKeys());
    }

    /// <summary>
    /// Signing in from no network starts at once. With a network already bound, the player is first
    /// asked whether to move from that one to the new one.
    /// </summary>
    private void OnSocialNetworkButtonClick(SyncSNType type)
    {
        if (!Synchronization.IsLoggedIn())
        {
            WaitFor(() => SignIn(type));
            return;
        }
        var question = "#conflict_option5".ToLocalized(facade)
            .Replace("{$loadFromNetwork}", CurrentNetwork)
            .Replace("{$transferToNetwork}", SyncSnInfo.GetSocialNetworkTypeName(type));
        Confirm(question, () => SignIn(type));
    }

    private void OnLogOutButtonPressed() =>
        Confirm("#conflict_option3".ToLocalized(facade).Replace("{$network}", CurrentNetwork), LogOut);

    private async Task SignIn(SyncSNType type)
    {
        switch (await Synchronization.BindSocialNetwork(type))
        {
            case BindResult.Success:
                await Reload();
                break;
            case BindResult.Canceled:
                // The player called it off themselves, so the waiting message just goes away
                // without a warning.
                Message.ForceHidePanel();
                break;
            case BindResult.Refused:
                Message.ShowClosableLocalizedMessageWithTitle("#warning", "#login_refused");
                break;
            default:
                Message.ShowClosableLocalizedMessageWithTitle("#warning", "#conflict_error1");
                break;
        }
    }

    private async Task LogOut()
    {
        // Read before signing out, since CurrentNetwork would give "None" afterwards and the
        // closing message names the network that was left.
        var network = CurrentNetwork;
        if (!await Synchronization.UnbindSocialNetwork())
        {
            Message.ShowClosableLocalizedMessageWithTitle("#warning", "#conflict_error2");
            return;
        }
        facade.GetSynchronizeGameProgressProxy().MarkProgressAsNotSynchronized();
        // Comes before the message, because Reload hides the message panel and would take the text
        // with it.
        await Reload();
        var text = "#save_progress_saved".ToLocalized(facade).Replace("${social_network}", network);
        Message.ShowMessageWithTitle(text, "#warning".ToLocalized(facade), isCloseButtonActive: true);
    }

    /// <summary>Starts the game anew. What is told afterwards lies over that, and need not be closed for it.</summary>
    private async Task Reload()
    {
        Message.ForceHidePanel();
        // Whoever took over other progress meanwhile is on the way to a new lobby already.
        if (!facade.HasMediator(LobbyWindowMediator.Name))
            return;
        // Waiting begins before the command is sent, so a startup that is announced while the
        // command runs is not missed.
        var start = facade.WaitForNotification(ApplicationEvents.Startup);
        SendNotification(ReloadLobbyCommand.ReloadLobby);
        await start;
    }

    private void Confirm(string question, Func<Task> work) => facade.GetCustomMessageWindowMediator().ShowMessage(
        question, "#button_ok".ToLocalized(facade), canCloseAsNegative: true, header: "#conflict_prompt".ToLocalized(facade),
        closeAction: isConfirmed =>
        {
            // Closing the question without agreeing starts nothing and leaves the binding as it
            // was.
            if (isConfirmed)
                WaitFor(work);
        });

    private void WaitFor(Func<Task> work)
    {
        // The message has no close button, so work that ends without hiding or replacing it would
        // leave the player stuck behind it.
        Message.ShowMessageFromKey("#notification_wait", isCloseButtonActive: false, addToStack: true);
        // The click handler returns without waiting for the work, which reports its own outcome
        // through the message panel.
        facade.host.Loop.Start(work);
    }
}
