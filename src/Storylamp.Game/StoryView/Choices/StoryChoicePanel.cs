using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>The choices under a line. They come one after another; the one that is taken goes last.</summary>
public sealed class StoryChoicePanel : StackPanel
{
    /// <summary>Sent with the <see cref="InkChoiceVO"/> that the player takes.</summary>
    public const string ChoiceSelected = SelectChoiceAndContinueCommand.ChoiceSelected;

    public const int MaxNumberOfChoices = 3;

    /// <summary>Between the choices, and between them and the line.</summary>
    public const double Gap = 18;

    private const double ClickableDelay = 0.1;

    /// <summary>A tap that reads on must not take, nor pay, what appears under the finger.</summary>
    private const double FirstClickableDelay = 0.35;

    /// <summary>How often they wait for a pause: who taps on and on has seen them by then.</summary>
    private const int MaxWaits = 4;

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private readonly object _clickable = new();
    private readonly List<ButtonController> _buttons = [];
    private int _waitsLeft;

    public StoryChoicePanel()
    {
        Spacing = Gap;
        VerticalAlignment = VerticalAlignment.Top;
        for (var i = 0; i < MaxNumberOfChoices; i++)
        {
            var button = new ButtonController();
            button.Choice.Click += (_, _) => OnChoiceClicked(button);
            _buttons.Add(button);
            Children.Add(button);
        }
    }

    public IEnumerable<ButtonController> ShownButtons => _buttons.Where(button => button.IsVisible && IsEffectivelyVisible);

    /// <summary>Whether one can be taken now.</summary>
    public bool IsAsking => IsVisible && IsHitTestVisible;

    public ButtonController? ButtonOf(int choiceIndex) => _buttons.Find(button => button.linkedChoice.choiceIndex == choiceIndex);

    private Tweener tweens => this.Tweens();

    /// <summary>Writes the choices, unseen yet.</summary>
    /// <returns>How high they are together.</returns>
    public double Prepare(IReadOnlyList<InkChoiceVO> choices, DiscountType? discount)
    {
        // What was answered before may still be going.
        tweens.Kill(this);
        IsVisible = false;
        var height = -Gap;
        foreach (var (index, button) in _buttons.Index())
        {
            button.IsVisible = index < choices.Count;
            if (!button.IsVisible)
                continue;
            button.SetChoice(choices[index], index, discount);
            button.Measure(new Size(Width, double.PositiveInfinity));
            height += Gap + button.DesiredSize.Height;
        }
        return height;
    }

    /// <summary>Lets those come that were prepared.</summary>
    /// <param name="onShown">Runs when the last one has come.</param>
    public void Show(Action? onShown)
    {
        IsVisible = true;
        IsHitTestVisible = false;
        SetClickable(true, FirstClickableDelay);
        _waitsLeft = MaxWaits;
        var show = tweens.Sequence();
        foreach (var (i, button) in _buttons.Where(button => button.IsVisible).Index())
        {
            tweens.Kill(button);
            var pose = Pose.Of(button);
            (button.Opacity, pose.Scale, pose.Y) = (0, 1, 28);
            show.Insert(i * _settings.buttonFadeInDelay, tweens.FadeTo(button, 1, _settings.buttonFadeDuration));
            show.Join(tweens.MoveYTo(button, 0, _settings.buttonFadeDuration).Ease(Ease.OutCubic));
        }
        show.OnComplete(() => onShown?.Invoke()).On(this);
    }

    /// <summary>Whoever still taps to read on has not seen the choices that come: they wait for a pause.</summary>
    public void WaitForPause()
    {
        if (_waitsLeft == 0)
            return;
        _waitsLeft--;
        SetClickable(true, FirstClickableDelay);
    }

    /// <summary>Lets all choices go, the selected one last.</summary>
    public void HideChoices(int selectedChoiceIndex)
    {
        SetClickable(false);
        IsHitTestVisible = false;
        tweens.Kill(this);
        var hide = tweens.Sequence();
        foreach (var button in _buttons.Where(button => button.IsVisible))
        {
            var delay = button.choiceIndex == selectedChoiceIndex ? _settings.buttonFadeOutDelay : 0;
            hide.Insert(delay, tweens.FadeTo(button, 0, _settings.buttonFadeDuration));
            hide.Join(tweens.ScaleTo(button, _settings.buttonFadeOutScale, _settings.buttonFadeDuration));
        }
        hide.OnComplete(() => IsVisible = false).On(this);
    }

    /// <summary>Takes or refuses taps, a moment from now.</summary>
    public void SetClickable(bool isClickable, double delay = ClickableDelay)
    {
        tweens.Kill(_clickable);
        if (!isClickable)
            _waitsLeft = 0;
        tweens.Call(delay, () => (IsHitTestVisible, _waitsLeft) = (isClickable, 0)).On(_clickable).Unscaled();
    }

    private void OnChoiceClicked(ButtonController button)
    {
        tweens.Kill(_clickable);
        IsHitTestVisible = false;
        GameView.GetFacade(this)?.SendNotification(ChoiceSelected, button.linkedChoice);
    }
}
