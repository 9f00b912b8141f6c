/*
 * Checks that a picked choice is still on offer, pays for it where needed and moves the ink story
 * on. Execute runs TryTake inside ChangeTogether, where TryPay comes first and Take records the
 * answer only if it succeeded. After that the choices are hidden and the story's block is lifted,
 * or, when payment failed, the same choices become clickable again.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>Takes the choice that the player made, once it is paid.</summary>
public sealed class SelectChoiceAndContinueCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ChoiceSelected = "ChoiceSelected";
    public const string OnChoiceChosen = "OnChoiceChosen";

    public override string executeOnNotification => ChoiceSelected;

    public override void Execute(INotification notification)
    {
        var choice = (InkChoiceVO)notification.body!;
        var stateData = facade.GetInkStoryStateProxy().state.currentStateData;
        // A second tap, or a timer that runs out at the same moment, finds the choices gone.
        if (stateData is not ChoicesCmdDataVO { choices: var offered } || facade.GetInkStoryProxy().story.CurrentChoices.Count == 0)
            return;
        // The choice has to be among those of the current state, because its index goes straight
        // to ChooseChoiceIndex.
        if (offered.All(other => other.choiceIndex != choice.choiceIndex))
        {
            Ovrix.LogError("Something went wrong selecting a choice. State data: " + stateData);
            return;
        }
        if (facade.ChangeTogether(() => TryTake(choice, offered)))
            HideAndContinue(choice.choiceIndex);
        else
            SetClickable();
    }

    private bool TryTake(InkChoiceVO choice, List<InkChoiceVO> offered)
    {
        if (!TryPay(choice, offered))
            return false;
        Take(choice);
        return true;
    }

    private bool TryPay(InkChoiceVO choice, List<InkChoiceVO> offered)
    {
        var piggyBank = facade.GetPiggyBankProxy();
        // Nothing is charged for a free or owned choice. The piggy bank is rewarded only if the
        // player passed over a premium choice not bought yet: taking free choice 0 beside unbought
        // premium choice 1 counts, but beside a bought one it does not.
        if (choice.cost == 0 || choice.alreadyBought)
        {
            if (offered.Any(other => other.choiceIndex != choice.choiceIndex && other is { isPremium: true, alreadyBought: false }))
                piggyBank.AddRewardFor(PiggyBankProxy.RewardType.FreeChoice);
            return true;
        }
        var shortage = new NotEnoughResourceVO { showTopMenu = true, source = "popup" };
        if (!PremiumPurchase.TryPay(facade, ContentType.StoryChoice, choice.cost, choice.id, shortage, out _))
            return false;
        // Reached also when a discount brought the price down to 0, since PremiumPurchase.TryPay
        // returns true then as well.
        piggyBank.AddRewardFor(PiggyBankProxy.RewardType.PaidChoice);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        return true;
    }

    /// <summary>
    /// Runs only after TryPay returned true. The order matters: listeners are told first, then the
    /// story moves, then the progress is written.
    /// </summary>
    private void Take(InkChoiceVO choice)
    {
        SendNotification(AnalyticsChoiceChosenVO.ChoiceChosen, new AnalyticsChoiceChosenVO
        {
            type = AnalyticsChoiceChosenVO.Type.Dialogue,
            source = AnalyticsChoiceChosenVO.Source.Interactive,
            priceTier = choice.priceTier,
            id = choice.id,
            manifest = facade.GetCurrentChapterManifestProxy().manifest,
        });
        // Sent before ChooseChoiceIndex, so listeners still find the ink story standing at the
        // choices.
        SendNotification(OnChoiceChosen, choice);

        var story = facade.GetInkStoryProxy();
        story.story.ChooseChoiceIndex(choice.choiceIndex);
        // Answers are appended with a comma after each one: taking choice 0 and then choice 2 adds
        // "0,2,".
        facade.GetCurrentChapterCustomStateProxy().customData.answers += $"{choice.choiceIndex},";
        story.UpdateSavableState(isAnswered: true);
        facade.GetLastChoiceClickedIndexProxy().SetIndex(choice.choiceIndex);
        if (choice.isPremium)
            facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumChoice(choice.id);
        facade.GetChoiceTimer().InterruptTimer();
        facade.GetCurrentChapterCustomStateProxy().ResetChoiceTimer();
        // Saved last, so that the answer, the clicked index, the bought choice and the timer's
        // reset are all in place before.
        SaveChapterProgressCommand.Save(facade);
    }

    private void HideAndContinue(int choiceIndex)
    {
        var block = facade.GetSomethingIsBlockingFurtherProgressProxy();
        // The item window gets the continuation and calls it itself, whereas the choices panel is
        // told to hide and the story goes on without waiting for it.
        if (facade.GetChooseItemWindow() is { isCurrentlyActive: true } window)
        {
            window.Hide(choiceIndex, block.LiftAndContinue);
            return;
        }
        facade.GetStoryScreen().HideChoicesPanel(choiceIndex);
        block.LiftAndContinue();
    }

    private void SetClickable()
    {
        if (facade.GetChooseItemWindow() is { isCurrentlyActive: true } window)
            window.SetClickable(true);
        else
            facade.GetStoryScreen().SetChoicesClickable(true);
    }
}
