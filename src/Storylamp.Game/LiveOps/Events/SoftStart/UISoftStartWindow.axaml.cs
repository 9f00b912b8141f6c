using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The first evening: Glim in his room, what he says and what he asks.</summary>
[WindowTemplate("UISoftStartWindow")]
public sealed partial class UISoftStartWindow : UIWindow
{
    private const double StartAndEndFadeTime = 1.5;
    private const double AnswersFadeTime = 0.5;

    public UISoftStartWindow()
    {
        InitializeComponent();
        DialogueClickArea.WhenTapped(_ => OnDialogueClick());
        TapHint.EachFrame(MoveTapHint);
        Reward.onCollected += () => onStepCompleted?.Invoke(null);
    }

    /// <summary>The player has done what the step asks for; told with the answer, if there was a question.</summary>
    public event Action<string?>? onStepCompleted;

    private Tweener tweens => this.Tweens();

    public override Button? selectedButton => Dressup.Selected;

    public override IMediator GetMediator(IFacade facade) => new UISoftStartWindowMediator(this, facade);

    public override bool Confirm() => Card.TryUncover() || OnDialogueClick();

    public override Button? FindChoice(int index)
    {
        var choices = Answers.IsVisible ? Answers.Children.Cast<Button>() : Dressup.IsVisible ? Dressup.Choices : Genres.Choices;
        return choices.ElementAtOrDefault(index);
    }

    public void FadeIn()
    {
        IsVisible = Fade.IsVisible = Scene.IsVisible = IsHitTestVisible = true;
        Fade.Opacity = 1;
        Fade.IsHitTestVisible = false;
        tweens.FadeTo(Fade, 0, StartAndEndFadeTime).OnComplete(() => Fade.IsVisible = false);
    }

    public void FadeOut(Action onComplete)
    {
        DialogueClickArea.IsVisible = false;
        tweens.Kill(Fade);
        Fade.IsVisible = Fade.IsHitTestVisible = true;
        tweens.FadeTo(Fade, 1, StartAndEndFadeTime).OnComplete(onComplete);
    }

    /// <summary>Lets the dark that is left of the evening give way to what lies behind the window.</summary>
    public void Reveal(Action onComplete)
    {
        Scene.IsVisible = IsHitTestVisible = false;
        this.PutOnTop();
        tweens.FadeTo(Fade, 0, StartAndEndFadeTime).OnComplete(onComplete);
    }

    /// <summary>Ends every change that would go on to a next step.</summary>
    public void StopMoving()
    {
        foreach (var part in (Control[])[Fade, Speech, Dressup, Genres])
            tweens.Kill(part);
        Reward.Stop();
    }

    public void WearOutfit(string? shirt, string? pants)
    {
        Mascot.SetShirt(shirt);
        Mascot.SetPants(pants);
    }

    public void StartDressup()
    {
        HideMessage();
        Dressup.StartDressup(Mascot);
    }

    public void Wave() => Mascot.Wave();

    public void ShowMessage(string text) => Say(text, () => DialogueClickArea.IsVisible = true);

    public void HideMessage()
    {
        DialogueClickArea.IsVisible = false;
        if (Speech.Opacity > 0)
            Speech.Fold();
    }

    /// <param name="question">What is said if nothing can be read, as after a start in the middle of the evening.</param>
    /// <param name="answers">The keys of the answers.</param>
    public void ShowChoices(string? question, IReadOnlyList<string> answers)
    {
        DialogueClickArea.IsVisible = false;
        if (Speech.Opacity == 0 && question != null)
            Say(question, () => { });
        Answers.Children.Clear();
        Answers.Children.AddRange(answers.Index().Select(answer => MakeAnswer(answer.Item, answer.Index + 1)));
        Answers.IsVisible = true;
        this.AnnounceChoices(Answers.Children);
        Answers.IsHitTestVisible = false;
        Answers.Opacity = 0;
        tweens.FadeTo(Answers, 1, AnswersFadeTime).OnComplete(() => Answers.IsHitTestVisible = true);
    }

    /// <summary>Goes on from a message that can be read in full.</summary>
    /// <returns>Whether there is one.</returns>
    public bool OnDialogueClick()
    {
        if (!DialogueClickArea.IsVisible)
            return false;
        DialogueClickArea.IsVisible = false;
        onStepCompleted?.Invoke(null);
        return true;
    }

    private void Say(string text, Action onWritten)
    {
        DialogueClickArea.IsVisible = false;
        Speech.SetName("#sflaunch_mascot".ToLocalized(GameView.GetFacade(this)!));
        Speech.SetMessage(text);
        Speech.Unfold(onWritten);
    }

    private Button MakeAnswer(string key, int number)
    {
        var button = new Button { Classes = { "primary" }, Tag = key };
        ButtonId.SetId(button, $"answer{number}");
        Localized.SetKey(button, key);
        button.Click += (_, _) => TakeAnswer(button);
        return button;
    }

    private void TakeAnswer(Button answer)
    {
        if (!Answers.IsHitTestVisible)
            return;
        Answers.IsHitTestVisible = false;
        tweens.FadeTo(Answers, 0, AnswersFadeTime).OnComplete(() => Answers.IsVisible = false);
        onStepCompleted?.Invoke((string)answer.Tag!);
    }

    private void MoveTapHint(FrameLoop loop) => Pose.Of(TapHint).Y = 12 * Math.Sin(loop.Time * 4);
}
