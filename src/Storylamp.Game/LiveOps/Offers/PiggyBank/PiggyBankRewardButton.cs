using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Marks what may put diamonds into the piggy bank: they fly from where it was pressed.
/// <c>offers:PiggyBankRewardButton.IsOne="True"</c>
/// </summary>
public sealed class PiggyBankRewardButton
{
    /// <summary>Sent with the point on the stage.</summary>
    public const string Pressed = "OnPiggyBankRewardButtonPressed";

    public static readonly AttachedProperty<bool> IsOneProperty =
        AvaloniaProperty.RegisterAttached<PiggyBankRewardButton, Control, bool>("IsOne");

    static PiggyBankRewardButton() => IsOneProperty.Changed.AddClassHandler<Control>((control, _) =>
        control.AddHandler(InputElement.PointerPressedEvent, OnPressed, RoutingStrategies.Tunnel));

    public static void SetIsOne(Control control, bool value) => control.SetValue(IsOneProperty, value);

    public static bool GetIsOne(Control control) => control.GetValue(IsOneProperty);

    private static void OnPressed(object? sender, PointerPressedEventArgs press)
    {
        if (GameView.GetFacade((Control)sender!) is { } facade)
            facade.SendNotification(Pressed, press.GetPosition(facade.host.Canvas));
    }
}
