using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>What the player reads while the store is asked.</summary>
public static class PurchaseMessages
{
    private const string TitleKey = "#warning";

    /// <summary>The store has not answered; whatever was paid will come.</summary>
    public static void ShowRestoreMessage(this CommonMessagePanelMediator messages) =>
        messages.ShowMessageWithTitleFromKey("#restore_purchases_message", true, TitleKey);

    /// <summary>The player has asked for what is missing, of which there may be nothing.</summary>
    public static void ShowRestoringMessage(this CommonMessagePanelMediator messages) =>
        messages.ShowMessageWithTitleFromKey("#restore_purchases_asked", true, "#subscription_restore");

    /// <summary>Nothing was bought, since the server could not be reached.</summary>
    public static void ShowNotBoughtMessage(this CommonMessagePanelMediator messages) =>
        messages.ShowMessageWithTitleFromKey("#message_store_connection_error", true, TitleKey, isAnswer: true);

    public static void ShowSubscriptionsUnavailable(this CommonMessagePanelMediator messages) =>
        messages.ShowMessageWithTitleFromKey("#payment_unavailable_subtitle", true, "#payment_unavailable", isAnswer: true);

    /// <summary>Stands there until the store has answered.</summary>
    public static void ShowWaitMessage(this CommonMessagePanelMediator messages, Action onClosed)
    {
        messages.ShowMessageWithTitleFromKey("#purchase_anystore", false, "#purchase_loading", onClosed);
        messages.panel.warningContent.IsVisible = false;
        messages.panel.waitingContent.IsVisible = true;
    }

    /// <summary>Whatever has taken its place stays.</summary>
    public static void CloseWaitMessage(this CommonMessagePanelMediator messages)
    {
        if (messages.panel.waitingContent.IsVisible)
            messages.CloseIfActive(null, withAnimation: true);
    }
}
