/*
 * Fills controls with texts looked up by key, through attached properties set on them. A change of
 * key, name, values or mirroring leads to Follow, which hangs a Presence on the control the first
 * time, and later looks the text up at once if the control is shown. Localize works from the
 * properties as they stand: direction, spoken name, then the text, which is filled, changed in
 * case and handed to Show. Refresh runs the same step for a whole view, since the keys stay on the
 * controls.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>
/// Lets a view speak the player's language: <c>ui:Localized.Key="#button_ok"</c> on a label, a button or a text field (its
/// placeholder). The text is looked up each time the control is shown.
/// </summary>
public sealed class Localized
{
    public static readonly AttachedProperty<string?> KeyProperty =
        AvaloniaProperty.RegisterAttached<Localized, Control, string?>("Key");

    /// <summary>The key of what a control is called, for who hears the screen instead of seeing it. Icons need one.</summary>
    public static readonly AttachedProperty<string?> NameProperty =
        AvaloniaProperty.RegisterAttached<Localized, Control, string?>("Name");

    /// <summary>
    /// Setting this alone starts no lookup; it is read the next time the text is looked up.
    /// </summary>
    public static readonly AttachedProperty<TextTransform> TransformProperty =
        AvaloniaProperty.RegisterAttached<Localized, Control, TextTransform>("Transform");

    /// <summary>What to fill into the text. With values, a text that is missing empties the label.</summary>
    public static readonly AttachedProperty<IReadOnlyList<FormatKeyConfig>?> ValuesProperty =
        AvaloniaProperty.RegisterAttached<Localized, Control, IReadOnlyList<FormatKeyConfig>?>("Values");

    /// <summary>Turns the layout of a panel around for languages that are read from the right, as for a row with an icon.</summary>
    public static readonly AttachedProperty<bool> MirrorsProperty =
        AvaloniaProperty.RegisterAttached<Localized, Control, bool>("Mirrors");

    /// <summary>
    /// Set at the first change of a followed property and then kept, so that a control is watched
    /// only once. It also marks the controls that Refresh has to visit.
    /// </summary>
    private static readonly AttachedProperty<Presence?> WatchProperty =
        AvaloniaProperty.RegisterAttached<Localized, Control, Presence?>("Watch");

    static Localized()
    {
        KeyProperty.Changed.AddClassHandler<Control>((control, _) => Follow(control));
        NameProperty.Changed.AddClassHandler<Control>((control, _) => Follow(control));
        ValuesProperty.Changed.AddClassHandler<Control>((control, _) => Follow(control));
        MirrorsProperty.Changed.AddClassHandler<Control>((control, _) => Follow(control));
    }

    public static void SetKey(Control control, string? value) => control.SetValue(KeyProperty, value);

    public static string? GetKey(Control control) => control.GetValue(KeyProperty);

    public static void SetName(Control control, string? value) => control.SetValue(NameProperty, value);

    public static string? GetName(Control control) => control.GetValue(NameProperty);

    public static void SetTransform(Control control, TextTransform value) => control.SetValue(TransformProperty, value);

    public static TextTransform GetTransform(Control control) => control.GetValue(TransformProperty);

    public static void SetValues(Control control, IReadOnlyList<FormatKeyConfig>? value) => control.SetValue(ValuesProperty, value);

    public static IReadOnlyList<FormatKeyConfig>? GetValues(Control control) => control.GetValue(ValuesProperty);

    public static void SetMirrors(Control control, bool value) => control.SetValue(MirrorsProperty, value);

    public static bool GetMirrors(Control control) => control.GetValue(MirrorsProperty);

    /// <summary>Looks up the texts of a view and of all that stands in it once more.</summary>
    public static void Refresh(Control view)
    {
        foreach (var control in view.GetSelfAndVisualDescendants().OfType<Control>())
        {
            if (control.GetValue(WatchProperty) != null)
                Localize(control);
        }
    }

    private static void Follow(Control control)
    {
        // A control that is not shown is left alone here: its Presence calls Localize when it is
        // shown, with whatever the properties hold by then.
        if (control.GetValue(WatchProperty) is not { } watch)
            control.SetValue(WatchProperty, Presence.Watch(control, () => Localize(control), () => { }));
        else if (watch.IsShown)
            Localize(control);
    }

    private static void Localize(Control control)
    {
        // Without a facade or its localization proxy nothing is touched, and the control keeps
        // what it has until the next lookup.
        if (GameView.GetFacade(control) is not { } facade || !facade.HasProxy(LocalizationProxy.Name))
            return;
        // Comes before the text because SetText gives a label the direction of its own letters,
        // which then wins over this one.
        if (GetMirrors(control))
        {
            control.FlowDirection = facade.GetLocalizationProxy().IsCurrentLanguageRtl()
                ? FlowDirection.RightToLeft
                : FlowDirection.LeftToRight;
        }
        // No key leaves the present name alone. SetSpokenName needs this: it clears the key and
        // then sets a made-up name, which later lookups must not overwrite.
        if (GetName(control) is { } name)
            AutomationProperties.SetName(control, name.ToLocalized(facade));
        // Stands after direction and name, so that a panel can only be mirrored, or an icon only
        // named, without having a text.
        if (GetKey(control) is not { Length: > 0 } key)
            return;
        var text = key.ToLocalized(facade);
        // Values go in one after another, so a later key is also replaced within a value filled in
        // before. Without values, an empty text ends the lookup and the control keeps what it
        // shows.
        if (GetValues(control) is { } values)
            text = values.Aggregate(text, (filled, pair) => filled.Replace(pair.key, pair.value)).Trim();
        else if (text.Length == 0)
            return;
        // The case is changed last, so it applies to the filled-in values as well.
        Show(control, Transform(text, GetTransform(control), facade));
    }

    private static void Show(Control control, string text)
    {
        switch (control)
        {
            case TextBlock label:
                label.SetText(text);
                break;
            case TextBox field:
                field.PlaceholderText = text;
                // One Hebrew or Arabic letter is enough to turn a placeholder, while SetText lets
                // the game's language decide for mixed texts.
                field.FlowDirection = RTLTextExtension.IsRtl(text) ? FlowDirection.RightToLeft : FlowDirection.LeftToRight;
                break;
            case ContentControl button:
                // A caption that is already a TextBlock is reused and keeps its styling; any other
                // content, such as an icon, is replaced by a new one.
                if (button.Content is not TextBlock caption)
                    button.Content = caption = new TextBlock();
                caption.SetText(text);
                break;
        }
    }

    /// <summary>
    /// FirstCapital also lowers the rest: "NEW hat" becomes "New hat". An empty text has no first
    /// letter to cut off and falls to the last arm unchanged.
    /// </summary>
    private static string Transform(string text, TextTransform transform, IFacade facade) => transform switch
    {
        TextTransform.ToUpper => text.ToUpperUsingCurrentCulture(facade),
        TextTransform.ToLower => text.ToLowerUsingCurrentCulture(facade),
        TextTransform.FirstCapital when text.Length > 0 =>
            text[..1].ToUpperUsingCurrentCulture(facade) + text[1..].ToLowerUsingCurrentCulture(facade),
        _ => text,
    };
}
