using Storylamp.Game.Localization;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>Shows what the server has to say to everybody who starts the game.</summary>
public sealed class ServerMessageHandlerProxy : Proxy
{
    public const string Name = "ServerMessageHandlerProxy";

    private const string DefaultMessage = "#server_connection_issues_message";

    /// <summary>So often a game that must not start asks whether it may.</summary>
    internal const double SecondsToNextQuestion = 30;

    public ServerMessageHandlerProxy(IFacade facade)
        : base(Name, facade)
    {
        data = false;
    }

    /// <summary>Whether the message was one that keeps the game from starting.</summary>
    public bool hasErrorReceived => (bool)data!;

    /// <summary>Ends when the player has closed the message, or at once for one that stays.</summary>
    public async Task HandleServerMessageAsync()
    {
        var configuration = await facade.GetConfigServerDataProxy().GetServerData();
        if (!configuration.hasUserMessage)
            return;
        var message = configuration.messageToClient!;
        var text = LocalizedMessageIfNeeded(message.message);
        data = message.type == ConfigServerDataProxy.TypeError;
        var panel = facade.GetCommonMessagePanelMediator();
        if (hasErrorReceived)
        {
            panel.ShowMessage(text, isCloseButtonActive: false, addToStack: true);
            return;
        }
        var closed = new TaskCompletionSource();
        panel.ShowMessage(text, isCloseButtonActive: true, onClosed: closed.SetResult, addToStack: true);
        await closed.Task;
    }

    /// <summary>Asks the server now and then whether the game may start after all, and takes the message away when it may.</summary>
    public async Task WaitUntilAllowed()
    {
        while (hasErrorReceived)
        {
            await facade.host.Loop.RealSeconds(SecondsToNextQuestion);
            try
            {
                await facade.GetConfigServerDataProxy().UpdateConfigData();
            }
            catch (WebRequestException)
            {
                // A server that is being mended gives no answer: the message holds.
                continue;
            }
            facade.GetCommonMessagePanelMediator().ForceHidePanel();
            data = false;
            await HandleServerMessageAsync();
        }
    }

    /// <summary>The built-in text of a key; the downloaded ones are not there yet.</summary>
    private string LocalizedMessageIfNeeded(string message)
    {
        if (!message.StartsWith('#'))
            return message;
        var texts = facade.GetResourcesLocalizationProxy();
        var text = texts.GetLocalizedStringOrEmpty(message);
        return text.Length > 0 ? text : texts.GetLocalizedStringOrEmpty(DefaultMessage);
    }
}
