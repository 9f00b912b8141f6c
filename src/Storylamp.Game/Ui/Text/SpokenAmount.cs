using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>
/// Lets a button be called by the number that stands on it, for who hears the screen: with <c>ui:SpokenAmount.Of="Diamonds"</c>
/// on the number, "12" is "12 diamonds". Elsewhere, the panel right around the number is called so.
/// </summary>
public sealed class SpokenAmount
{
    public static readonly AttachedProperty<string?> OfProperty =
        AvaloniaProperty.RegisterAttached<SpokenAmount, TextBlock, string?>("Of");

    /// <summary>The key of what the button does with the amount, as "Collect: ${text}"; none for a counter.</summary>
    public static readonly AttachedProperty<string?> FormatProperty =
        AvaloniaProperty.RegisterAttached<SpokenAmount, TextBlock, string?>("Format");

    static SpokenAmount() => OfProperty.Changed.AddClassHandler<TextBlock>((number, _) =>
    {
        Presence.Watch(number, () => Name(number), () => { });
        number.PropertyChanged += (_, change) =>
        {
            if (change.Property == TextBlock.TextProperty)
                Name(number);
        };
    });

    public static void SetOf(TextBlock number, string? value) => number.SetValue(OfProperty, value);

    public static string? GetOf(TextBlock number) => number.GetValue(OfProperty);

    public static void SetFormat(TextBlock number, string? value) => number.SetValue(FormatProperty, value);

    public static string? GetFormat(TextBlock number) => number.GetValue(FormatProperty);

    private static void Name(TextBlock number)
    {
        if (GetOf(number) is not { } kind || GameView.GetFacade(number) is not { } facade || !facade.HasProxy(LocalizationProxy.Name)
            || !int.TryParse(number.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var count))
            return;
        var amount = kind.ToAmount(facade, count);
        var named = number.FindAncestorOfType<Button>() ?? number.GetVisualParent() as Control;
        if (named != null)
            AutomationProperties.SetName(named, GetFormat(number)?.ToLocalized(facade).Replace("${text}", amount) ?? amount);
    }
}
