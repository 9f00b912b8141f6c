using System.Globalization;
using System.Text.RegularExpressions;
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
public sealed partial class SpokenAmount
{
    /// <summary>The kind of a countdown, also within a sentence: "13:59:59" is "13 hours, 59 minutes".</summary>
    private const string Time = "Time";

    /// <summary>What is counted. "3/5" is "3 of 5 keys", or "3 of 5" with an empty kind.</summary>
    public static readonly AttachedProperty<string?> OfProperty =
        AvaloniaProperty.RegisterAttached<SpokenAmount, TextBlock, string?>("Of");

    /// <summary>The key of what the amount is for, as "Collect: ${text}" on a button; none for a counter.</summary>
    public static readonly AttachedProperty<string?> FormatProperty =
        AvaloniaProperty.RegisterAttached<SpokenAmount, TextBlock, string?>("Format");

    static SpokenAmount() => OfProperty.Changed.AddClassHandler<TextBlock>((number, _) =>
    {
        Presence.Watch(number, () => Name(number), () => { });
        number.PropertyChanged += (_, change) =>
        {
            if (change.Property == TextBlock.TextProperty || change.Property == FormatProperty)
                Name(number);
        };
    });

    public static void SetOf(TextBlock number, string? value) => number.SetValue(OfProperty, value);

    public static string? GetOf(TextBlock number) => number.GetValue(OfProperty);

    public static void SetFormat(TextBlock number, string? value) => number.SetValue(FormatProperty, value);

    public static string? GetFormat(TextBlock number) => number.GetValue(FormatProperty);

    private static void Name(TextBlock number)
    {
        if (GetOf(number) is not { } kind || GameView.GetFacade(number) is not { } facade || !facade.HasProxy(LocalizationProxy.Name))
            return;
        var named = number.FindAncestorOfType<Button>() ?? number.GetVisualParent() as Control;
        var amount = kind == Time ? SayTime(number.Text, facade) : Say(kind, number.Text, facade);
        // Other words speak for themselves.
        if (amount != null)
            named?.SetSpokenName(GetFormat(number)?.ToLocalized(facade).Replace("${text}", amount) ?? amount);
        else if (named is not (null or Button))
            AutomationProperties.SetName(named, null);
    }

    private static string? Say(string kind, string? text, IFacade facade) => Numbers(text) switch
    {
        [var count] when kind.Length > 0 => kind.ToAmount(facade, count),
        [var part, var whole] => SpokenName.OfPart(part, kind.Length > 0 ? kind.ToAmount(facade, whole) : $"{whole}", facade),
        _ => null,
    };

    private static string? SayTime(string? text, IFacade facade)
    {
        text ??= "";
        var said = Clock().Replace(text, clock => SpokenName.OfTime(
            new TimeSpan(Number(clock, "hours"), Number(clock, "minutes"), Number(clock, "seconds")), facade));
        return said == text ? null : said;

        static int Number(Match clock, string group) =>
            int.TryParse(clock.Groups[group].ValueSpan, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    [GeneratedRegex("((?<hours>[0-9]+):)?(?<minutes>[0-9]+):(?<seconds>[0-9]{2})")]
    private static partial Regex Clock();

    /// <summary>The numbers between the strokes; none if there is anything else.</summary>
    private static int[] Numbers(string? text)
    {
        var parts = (text ?? "").Split('/');
        var numbers = parts.Select(part => int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : -1).ToArray();
        return numbers.Contains(-1) ? [] : numbers;
    }
}
