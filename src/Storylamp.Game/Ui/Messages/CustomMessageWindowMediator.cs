using System.Globalization;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Ui;

/// <summary>
/// The shared question window. A newer question takes the older one's place; whoever awaits the older one gets "no".
/// </summary>
public class CustomMessageWindowMediator(CustomMessageWindow window, IFacade facade) : UIWindowMediator(Name, facade)
{
    public const string Name = "CustomMessageWindowMediator";

    private const string DefaultTitle = "#warning";

    private Action<bool>? _closeAction;
    private TaskCompletionSource<bool>? _completionSource;
    private bool _canCloseAsNegative;
    private Action? _leave;

    public CustomMessageWindow Window { get; } = window;

    /// <param name="message">The question.</param>
    /// <param name="positiveText">What stands on the button that says yes.</param>
    /// <param name="closeAction">Called with the answer.</param>
    /// <param name="canCloseAsNegative">Whether there is a button that says no.</param>
    /// <param name="canShowInfoMessage">Whether support's details of the device stand below.</param>
    /// <param name="header">The title; a general one when empty.</param>
    /// <param name="negativeKey">What stands on the button that says no.</param>
    /// <param name="isLoss">Whether something is lost with a yes.</param>
    public void ShowMessage(
        string? message, string? positiveText, Action<bool>? closeAction = null, bool canCloseAsNegative = false,
        bool canShowInfoMessage = false, string? header = null, string negativeKey = "#button_cancel", bool isLoss = false)
    {
        AnswerWaiting(false);
        _closeAction = closeAction;
        _canCloseAsNegative = canCloseAsNegative;
        _leave = null;
        Window.messageText.SetText(message);
        var title = string.IsNullOrEmpty(header) ? DefaultTitle.ToLocalized(facade) : header;
        Window.titleText.SetText(title);
        Window.infoText.IsVisible = canShowInfoMessage;
        if (canShowInfoMessage)
            Window.infoText.SetText(DescribeDevice());
        Window.positiveButtonText.SetText(positiveText);
        Window.negativeButton.IsVisible = Window.isQuestion = canCloseAsNegative;
        Localized.SetKey(Window.negativeButton, negativeKey);
        Window.isLoss = isLoss;
        Window.Show();
        Window.Announce($"{title}\n{message}");
    }

    public void ShowLocalizedMessage(
        string messageKey, string positiveKey, Action<bool>? closeAction = null, bool canCloseAsNegative = false,
        bool canShowInfoMessage = false, string headerKey = DefaultTitle, string negativeKey = "#button_cancel", bool isLoss = false) =>
        ShowMessage(messageKey.ToLocalized(facade), positiveKey.ToLocalized(facade), closeAction, canCloseAsNegative,
            canShowInfoMessage, (headerKey.Length > 0 ? headerKey : DefaultTitle).ToLocalized(facade), negativeKey, isLoss);

    /// <summary>Tells the player what kept something from loading, and offers to try again or to fetch everything afresh.</summary>
    /// <param name="messageKey">What went wrong.</param>
    /// <param name="load">Loads again; told whether to remove what was downloaded first.</param>
    /// <param name="leave">Goes back instead, where that is possible.</param>
    public void ShowLoadingError(string messageKey, Action<bool> load, Action? leave = null)
    {
        ShowMessage(ForbiddenFolder.Explain(facade) ?? messageKey.ToLocalized(facade), "#restart".ToLocalized(facade), triesAgain =>
        {
            if (triesAgain)
                load(false);
            else
                ShowLocalizedMessage("#reload_bundles", "#button_ok", isAccepted =>
                {
                    if (isAccepted)
                        load(true);
                    else
                        ShowLoadingError(messageKey, load, leave);
                }, canCloseAsNegative: true);
        }, canCloseAsNegative: true, canShowInfoMessage: true, negativeKey: "#settings_reload");
        Window.isQuestion = false;
        _leave = leave;
    }

    /// <summary>Asks and waits: true for the positive button; false for the negative one, or when nobody can answer any more.</summary>
    public Task<bool> ShowMessageAsync(
        string? message, string? positiveText, bool canCloseAsNegative = false, bool canShowInfoMessage = false)
    {
        var answer = new TaskCompletionSource<bool>();
        ShowMessage(message, positiveText, AnswerWaiting, canCloseAsNegative, canShowInfoMessage);
        _completionSource = answer;
        return answer.Task;
    }

    public void CloseAsPositive() => CloseWith(true);

    public void CloseAsNegative()
    {
        if (_canCloseAsNegative)
            CloseWith(false);
    }

    /// <summary>Goes back from what could not be loaded.</summary>
    public void Leave()
    {
        if (_leave is not { } leave)
            return;
        _leave = null;
        Window.Hide();
        leave();
    }

    public override void Close(Action? onComplete = null) => CloseAsNegative();

    /// <summary>Takes the window away without an answer.</summary>
    public void ForceHideWindow()
    {
        Window.Hide();
        AnswerWaiting(false);
    }

    public override void OnRemove()
    {
        AnswerWaiting(false);
        Window.Destroy();
    }

    private void CloseWith(bool answer)
    {
        _leave = null;
        Window.Hide();
        _closeAction?.Invoke(answer);
    }

    private void AnswerWaiting(bool answer)
    {
        var waiting = _completionSource;
        _completionSource = null;
        waiting?.TrySetResult(answer);
    }

    private string DescribeDevice()
    {
        var device = facade.host.Device;
        var time = facade.host.Loop.Clock.GetLocalNow().ToString("dd.MM.yyyy HH:mm:ss", CultureInfo.InvariantCulture);
        var userId = facade.FindGameStateMetadataProxy()?.GetUserId();
        return $"Time: {time}, Platform: {device.Platform}, Version: {device.ApplicationVersion} \n "
            + $"{device.UniqueIdentifier} \n UID: {userId}";
    }
}
