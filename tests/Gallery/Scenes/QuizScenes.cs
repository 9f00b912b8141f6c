/*
 * Brings the Halloween quiz to its various stages by writing the proxy's record by hand and then
 * opening a window through a notification or a mediator. Prepare has to finish first, since it
 * registers the shop, fills the record and lets the proxy take it up. The scenes for answers and
 * for the stop screen go through Quiz, because they work on a quiz that is already open.
 * QuizDiscount does without Prepare and puts a coupon straight into the coupon storage.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;

namespace Storylamp.Gallery.Scenes;

public static class QuizScenes
{
    public static async Task QuizPromo(IFacade facade)
    {
        await Prepare(facade, QuizIsNotStarted);
        facade.SendNotification(HalloweenProxy.ShowHalloweenPromoWindowNotification);
    }

    public static async Task QuizStart(IFacade facade)
    {
        await Prepare(facade, QuizIsNotStarted);
        facade.GetHalloweenProxy().ShowStartWindow();
    }

    public static async Task Quiz(IFacade facade)
    {
        await Prepare(facade, QuizIsInProgress);
        facade.SendNotification(HalloweenProxy.ShowQuizWindowNotification, "lobby");
    }

    /// <summary>
    /// Answers are counted from zero, so 2 marks the third one, whether or not the question itself
    /// holds it to be right.
    /// </summary>
    public static Task QuizRightAnswer(IFacade facade) => Answer(facade, 2, HalloweenPumpkin.State.Happy, HalloweenQuizAnswer.State.Right);

    public static Task QuizWrongAnswer(IFacade facade) => Answer(facade, 3, HalloweenPumpkin.State.Sad, HalloweenQuizAnswer.State.Wrong);

    public static async Task QuizEnd(IFacade facade)
    {
        await Prepare(facade, CouponIsNotBought);
        facade.SendNotification(HalloweenProxy.ShowHalloweenEndWindowNotification);
    }

    /// <summary>The player has sent the coupon away, and is asked once more.</summary>
    public static async Task QuizStopScreen(IFacade facade)
    {
        await Quiz(facade);
        // Counts each remaining question as answered rightly. The loop ends only because
        // OnQuizAnswer moves the quiz on until HasQuestion is false.
        while (facade.GetHalloweenProxy().HasQuestion())
            facade.GetHalloweenProxy().OnQuizAnswer(true);
        facade.SendNotification(HalloweenProxy.CancelledCouponOfferNotification);
    }

    public static async Task QuizCoupon(IFacade facade)
    {
        await Prepare(facade, CouponIsNotApplied);
        facade.SendNotification(HalloweenProxy.ShowHalloweenCouponWindowNotification);
    }

    public static async Task QuizCouponBought(IFacade facade)
    {
        await Prepare(facade, CouponIsNotApplied);
        // Shows the success window alone; no purchase is run for it.
        facade.GetUIPurchaseCompletedWindowHalloweenMediator().Show(UIPurchaseCompletedWindowMediator.State.Success, null);
    }

    /// <summary>The coupon is offered over the first book that is opened with it.</summary>
    public static async Task QuizCouponForBook(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        await Prepare(facade, CouponIsNotApplied);
        facade.SendNotification(OpenBookPreviewCommand.Name, facade.GetBooksListProxy().GetManifestForBook("ml1"));
    }

    /// <summary>What the coupon does in its book.</summary>
    public static async Task QuizDiscount(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "harbor_night");
        // A manifest that is already registered is kept, which is why the book's id is read back
        // from the proxy below and not put together from these values.
        if (!facade.HasProxy(CurrentChapterManifestProxy.Name))
            facade.RegisterProxy(new CurrentChapterManifestProxy(new ChapterManifest { bookId = "ml", bookInSeries = 1, chapterNumber = 1 }, facade));
        var bookId = facade.GetCurrentChapterManifestProxy().manifest.GetFullId();
        // The coupon is tied to the very book that is open. Taken as a percentage, 30 off a cost
        // of 15 leaves 10.5, and the paid choice below carries 11; that price is written by hand,
        // so change the two together.
        facade.GetCouponStorageProxy().AddCoupon(
            new HalloweenCoupon { broadcastId = "quiz-1", discount = 30, redeemedForBook = bookId }, AddCurrencyObjectId.Ignored);
        story.SetPendingChoices(
        [
            new InkChoiceVO { id = "road", answer = "Take the road with Mira" },
            new InkChoiceVO { id = "row", answer = "Let Elias row you in under the cliff", cost = 15, discountedPrice = 11, priceTier = 103, choiceIndex = 1 },
        ]);
    }

    public static async Task QuizIcons(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        // The panel is loaded before the quiz is prepared, so it is already there when
        // BeforeLobbyShown runs.
        await OfferScenes.LoadPromotionsPanel(facade);
        await Prepare(facade, CouponIsNotBought);
    }

    /// <summary>
    /// Paints the outcome onto the open window without telling the proxy of an answer, so the quiz
    /// does not move on and the question stays in view.
    /// </summary>
    private static async Task Answer(IFacade facade, int answer, HalloweenPumpkin.State mood, HalloweenQuizAnswer.State state)
    {
        await Quiz(facade);
        var quiz = facade.GetHalloweenProxy().quiz!;
        var window = facade.GetUIHalloweenQuizWindowMediator().Window;
        window.Pumpkin.SetState(mood);
        window.answers[answer].Show(state, state == HalloweenQuizAnswer.State.Right ? quiz.rightAnswerText : quiz.wrongAnswerText);
    }

    private static async Task Prepare(IFacade facade, HalloweenVO.State state)
    {
        await PreparedEconomy.RegisterShop(facade);
        var record = facade.GetHalloweenProxy().proxyData;
        record.halloweenConfig = new HalloweenConfigVO { durationHours = 72, couponDurationHours = 24, couponSku = "app.storylamp.4_99_dollars" };
        record.halloweenBroadcastId = "quiz-1";
        record.activationDate = facade.GetTimeServerProxy().GetUtcDateNow();
        // The end is 24 hours after the server's present time, set apart from the 72 hours in the
        // configuration above.
        record.deactivationDate = record.activationDate.AddHours(24);
        record.halloweenState = state;
        // Every state but the running quiz gets 8, even the one that has not started: Quiz opens
        // at index 1, QuizEnd at 8.
        record.halloweenCurrentQuestionIndex = state is QuizIsInProgress ? 1 : 8;
        record.halloweenRightAnswersNum = 5;
        record.halloweenEarnedDiscountPercent = 50;
        // This comes last so that the proxy meets a complete record, and callers open their
        // windows only after it.
        await facade.GetHalloweenProxy().BeforeLobbyShown();
    }
}
