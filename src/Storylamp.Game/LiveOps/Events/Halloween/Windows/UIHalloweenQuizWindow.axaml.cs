using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenQuizWindow")]
public sealed partial class UIHalloweenQuizWindow : UIWindow
{
    private const double FadeTime = 0.15;
    private const double ResultTime = 1;

    private Sequence? _animation;

    public UIHalloweenQuizWindow()
    {
        InitializeComponent();
        answers = [.. Answers.Children.Cast<HalloweenQuizAnswer>()];
    }

    public IReadOnlyList<HalloweenQuizAnswer> answers { get; }

    /// <summary>What can be answered when the questions are over.</summary>
    public HalloweenQuizAnswer stopScreenBuyAnswer => answers[0];

    public HalloweenQuizAnswer stopScreenCancelAnswer => answers[1];

    private IEnumerable<Control> Animated => [Pumpkin, QuestionTitle, Question, .. answers];

    public override IMediator GetMediator(IFacade facade) => new UIHalloweenQuizWindowMediator(this, facade);

    public override Button? FindChoice(int index) => answers.ElementAtOrDefault(index);

    /// <summary>Begins a page: all that was faded is there again, and no answer yet.</summary>
    public void Reset(HalloweenPumpkin.State mood)
    {
        _animation?.Kill();
        foreach (var control in Animated)
            control.Opacity = 1;
        ClearPage(mood);
    }

    public void Say(string title, string text)
    {
        QuestionTitle.SetText(title);
        Question.SetText(text);
        this.Announce($"{title}\n{text}");
    }

    public void TellAnswers() => this.AnnounceChoices(answers.Where(answer => answer.IsVisible));

    /// <summary>Shows what the pumpkin thinks of an answer, and then what comes after it.</summary>
    /// <param name="answer">The one that was taken.</param>
    /// <param name="isRight">Whether it was.</param>
    /// <param name="verdict">What stands on the answer then.</param>
    /// <param name="showNext">Fills the next page; nothing if this was the last.</param>
    /// <param name="onEnd">Called when all is over.</param>
    public void Judge(HalloweenQuizAnswer answer, bool isRight, string verdict, Action? showNext, Action onEnd)
    {
        _animation?.Kill();
        _animation = this.Tweens().Sequence();
        Fade([Pumpkin, answer], 0);
        _animation.AppendCallback(() =>
        {
            Pumpkin.SetState(isRight ? HalloweenPumpkin.State.Happy : HalloweenPumpkin.State.Sad);
            answer.Show(isRight ? HalloweenQuizAnswer.State.Right : HalloweenQuizAnswer.State.Wrong, verdict);
            this.Announce(verdict);
        });
        Fade([Pumpkin, answer], 1);
        _animation.AppendInterval(ResultTime);
        Fade(Animated, 0);
        if (showNext != null)
        {
            _animation.AppendCallback(() =>
            {
                ClearPage(HalloweenPumpkin.State.Neutral);
                showNext();
            });
            Fade(Animated, 1);
        }
        _animation.OnComplete(onEnd);
    }

    public void StopAnimation() => _animation?.Kill();

    private void ClearPage(HalloweenPumpkin.State mood)
    {
        Pumpkin.SetState(mood);
        foreach (var answer in answers)
            answer.IsVisible = false;
    }

    private void Fade(IEnumerable<Control> controls, double opacity)
    {
        var start = _animation!.Duration;
        foreach (var control in controls)
            _animation.Insert(start, this.Tweens().FadeTo(control, opacity, FadeTime));
    }
}
