using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// Gives a button, or a panel with buttons on it, a name for support, analytics and tests: <c>ui:ButtonId.Id="buy"</c>.
/// The full id begins with those of the identified controls around it, as in "store/shop/buy". It holds while the
/// control is shown.
/// </summary>
public sealed class ButtonId
{
    public static readonly AttachedProperty<string?> IdProperty =
        AvaloniaProperty.RegisterAttached<ButtonId, Control, string?>("Id");

    /// <summary>Marks a control of which there are many, such as a card in a list: the ids get numbers, "card_1", "card_2".</summary>
    public static readonly AttachedProperty<bool> IsTemplateProperty =
        AvaloniaProperty.RegisterAttached<ButtonId, Control, bool>("IsTemplate");

    /// <summary>Keeps the button's clicks out of analytics.</summary>
    public static readonly AttachedProperty<bool> IgnoreAnalyticsProperty =
        AvaloniaProperty.RegisterAttached<ButtonId, Control, bool>("IgnoreAnalytics");

    private static readonly AttachedProperty<ButtonId?> SelfProperty =
        AvaloniaProperty.RegisterAttached<ButtonId, Control, ButtonId?>("Self");

    private ButtonId? _parent;
    private IdentifiedButtons? _registry;

    static ButtonId() => IdProperty.Changed.AddClassHandler<Control>((control, _) =>
    {
        if (control.GetValue(SelfProperty) == null)
            control.SetValue(SelfProperty, new ButtonId(control));
    });

    private ButtonId(Control control)
    {
        this.control = control;
        Presence.Watch(control, OnShown, OnHidden);
        control.AddHandler(Button.ClickEvent, OnClick, handledEventsToo: true);
    }

    public Control control { get; }

    /// <summary>The control's own id, without a number.</summary>
    public string id => GetId(control) ?? "";

    public bool isTemplate => GetIsTemplate(control);

    public bool ignoreAnalytics => GetIgnoreAnalytics(control);

    /// <summary>The own part of the full id: the id, with a number if there are many.</summary>
    internal string Segment { get; set; } = "";

    public static void SetId(Control control, string? value) => control.SetValue(IdProperty, value);

    public static string? GetId(Control control) => control.GetValue(IdProperty);

    public static void SetIsTemplate(Control control, bool value) => control.SetValue(IsTemplateProperty, value);

    public static bool GetIsTemplate(Control control) => control.GetValue(IsTemplateProperty);

    public static void SetIgnoreAnalytics(Control control, bool value) => control.SetValue(IgnoreAnalyticsProperty, value);

    public static bool GetIgnoreAnalytics(Control control) => control.GetValue(IgnoreAnalyticsProperty);

    /// <summary>The full id, such as "store/shop/buy".</summary>
    public string GetButtonId() => _parent == null ? Segment : $"{_parent.GetButtonId()}/{Segment}";

    private void OnShown()
    {
        if (id.Length == 0)
        {
            Ovrix.LogWarning($"Button id is invalid '{id}'");
            return;
        }
        _parent = control.GetVisualAncestors().OfType<Control>()
            .Select(ancestor => ancestor.GetValue(SelfProperty))
            .FirstOrDefault(ancestor => !string.IsNullOrEmpty(ancestor?.id));
        Segment = id;
        _registry = GameView.GetFacade(control)?.host.Buttons;
        _registry?.Add(this);
    }

    private void OnHidden()
    {
        _registry?.Remove(this);
        _registry = null;
    }

    private void OnClick(object? sender, RoutedEventArgs e)
    {
        if (e.Source == control)
            _registry?.Click(this);
    }
}
