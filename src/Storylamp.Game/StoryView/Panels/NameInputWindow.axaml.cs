using Avalonia.Input;
using Avalonia.Interactivity;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A question and a field for a name.</summary>
[WindowTemplate("UINameInput")]
public sealed partial class NameInputWindow : UIWindow
{
    private const double FadeDuration = 0.3;

    public NameInputWindow()
    {
        InitializeComponent();
        InputField.KeyDown += (_, e) =>
        {
            // No name begins with a space: there it reads on, as everywhere else.
            if (e.Key != Key.Enter && (e.Key != Key.Space || InputField.Text is { Length: > 0 }))
                return;
            e.Handled = true;
            if (string.IsNullOrEmpty(InputField.Text))
                DoneButton.Focus(NavigationMethod.Tab);   // A second one there takes the name that stands in the field.
            NameEntered?.Invoke();
        };
        // Who reads on with the space bar, or answers with a digit, would begin the name with it.
        InputField.AddHandler(
            TextInputEvent,
            (_, e) => e.Handled |= string.IsNullOrEmpty(InputField.Text) && e.Text?.All(letter => char.IsWhiteSpace(letter) || char.IsDigit(letter)) != false,
            RoutingStrategies.Tunnel);
        DoneButton.Click += (_, _) => Confirmed?.Invoke();
    }

    /// <summary>The player has ended the text in the field, whatever it is.</summary>
    public event Action? NameEntered;

    /// <summary>The player is content with what is there.</summary>
    public event Action? Confirmed;

    public override bool isForGood => true;

    public override IMediator GetMediator(IFacade facade) => new NameInputMediator(this, facade);

    /// <summary>Escape only leaves the field first, if something was typed there: it would leave the story.</summary>
    public override void GoBack()
    {
        if (!LeaveHalfName())
            base.GoBack();
    }

    /// <summary>Whether a name was being typed, which now stands there to be confirmed.</summary>
    public bool LeaveHalfName()
    {
        var isTyping = InputField is { IsFocused: true, Text.Length: > 0 };
        if (isTyping)
            DoneButton.Focus(NavigationMethod.Tab);
        return isTyping;
    }

    public void FadeIn(Action onComplete)
    {
        var tweens = this.Tweens();
        tweens.Kill(DialoguePanel);
        (IsVisible, IsHitTestVisible, DialoguePanel.Opacity) = (true, true, 0);
        Pose.Of(DialoguePanel).Scale = AnimationSettings.Story.portraitStartScale;
        tweens.FadeTo(DialoguePanel, 1, FadeDuration);
        tweens.ScaleTo(DialoguePanel, 1, FadeDuration).Ease(Ease.OutBack).OnComplete(() =>
        {
            InputField.Focus();
            onComplete();
        });
    }

    public void FadeOut(Action? onComplete)
    {
        var tweens = this.Tweens();
        tweens.Kill(DialoguePanel);
        tweens.FadeTo(DialoguePanel, 0, FadeDuration);
        tweens.ScaleTo(DialoguePanel, AnimationSettings.Story.portraitStartScale, FadeDuration).Ease(Ease.InBack).OnComplete(() =>
        {
            IsVisible = false;
            onComplete?.Invoke();
        });
    }
}
