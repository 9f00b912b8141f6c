using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Ui;

/// <summary>
/// Knows which buttons cost the player something: those on which one of the store's prices can be read, and those that are,
/// or hold, what is marked with <c>ui:Price.IsOne="True"</c>, such as a number of diamonds. So does a "yes" to the loss
/// of something else, marked with <c>ui:Price.IsLoss="True"</c>. No key presses one of them unless the player has moved the ring
/// there.
/// </summary>
public static class Price
{
    public static readonly AttachedProperty<bool> IsOneProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsOne", typeof(Price));

    public static readonly AttachedProperty<bool> IsLossProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsLoss", typeof(Price));

    public static void SetIsOne(Control control, bool value) => control.SetValue(IsOneProperty, value);

    public static bool GetIsOne(Control control) => control.GetValue(IsOneProperty);

    public static void SetIsLoss(Control control, bool value) => control.SetValue(IsLossProperty, value);

    public static bool GetIsLoss(Control control) => control.GetValue(IsLossProperty);

    /// <summary>What the player reads on a button that costs something; null if it is free.</summary>
    public static string? Of(Control? control)
    {
        if (control is not Button button)
            return null;
        var seen = button.GetSelfAndVisualDescendants().OfType<Control>().Where(part => part.IsEffectivelyVisible).ToList();
        var text = string.Join(' ', seen.OfType<TextBlock>().Select(label => label.Inlines?.Text ?? label.Text));
        return GetIsLoss(button) || seen.Exists(GetIsOne) || HasStorePrice(text, GameView.GetFacade(button)) ? text : null;
    }

    private static bool HasStorePrice(string text, IFacade? facade) => facade?.FindBankItemsProxy()?.products
        .Any(product => !string.IsNullOrEmpty(product.Price) && text.Contains(product.Price, StringComparison.Ordinal)) == true;
}
