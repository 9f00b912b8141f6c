/*
 * Takes the quiz event from its first window through eight questions to a discount coupon that is
 * bought, applied to one book and used up. Open launches a game with two books and the quiz
 * broadcast, while Restart builds a second game on the first one's data to show what is kept. Most
 * tests tap buttons by name and run the game on after each; some call the proxy directly to end a
 * book or deliver a purchase. Quiz reads through _game, so after a restart it means the new run.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class QuizTests : IDisposable
{
    /// <summary>
    /// The id "quiz-1" also serves as a placeholder, which Open replaces when a test wants another
    /// broadcast.
    /// </summary>
    private const string Settings = """
        { "broadcasts": [{ "type": "halloween", "id": "quiz-1", "payload": {
            "durationHours": 72, "couponDurationHours": 24, "couponSku": "app.storylamp.4_99_dollars" } }] }
        """;

    private readonly TestGame _first = new();
    private TestGame _game;

    public QuizTests() => _game = _first;

    private HalloweenProxy Quiz => _game.Facade.GetHalloweenProxy();

    public void Dispose()
    {
        // Only a test that restarted has a second game, and it is disposed before the first, whose
        // data it uses.
        if (_game != _first)
            _game.Dispose();
        _first.Dispose();
    }

    [AvaloniaFact]
    public void Right_answers_earn_a_coupon_that_is_bought_and_used_for_one_book_to_its_end()
    {
        Open();
        Tap("quiz_promo/ok", "quiz_icon/open", "quiz_start/ok");
        // Questions 0 to 2 are answered rightly and the other five wrongly, which earns 3 × 10 =
        // 30 percent.
        for (var question = 0; question < 8; question++)
            Answer(isRight: question < 3);
        Assert.Contains("Right answers: 3/8", _game.Screen.Texts);
        // After the end window is closed, an answer tapped in the finished quiz must bring it
        // back, or quiz_end/ok could not be found.
        Tap("quiz_end/close", "quiz/answer1", "quiz_end/ok", "simulated_store/buy", "quiz_coupon_result/collect", "lobby/series/ml1/coupon", "quiz_coupon/ok");
        Assert.Equal((CouponIsApplied, 30, 0), (Quiz.GetState(), DiscountOf("ml1"), DiscountOf("a1")));

        // a1 is not the book the coupon was applied to, so finishing it leaves the coupon in
        // force.
        Quiz.OnBookFinished("a1");
        Assert.Equal(CouponIsApplied, Quiz.GetState());
        Quiz.OnBookFinished("ml1");
        // The same broadcast is offered again after the restart, and a quiz that was completed
        // must not begin anew.
        Restart();
        Assert.Equal((IsNotActive, 0), (Quiz.GetState(), DiscountOf("ml1")));
        AssertNothingIsLeft();
    }

    [AvaloniaFact]
    public void Who_leaves_the_quiz_goes_on_at_the_next_question()
    {
        Open();
        Tap("quiz_promo/ok", "quiz_icon/open", "quiz_start/ok");
        Answer(isRight: true);
        _game.Screen.Tap("quiz/answer1");
        // No game time passes between these two taps, so the second must not count as an answer to
        // the following question. One answer before and one here lead to question 3.
        _game.Screen.Tap("quiz/answer2");
        _game.RunFor(2);
        Tap("quiz/close", "quiz_icon/open");
        Assert.Contains("Question: 3/8", _game.Screen.Texts);
        Tap("quiz/close");
        // After the restart nothing is tapped: the quiz has to open by itself at the saved
        // question.
        Restart();
        Assert.Contains("Question: 3/8", _game.Screen.Texts);
    }

    /// <summary>
    /// Each case names a button of the window that is to be open when time runs out.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("quiz_promo/ok")]
    [InlineData("quiz_start/ok")]
    [InlineData("quiz/answer1")]
    [InlineData("quiz_end/ok")]
    public void Every_window_closes_when_the_time_is_over(string open)
    {
        Open();
        // Taps the way up to, but not including, the named button. Names that are not on this way,
        // such as quiz/answer1, let all three taps happen.
        foreach (var button in new[] { "quiz_promo/ok", "quiz_icon/open", "quiz_start/ok" }.TakeWhile(button => button != open))
            Tap(button);
        // Runs only for the end window, which appears once no question is left.
        while (open == "quiz_end/ok" && Quiz.HasQuestion())
            Answer(isRight: true);
        Assert.Contains(_game.Screen.TappableButtons, button => button.Name == open);
        // With the end set to the beginning, the event is over at the next check.
        Quiz.proxyData.deactivationDate = Quiz.proxyData.activationDate;
        _game.RunFor(3);
        Assert.Equal(IsNotActive, Quiz.GetState());
        // The farewell is meant only for players who had begun the questions; the earlier windows
        // just close.
        Assert.Equal(open is "quiz/answer1" or "quiz_end/ok", _game.Screen.Texts.Contains("Mr Turnip has gone home. His quiz is over."));
        AssertNothingIsLeft();
    }

    [AvaloniaFact]
    public void A_choice_tells_what_the_coupon_takes_off()
    {
        _game.Screen.Update();
        _game.Run(() => QuizScenes.QuizDiscount(_game.Facade));
        _game.RunFor(2);
        Assert.Contains("-30%", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void A_coupon_that_was_paid_is_given_after_the_end()
    {
        Open();
        Quiz.proxyData.deactivationDate = Quiz.proxyData.activationDate;
        _game.RunFor(2);
        // The executor carries no payload and no question was answered, so the coupon falls to the
        // lowest discount, 10 percent.
        Quiz.OnCouponBought(new PurchaseExecutor());
        Assert.Equal(10, _game.Facade.GetCouponStorageProxy().GetRedeemableCoupon(CouponType.Halloween)?.discount);
    }

    /// <summary>
    /// At the restart the settings hold either the same broadcast or a different one; the paid
    /// coupon must arrive in both cases.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("quiz-1")]
    [InlineData("quiz-2")]
    public void A_coupon_whose_payment_takes_longer_than_the_event_comes_as_it_was_earned(string broadcastAtRestart)
    {
        Open();
        Tap("quiz_promo/ok", "quiz_icon/open", "quiz_start/ok");
        for (var question = 0; question < 8; question++)
            Answer(isRight: question < 3);
        // The store leaves the payment open, so the event ends and the game restarts before the
        // coupon is delivered.
        Tap("quiz_end/ok", "simulated_store/pending");
        Quiz.proxyData.deactivationDate = Quiz.proxyData.activationDate;
        _game.RunFor(2);
        Restart(broadcastAtRestart);
        Assert.DoesNotContain(_game.Log, line => line.Contains("no window capable"));
        // The icons stand over the lobby, though a window was open when it came.
        Tap("quiz_coupon_result/collect", "quiz_coupon_icon/open", "quiz_coupon/ok", "lobby/series/ml1/coupon", "quiz_coupon/ok");
        // Still the 30 percent of three right answers, not the minimum given to a purchase without
        // earned points.
        Assert.Equal((CouponIsApplied, 30), (Quiz.GetState(), DiscountOf("ml1")));
    }

    [AvaloniaFact]
    public void A_coupon_of_an_earlier_quiz_can_be_used_while_the_next_one_goes_on()
    {
        Open();
        Tap("quiz_promo/ok");
        // The payload names another broadcast and its own discount, so this coupon does not depend
        // on the quiz now running.
        Quiz.OnCouponBought(new PurchaseExecutor { payload = new HalloweenCoupon { broadcastId = "quiz-0", discount = 40 }.ToJson() });
        Tap("lobby/series/ml1/coupon", "preview/halloween_coupon", "question/positive");
        // Using and finishing the old coupon leaves the current quiz at its own state, not yet
        // started.
        Assert.Equal((QuizIsNotStarted, 40), (Quiz.GetState(), DiscountOf("ml1")));
        Quiz.OnBookFinished("ml1");
        Assert.Equal((QuizIsNotStarted, 0), (Quiz.GetState(), DiscountOf("ml1")));
    }

    /// <summary>
    /// Ten percent for each right answer, held between 10 and 70: none still gives 10, and eight
    /// give 70 rather than 80.
    /// </summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 10)]
    [InlineData(2, 20)]
    [InlineData(7, 70)]
    [InlineData(8, 70)]
    public void A_coupon_is_worth_ten_to_seventy_percent(int rightAnswers, int percent)
    {
        // The game is not launched here, so the economy and the language have to be set up by hand
        // before PrepareQuiz.
        _game.WithEconomy().Facade.RegisterProxy(new LocalizationProxy(_game.Facade, SystemLanguage.English));
        Quiz.proxyData.halloweenState = QuizIsInProgress;
        // So many hours lie far beyond the range of a DateTime, so the coupon's end must be worked
        // out without overflowing.
        Quiz.proxyData.halloweenConfig = new HalloweenConfigVO { couponDurationHours = 1e12f };
        Quiz.PrepareQuiz();
        for (var answer = 0; answer < 8; answer++)
            Quiz.OnQuizAnswer(answer < rightAnswers);
        Assert.Equal((CouponIsNotBought, percent), (Quiz.GetState(), Quiz.GetDiscountPercent()));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void Every_question_has_one_right_answer_in_each_language(string language)
    {
        var quiz = QuizTable.ReadBuiltIn(language)!;
        Assert.Equal(8, quiz.questions.Count);
        // Answer relies on this too: it needs a right and a wrong answer in each question.
        Assert.All(quiz.questions, question => Assert.Equal((4, 1), (question.answers.Count, question.answers.Count(answer => answer.right))));
        Assert.DoesNotContain("", quiz.questions.SelectMany(question => question.answers.Select(answer => answer.text)));
    }

    private void Open(string broadcast = "quiz-1")
    {
        _game.LaunchWithBooks(List(Book("ml1", groups: ("#best", 1)), Book("a1", groups: ("#best", 2))), settings: Settings.Replace("quiz-1", broadcast)).RunToLobby();
        _game.RunFor(1);
    }

    /// <summary>
    /// Takes the data of the first game, so progress saved there is what the new run finds.
    /// </summary>
    private void Restart(string broadcast = "quiz-1")
    {
        _game = new TestGame(_first.Data);
        Open(broadcast);
    }

    /// <summary>
    /// Picks the first answer of the wanted kind. The buttons count from 1, so index 2 is
    /// quiz/answer3. A question must still be open, or there is nothing to search.
    /// </summary>
    private void Answer(bool isRight)
    {
        var index = Quiz.GetCurrentQuestion()!.answers.FindIndex(answer => answer.right == isRight);
        Tap($"quiz/answer{index + 1}");
    }

    private void Tap(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            _game.Screen.Tap(button);
            _game.RunFor(2);
        }
    }

    private int DiscountOf(string book) => _game.Facade.GetCouponStorageProxy().GetDiscountForBook(book);

    /// <summary>
    /// The names of the quiz's windows and icons share one prefix, so this covers both.
    /// </summary>
    private void AssertNothingIsLeft() =>
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name.StartsWith("quiz", StringComparison.Ordinal));
}
