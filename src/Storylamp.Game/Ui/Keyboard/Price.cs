using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Ui;

/// <summary>
/// Knows which buttons cost the player something: those on which one of the store's prices can be read, and those that are,
/// or hold, what is marked with <c>ui:Price.IsOne="True"</c>, such as a number of diamonds, or with
/// <c>ui:Price.IsMoney="True"</c>, where the store's price stands beside the button. So does a "yes" to the loss of something
/// else, marked with <c>ui:Price.IsLoss="True"</c>. No key presses one of them unless the player has moved the ring there.
/// </summary>
public static class Price
{
    public static readonly AttachedProperty<bool> IsOneProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsOne", typeof(Price));

    public static readonly AttachedProperty<bool> IsMoneyProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsMoney", typeof(Price));

    public static readonly AttachedProperty<bool> IsLossProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsLoss", typeof(Price));

    public static void SetIsOne(Control control, bool value) => control.SetValue(IsOneProperty, value);

    public static bool GetIsOne(Control control) => control.GetValue(IsOneProperty);

    public static void SetIsMoney(Control control, bool value) => control.SetValue(IsMoneyProperty, value);

    public static bool GetIsMoney(Control control) => control.GetValue(IsMoneyProperty);

    public static void SetIsLoss(Control control, bool value) => control.SetValue(IsLossProperty, value);

    public static bool GetIsLoss(Control control) => control.GetValue(IsLossProperty);

    /// <summary>What the player reads on a button that costs something; null if it is free.</summary>
    public static string? Of(Control? control) =>
        control is Button button && (GetIsLoss(button) || PartsOf(button).Any(GetIsOne) || IsRealMoney(button)) ? ReadOn(button) : null;

    /// <summary>Whether the store is paid for it, and not the game.</summary>
    public static bool IsRealMoney(Button button) => GetIsMoney(button) || HasStorePrice(ReadOn(button), GameView.GetFacade(button));

    private static string ReadOn(Button button) =>
        string.Join(' ', PartsOf(button).OfType<TextBlock>().Select(label => label.Inlines?.Text ?? label.Text));

    private static IEnumerable<Control> PartsOf(Button button) =>
        button.GetSelfAndVisualDescendants().OfType<Control>().Where(part => part.IsEffectivelyVisible);

    private static bool HasStorePrice(string text, IFacade? facade) => facade?.FindBankItemsProxy()?.products
        .Any(product => !string.IsNullOrEmpty(product.Price) && text.Contains(product.Price, StringComparison.Ordinal)) == true;
}
