/*
 * Stands between the story's commands and ChooseItemWindow: it adds discounted prices, finds the
 * picture for each answer and turns a click into a notification. Show opens the window with its
 * caption, TryShowChoices then fills it, and Hide closes it. Whenever discounts change, the shown
 * things are priced again in place.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class ChooseItemWindowMediator : Mediator, IChooseItemWindow
{
    public const string Name = IChooseItemWindow.MediatorName;

    private readonly ChooseItemWindow _panel;

    public ChooseItemWindowMediator(ChooseItemWindow panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        panel.ItemChosen += OnItemChosen;
        OnAny(() => panel.RefreshPrices(WithPrice, Discount), DiscountsProxy.Changes);
    }

    /// <summary>
    /// True from Show to Hide; a temporary fade does not change it.
    /// </summary>
    public bool isCurrentlyActive { get; private set; }

    private DiscountType? Discount => facade.GetDiscountsProxy().GetDiscountType(ContentType.StoryChoice);

    /// <summary>
    /// The window belongs to this mediator and goes with it.
    /// </summary>
    public override void OnRemove() => _panel.Destroy();

    public void Show(string caption)
    {
        isCurrentlyActive = true;
        _panel.Open(caption);
    }

    public bool TryShowChoices(ChoicesCmdDataVO choices)
    {
        var items = choices.choices.Select(choice => (Choice: WithPrice(choice), Item: FindItem(choice.answer))).ToList();
        // All or nothing: seven choices, or a single answer without an asset, turn down the whole
        // set, since leaving one out would hide an answer from the player. Nothing has been put
        // into the window by then.
        if (items.Count > ChooseItemWindow.MaxNumberOfItems || items.Exists(item => item.Item == null))
        {
            Ovrix.LogError($"No holder found for choice count: {items.Count}");
            return false;
        }
        _panel.ShowItems([.. items.Select(item => (item.Choice, item.Item!))], Discount);
        return true;
    }

    public void SetClickable(bool isClickable) => _panel.IsHitTestVisible = isClickable;

    public void Hide(int selectedChoiceIndex, Action? onComplete = null)
    {
        isCurrentlyActive = false;
        _panel.Hide(selectedChoiceIndex, onComplete);
    }

    public void TemporarilyFadeOut(Action? onComplete = null) => _panel.Fade(isIn: false, onComplete);

    public void FadeInAfterTemporarilyFadedOut() => _panel.Fade(isIn: true, null);

    private void OnItemChosen(InkChoiceVO choice)
    {
        // Closed to taps before sending, so a second click cannot choose again while the first is
        // handled.
        SetClickable(false);
        SendNotification(StoryChoicePanel.ChoiceSelected, choice);
    }

    private ShowItemAsset? FindItem(string name) =>
        facade.FindLoadedChapterItemsProxy()?.GetItemAssetWithName(name);

    /// <summary>
    /// The price is worked out from cost each time, not from the last discounted price, so repeated
    /// refreshes do not add up.
    /// </summary>
    private InkChoiceVO WithPrice(InkChoiceVO choice) =>
        choice with { discountedPrice = facade.GetDiscountsProxy().GetDiscountedPrice(ContentType.StoryChoice, choice.cost, out _) };
}
