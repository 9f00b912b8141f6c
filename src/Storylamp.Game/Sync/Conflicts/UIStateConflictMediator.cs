/*
 * Turns a choice between two player states into one awaited result. ShowConflictResolutionUIAsync
 * names and fills both sides, shows the window and returns the task of _answer; a click on either
 * side asks for confirmation, after which Choose completes the task and closes the window. The
 * names and the flag set by the latest showing decide what the questions say and whether Close
 * works. A new showing or the mediator's removal ends a pending task with ResolutionNotAvailable.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>Lets the player choose between two states of progress. Only where a profile is being bound can they leave it.</summary>
public sealed class UIStateConflictMediator : ClosableWindowMediator<UIStateConflict>
{
    public const string Name = "UIStateConflictMediator";
    public const string ShowConflictResolutionScreen = "ShowConflictResolutionScreen";

    private TaskCompletionSource<ConflictResolutionResult>? _answer;
    private bool _isBindConflict;
    /// <summary>
    /// Null unless the local state has an available network that differs from the server state's;
    /// this also picks the wording of both questions.
    /// </summary>
    private string? _localNetwork;
    private string _localName = "";
    private string _serverName = "";

    public UIStateConflictMediator(UIStateConflict window, IFacade facade)
        : base(Name, window, facade)
    {
        window.LocalState.chooseButton.Click += (_, _) => ResolveInLocal();
        window.ServerState.chooseButton.Click += (_, _) => ResolveInServer();
        window.CancelButton.Click += (_, _) => Close();
    }

    /// <param name="local">This device's progress.</param>
    /// <param name="server">The other one.</param>
    /// <param name="isBindConflict">Whether a profile is being bound.</param>
    /// <param name="hasGoneOn">Whether the player has chosen already, while the other one was not yet what it is now.</param>
    public Task<ConflictResolutionResult> ShowConflictResolutionUIAsync(
        SyncRestLongUserState local, SyncRestLongUserState server, bool isBindConflict, bool hasGoneOn = false)
    {
        // Releases whoever still awaits an earlier showing, which nothing here could complete once
        // the field is replaced.
        _answer?.TrySetResult(ConflictResolutionResult.ResolutionNotAvailable);
        _answer = new TaskCompletionSource<ConflictResolutionResult>();
        _isBindConflict = isBindConflict;
        // Two devices of one profile would both bear its name.
        (_localNetwork, var serverNetwork) = (FindNetwork(local), FindNetwork(server));
        // With different networks, or a network on one side only, each side that has one is called
        // by it and the other by its general text.
        if (_localNetwork == serverNetwork)
            (_localNetwork, serverNetwork) = (null, null);
        _localName = _localNetwork ?? "#conflict_local".ToLocalized(facade);
        _serverName = serverNetwork ?? "#conflict_server".ToLocalized(facade);
        Localized.SetKey(window.Explanation, hasGoneOn ? "#conflict_gone_on" : "#conflict_explanation");
        window.LocalState.Show(_localName, local.playerState, server.playerState, facade);
        window.ServerState.Show(_serverName, server.playerState, local.playerState, facade);
        window.CancelButton.IsVisible = isBindConflict;
        SendNotification(ShowConflictResolutionScreen);
        Show();
        return _answer.Task;
    }

    /// <summary>Leaves everything as it is.</summary>
    public override void Close(Action? onComplete = null)
    {
        // Outside binding this does nothing, and onComplete is not called.
        if (_isBindConflict)
            Choose(ConflictResolutionResult.BindCanceled, onComplete);
    }

    public override bool CanCloseNow() => _isBindConflict;

    public override void OnRemove()
    {
        // Has no effect after a choice, because the first result stays.
        _answer?.TrySetResult(ConflictResolutionResult.ResolutionNotAvailable);
        base.OnRemove();
    }

    private void ResolveInLocal() => Confirm(ConflictResolutionResult.Local, _localNetwork == null
        ? $"{_localName}\n{"#conflict_option2".ToLocalized(facade)}"
        : "#conflict_option4".ToLocalized(facade)
            .Replace("{$loadFromNetwork}", _localName).Replace("{$transferToNetwork}", _serverName));

    private void ResolveInServer() => Confirm(ConflictResolutionResult.Server, _localNetwork == null
        ? $"{_serverName}\n{"#conflict_option2".ToLocalized(facade)}"
        : "#conflict_option1".ToLocalized(facade)
            .Replace("{$noChangesNetwork}", _localName).Replace("{$loadedFromNetwork}", _serverName));

    /// <summary>The window may open under a finger that only reads on.</summary>
    private void Confirm(ConflictResolutionResult result, string question) =>
        facade.GetCustomMessageWindowMediator().ShowMessage(
            question, "#button_ok".ToLocalized(facade), canCloseAsNegative: true, header: "#conflict_prompt".ToLocalized(facade), isLoss: true,
            closeAction: isConfirmed =>
            {
                // Declining leaves the window open and the task pending, so the player can choose
                // again.
                if (isConfirmed)
                    Choose(result);
            });

    private void Choose(ConflictResolutionResult result, Action? onComplete = null)
    {
        // Only the call that completes the task closes the window. It must be base.Close: the
        // override would come back here, find the task completed and never close.
        if (_answer?.TrySetResult(result) == true)
            base.Close(onComplete);
    }

    /// <summary>
    /// Null also for a profile whose network is not among the available ones, so that side gets its
    /// general name.
    /// </summary>
    private string? FindNetwork(SyncRestLongUserState state) =>
        state.sn is { } profile && facade.GetSynchronizationWrapperMediator().GetAvailableSocialNetworks().Contains(profile.type)
            ? SyncSnInfo.GetSocialNetworkTypeName(profile.type)
            : null;
}
