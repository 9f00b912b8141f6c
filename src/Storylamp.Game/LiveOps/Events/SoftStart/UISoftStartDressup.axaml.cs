/*
 * Lets the player put one of two shirts and one of two pairs of trousers on the mascot given to
 * StartDressup, which has to run before anything is picked. The mascot holds the outfit, and
 * Refresh sets the radio buttons and the confirm button from it. A pick goes to the mascot first
 * and then to the listeners; confirming fades the panel out before onDressupCompleted is raised.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the mascot can wear. It is dressed when there is something above and something below.</summary>
public sealed partial class UISoftStartDressup : UserControl
{
    private const double FadeTime = 0.5;

    private static readonly Point MiddleOfShirts = new(300, 566);
    private static readonly Point MiddleOfPants = new(300, 752);

    private UISoftStartMascot _mascot = null!;

    public UISoftStartDressup()
    {
        InitializeComponent();
        // Buttons and garments are paired by position, so Shirts and Pants both need an entry for
        // each button: Shirt1 gets "polo", Pants1 gets "jeans".
        for (var i = 0; i < ShirtButtons.Length; i++)
        {
            ShirtButtons[i].Show(UISoftStartMascot.Shirts[i], MiddleOfShirts, 0.56);
            PantsButtons[i].Show(UISoftStartMascot.Pants[i], MiddleOfPants, 0.76);
        }
        foreach (var button in ShirtButtons)
            button.IsCheckedChanged += (_, _) => PutOnShirt(button);
        foreach (var button in PantsButtons)
            button.IsCheckedChanged += (_, _) => PutOnPants(button);
        ConfirmButton.Click += (_, _) => FinishDressup();
        ConfirmPlace.WhenTapped(_ => ShowMissing());
    }

    public event Action? onDressupCompleted;

    public event Action<string>? onShirtSelected;

    public event Action<string>? onPantsSelected;

    /// <summary>The shirts, and then the trousers.</summary>
    public IEnumerable<Button> Choices => [.. ShirtButtons, .. PantsButtons];

    /// <summary>What was put on last, if the keyboard is still there.</summary>
    public Button? Selected => Choices.OfType<RadioButton>().FirstOrDefault(choice => choice is { IsFocused: true, IsChecked: true });

    private UISoftStartDressupButton[] ShirtButtons => [Shirt1, Shirt2];

    private UISoftStartDressupButton[] PantsButtons => [Pants1, Pants2];

    /// <param name="mascot">Who is dressed; what it wears already counts as picked.</param>
    public void StartDressup(UISoftStartMascot mascot)
    {
        _mascot = mascot;
        Refresh();
        IsVisible = IsHitTestVisible = true;
        Opacity = 0;
        this.Tweens().FadeTo(this, 1, FadeTime);
        this.AnnounceChoices(Choices);
    }

    private void PutOnShirt(UISoftStartDressupButton shirt)
    {
        // Refresh also changes IsChecked and so leads back here. A button that was unchecked, or
        // whose shirt is already worn, is dropped, so restoring an outfit raises no event.
        if (shirt.IsChecked != true || shirt.Id == _mascot.Shirt)
            return;
        _mascot.SetShirt(shirt.Id);
        TellSelected(shirt);
        onShirtSelected?.Invoke(shirt.Id);
    }

    private void PutOnPants(UISoftStartDressupButton pants)
    {
        if (pants.IsChecked != true || pants.Id == _mascot.Trousers)
            return;
        _mascot.SetPants(pants.Id);
        TellSelected(pants);
        onPantsSelected?.Invoke(pants.Id);
    }

    private void TellSelected(UISoftStartDressupButton button)
    {
        // Read before Refresh overwrites it, so that the confirm button is announced just when it
        // becomes enabled. Swapping polo for black_shirt with jeans already on announces the shirt
        // alone.
        var wasDressed = ConfirmButton.IsEnabled;
        Refresh();
        this.Announce(AutomationProperties.GetName(button) ?? "");
        if (!wasDressed && ConfirmButton.IsEnabled)
            ConfirmButton.AnnounceName();
    }

    /// <summary>Answers a tap on the button that still waits.</summary>
    private void ShowMissing()
    {
        // Collects the rows where nothing is picked: with a shirt on and no trousers, the two
        // trouser buttons wobble; with both on, none does.
        foreach (var button in (UISoftStartDressupButton[])[.. _mascot.Shirt == null ? ShirtButtons : [], .. _mascot.Trousers == null ? PantsButtons : []])
            button.Wobble(degrees: 6);
    }

    private void Refresh()
    {
        foreach (var button in ShirtButtons)
            button.IsChecked = button.Id == _mascot.Shirt;
        foreach (var button in PantsButtons)
            button.IsChecked = button.Id == _mascot.Trousers;
        ConfirmButton.IsEnabled = _mascot.IsDressed;
    }

    private void FinishDressup()
    {
        // Blocks a second confirmation during the fade. The event waits for the end of the tween,
        // so killing the tween keeps the evening at this step.
        IsHitTestVisible = ConfirmButton.IsEnabled = false;
        this.Tweens().FadeTo(this, 0, FadeTime).OnComplete(() =>
        {
            IsVisible = false;
            onDressupCompleted?.Invoke();
        });
    }
}
