/*
 * Takes a confirmed look through payment, analytics, saving and the closet's closing. A subclass
 * finds the asset and calls PutOn, and its overrides say how that kind of look is owned, recorded
 * and worn. PutOn runs TryPutOn inside ChangeTogether, which buys if needed, reports, calls
 * OnChosen and saves. A program closet then hides and lets the story continue, while any other
 * closet stays open.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>Puts on the look that the player confirmed in a closet, once it is paid.</summary>
public abstract class ClosetChosenCommand(ContentType contentType, IFacade facade) : SimpleCommand(facade)
{
    public const string AnalyticsResourceSpentOnPremiumItem = "AnalyticsResourceSpentOnPremiumItem";

    /// <summary>The look that was chosen last.</summary>
    public IPlayerAsset? rawData { get; private set; }

    /// <summary>
    /// Reads rawData, as the properties below do, so it can be used only once PutOn has set a look.
    /// </summary>
    public string itemId => rawData!.playerAssetId;

    public int priceTier => rawData!.playerAssetPriceTier;

    public bool isPremium => rawData!.isPremium;

    /// <summary>Whether the look is the player's already; a premium one of the free tier is everybody's.</summary>
    public bool hasBought => priceTier == ChoicesV2Parser.FreePremiumPriceTier || IsBought(itemId);

    private ILookCloset Closet => facade.GetLookCloset();

    protected abstract bool IsBought(string id);

    /// <summary>
    /// Called after a successful payment, even when a discount made the look cost nothing.
    /// </summary>
    protected abstract void AddBoughtPremium(string id);

    protected abstract void SetToPlayer(string id);

    /// <summary>Tells the story about the look, before the story is saved.</summary>
    protected virtual void SetVariablesState()
    {
    }

    protected void PutOn(IPlayerAsset look)
    {
        // Set first, because the price, the ownership check and the id used below are all read
        // from it.
        rawData = look;
        var isProgramCloset = Closet.isProgramCloset;
        var isPutOn = facade.ChangeTogether(() => TryPutOn(isProgramCloset));
        // The buttons work again after a failed payment, so that the player can retry, and in a
        // closet that stays open. A program closet that succeeded is left alone, as it is about to
        // hide.
        if (!isPutOn || !isProgramCloset)
            Closet.SetButtonsRaycastTarget(true);
        if (!isPutOn)
            return;
        Closet.CheckPaidButtons();
        // Only a program closet passes a callback, which hides it after the effect and continues
        // the story once it is hidden.
        Closet.PlayConfirmEffect(isProgramCloset ? () => Closet.Hide(ContinueStory) : null);
    }

    /// <summary>
    /// Runs after payment and before Save, so the player data does not hold the new look yet.
    /// </summary>
    protected virtual void OnChosen(bool isProgramCloset)
    {
    }

    private bool TryPutOn(bool isProgramCloset)
    {
        // Payment is tried only for a premium look that is not owned; if it fails, nothing is
        // reported or saved.
        if (isPremium && !hasBought && !TryBuy(isProgramCloset))
            return false;
        SendNotification(AnalyticsChoiceChosenVO.ChoiceChosen, Describe(isProgramCloset));
        OnChosen(isProgramCloset);
        Save(isProgramCloset);
        return true;
    }

    private bool TryBuy(bool isProgramCloset)
    {
        var price = facade.GetPriceConverterProxy().Convert(priceTier);
        if (!PremiumPurchase.TryPay(facade, contentType, price, itemId, new NotEnoughResourceVO(), out var charged))
            return false;
        // A discount can bring the price to 0. Then no spending is reported here, but the look is
        // still recorded as bought below.
        if (charged > 0)
        {
            SendNotification(AnalyticsResourceSpentOnPremiumItem, new AnalyticsResourceSpentOnPremiumVO
            {
                resource = "diamonds",
                priceTier = priceTier,
                outfit = itemId,
                type = contentType == ContentType.Outfit ? "outfit" : "haircut",
            });
        }
        AddBoughtPremium(itemId);
        // Other closets ask for synchronization in Save, after each confirmed look, so asking here
        // too would do it twice.
        if (isProgramCloset)
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        return true;
    }

    private void Save(bool isProgramCloset)
    {
        var chapter = facade.GetCurrentChapterManifestProxy().manifest;
        // The story variables and the player's look are set before the savable state is updated
        // and the chapter saved, so that the save comes after both.
        SetVariablesState();
        SetToPlayer(itemId);
        // Only a look chosen in a program closet counts as an answer, since only there does the
        // story go on because of it.
        facade.GetInkStoryProxy().UpdateSavableState(isAnswered: isProgramCloset);
        SaveChapterProgressCommand.Save(facade);
        if (!isProgramCloset)
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important(chapter.GetFullId()));
    }

    private AnalyticsChoiceChosenVO Describe(bool isProgramCloset) => new()
    {
        type = contentType == ContentType.Outfit ? AnalyticsChoiceChosenVO.Type.Outlook : AnalyticsChoiceChosenVO.Type.Hair,
        source = isProgramCloset ? AnalyticsChoiceChosenVO.Source.Program : AnalyticsChoiceChosenVO.Source.Closet,
        priceTier = priceTier,
        id = itemId,
        manifest = facade.GetCurrentChapterManifestProxy().manifest,
    };

    /// <summary>
    /// Names the outfit and hair closet commands together, because this one method serves both
    /// kinds of look.
    /// </summary>
    private void ContinueStory() => facade.ContinueStoryAfter(
        OpenClosetCmdDataVO.CmdName, OpenClosetAllAvailableCmdDataVO.CmdName, OpenHairClosetCmdDataVO.CmdName);
}
