/*
 * Leads the player through the quiz window. Show prepares the quiz and puts up the first open
 * question; each click goes to Take, which reports the answer to the proxy and has the window play
 * the verdict, followed by the next question or the coupon offer. The offer hides this window's
 * content but leaves it in the stack, so that cancelling the offer can bring it back with the stop
 * screen. _stopScreen and _uiIsBlocked decide what a click does, and Show and Close reset the
 * block.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Asks the questions, and at the end once more whether the player wants the coupon.</summary>
public sealed class UIHalloweenQuizWindowMediator : UIWindowMediator
{
    public const string Name = "UIHalloweenQuizWindowMediator";

    private readonly EventMusic _music;
    /// <summary>
    /// Whether the answers on the page are buy and cancel instead of answers to a question.
    /// </summary>
    private bool _stopScreen;
    /// <summary>
    /// Set from the taking of an answer until its animation ends, so a second click cannot answer
    /// again or close the window.
    /// </summary>
    private bool _uiIsBlocked;

    public UIHalloweenQuizWindowMediator(UIHalloweenQuizWindow window, IFacade facade)
        : base(Name, facade)
    {
        Window = window;
        _music = new EventMusic("quiz/hlw1/music", "pumpkin_waltz", facade);
        window.CloseButton.Click += (_, _) =>
        {
            if (CanCloseNow())
                Close();
        };
        foreach (var answer in window.answers)
            answer.Click += (_, _) => OnAnswerClick(answer);
        On(HalloweenProxy.ShowQuizWindowNotification, Show);
        // Hides only the content. The window must stay in the stack, where ShowStopScreen looks
        // for it.
        On(HalloweenProxy.ShowHalloweenEndWindowNotification, () => window.Root.IsVisible = false);
        On(HalloweenProxy.CancelledCouponOfferNotification, ShowStopScreen);
        // Other changes leave the window open, since the stop screen is needed while the coupon is
        // unbought.
        On(HalloweenProxy.HalloweenStateChangedNotification, () =>
        {
            if (Proxy.GetState() == HalloweenVO.State.IsNotActive)
                CloseIfOpen();
        });
        On(CouponStorageProxy.CouponStorageCouponAdded, notification =>
        {
            if (notification.body is HalloweenCoupon)
                CloseIfOpen();
        });
        On(UnloadLobbyCommand.UnloadLobby, CloseIfOpen);
    }

    public UIHalloweenQuizWindow Window { get; }

    private HalloweenProxy Proxy => facade.GetHalloweenProxy();

    /// <summary>
    /// Not checked for null, so it may be read only after Show has had the proxy prepare the quiz.
    /// </summary>
    private QuizVO Quiz => Proxy.quiz!;

    private CurrentClosableWindowStackProxy Stack => facade.GetCurrentClosableWindowStackProxy();

    /// <summary>
    /// Does not ask CanCloseNow, so the end of the event can close the window in the middle of a
    /// verdict. The block is lifted here because the stopped animation can no longer be relied on
    /// to do it.
    /// </summary>
    public override void Close(Action? onComplete = null)
    {
        _music.Stop();
        Window.StopAnimation();
        _uiIsBlocked = false;
        Stack.RemoveWindowFromStack(this);
        Window.IsVisible = false;
        SendNotification(OnFullScreenUIWindowHidden, this);
        onComplete?.Invoke();
    }

    public override void SetWindowActive(bool active) => Window.IsVisible = active;

    /// <summary>An answer is judged to its end, since the coupon may come after it.</summary>
    public override bool CanCloseNow() => !_uiIsBlocked;

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove()
    {
        _music.Stop();
        Window.Destroy();
    }

    private void Show()
    {
        Proxy.PrepareQuiz();
        // A chapter may have been opened while the window before this one went.
        if (!Proxy.HasQuestion() || facade.HasProxy(CurrentChapterManifestProxy.Name))
            return;
        _music.Play();
        Window.NpcName.Text = Quiz.NpcName;
        Stack.AddWindowToStack(this);
        Window.IsVisible = true;
        Window.PutOnTop();
        SendNotification(OnFullScreenUIWindowShown, this);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
        // The same window is shown again after a close, so flags, faded controls and hidden
        // content from the last time must be undone before the first question.
        _stopScreen = _uiIsBlocked = false;
        Window.Reset(HalloweenPumpkin.State.Neutral);
        Window.Root.IsVisible = true;
        ShowQuestion();
    }

    private void ShowQuestion()
    {
        var question = Proxy.GetCurrentQuestion()!;
        // The index counts from 0, so index 2 of 5 questions reads "3/5".
        Window.Say($"{Quiz.questionTitle}: {Proxy.quizQuestionIndex + 1}/{Quiz.questions.Count}", question.text);
        if (question.answers.Count > Window.answers.Count)
            Ovrix.LogError($"{question.answers.Count} answers in question, but {Window.answers.Count} in window", HalloweenProxy.LogChannel);
        // Zip stops at the shorter list: answers beyond the window's buttons are not shown, and
        // spare buttons stay hidden as the cleared page left them.
        foreach (var (view, answer) in Window.answers.Zip(question.answers))
            view.Show(HalloweenQuizAnswer.State.Default, answer.text);
        Window.TellAnswers();
    }

    private void OnAnswerClick(HalloweenQuizAnswer answer)
    {
        if (_uiIsBlocked)
            return;
        // The stop screen shows just two answers, so one that is not buy means cancel.
        if (!_stopScreen)
            Take(answer);
        else if (answer == Window.stopScreenBuyAnswer)
            SendNotification(HalloweenProxy.ShowHalloweenEndWindowNotification);
        else
            Close();
    }

    private void Take(HalloweenQuizAnswer answer)
    {
        // A button's position is that of its answer, as ShowQuestion filled them in order. A
        // button without an answer is ignored.
        if (Proxy.GetCurrentQuestion()?.answers.ElementAtOrDefault(Window.answers.ToList().IndexOf(answer)) is not { } taken)
            return;
        _uiIsBlocked = true;
        // Moves the quiz on, so the taken answer is read before this call and isLast after it.
        // After the last question there is no next page, and the coupon offer follows the verdict.
        Proxy.OnQuizAnswer(taken.right);
        var isLast = !Proxy.HasQuestion();
        Window.Judge(answer, taken.right, taken.right ? Quiz.rightAnswerText : Quiz.wrongAnswerText, isLast ? null : ShowQuestion, () =>
        {
            _uiIsBlocked = false;
            if (isLast)
                SendNotification(HalloweenProxy.ShowHalloweenEndWindowNotification);
        });
    }

    /// <summary>The player has left the offer of the coupon, under which this window was open.</summary>
    private void ShowStopScreen()
    {
        // The offer can also be opened from the icon, with no quiz beneath it to return to.
        if (!Stack.ContainsWindow(this))
            return;
        Window.Root.IsVisible = true;
        // After a second cancelled offer the page is still in place and only had to be made
        // visible.
        if (_stopScreen)
            return;
        _stopScreen = true;
        Window.Reset(HalloweenPumpkin.State.Winking);
        Window.Say(Quiz.stopScreenTitle, Quiz.stopScreenText);
        Window.stopScreenCancelAnswer.Show(HalloweenQuizAnswer.State.Default, Quiz.stopScreenCancelAnswerText);
        // Reset has hidden all the answers, so only these two can be clicked.
        Window.stopScreenBuyAnswer.Show(
            HalloweenQuizAnswer.State.Buy, $"{Quiz.stopScreenBuyAnswerText} {Proxy.GetCouponLocalizedPrice()}");
        Window.TellAnswers();
    }

    private void CloseIfOpen()
    {
        // Without this check a window that is not open would still announce that it was hidden.
        if (Stack.ContainsWindow(this))
            Close();
    }
}
