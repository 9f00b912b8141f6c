using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The page of the settings on which players enter the code that support gave them.</summary>
public sealed partial class SupportCodeWindow : UserControl
{
    private bool _isWaiting;

    public SupportCodeWindow()
    {
        InitializeComponent();
        // As if it were tapped: after a message, the focus comes back only to what the player chose.
        Presence.Watch(UiPanel, () => CodeField.Focus(NavigationMethod.Pointer), () => { });
        ConfirmButton.Click += (_, _) => Confirm();
        CodeField.KeyDown += (_, e) =>
        {
            if (e.Key != Key.Enter)
                return;
            e.Handled = true;
            Confirm();
        };
    }

    public CommonClosableWindow uiPanel => UiPanel;

    public void OnWindowClosed() => CodeField.Clear();

    private void Confirm()
    {
        if (!_isWaiting && CodeField.Text?.Trim() is { Length: > 0 } code && GameView.GetFacade(this) is { } facade)
            facade.host.Loop.Start(() => Use(code, facade));
    }

    private async Task Use(string code, IFacade facade)
    {
        _isWaiting = true;
        var messages = facade.GetCommonMessagePanelMediator();
        messages.ShowMessageFromKey("#notification_wait", isCloseButtonActive: false, addToStack: true);
        var (isUsed, message) = await facade.GetNetworkClientWrapper().Patience.LimitWhile(() => facade.GetPromoCodesProxy().Use(code));
        _isWaiting = false;
        messages.ShowMessageFromKey(message, isCloseButtonActive: true, addToStack: true);
        if (isUsed)
            CodeField.Clear();
    }
}
