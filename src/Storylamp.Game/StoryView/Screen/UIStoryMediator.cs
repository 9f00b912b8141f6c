/*
 * Carries the calls that come in through IStoryScreen to one UIStoryFacade, and adds what depends
 * on the player: prices of choices, the currency in the top bar and the heroine's look. The
 * handlers set up in the constructor keep these current when discounts, player data or the window
 * stack change while a story is on the screen. Showing and hiding choices also decides whether the
 * top bar shows what the player can pay with.
 */
using Avalonia;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Gives the story its screen.</summary>
public sealed class UIStoryMediator : Mediator, IStoryScreen
{
    public const string Name = IStoryScreen.MediatorName;

    private readonly StoryTopBar _topBar;
    /// <summary>
    /// True from the moment choices with at least one for sale are set until they are hidden. It
    /// outlasts other windows that change the top bar, so that RestoreTopBarState can bring back
    /// the right state.
    /// </summary>
    private bool _hasPendingPremiumChoices;

    public UIStoryMediator(UIStoryFacade uiStory, IFacade facade)
        : base(Name, facade)
    {
        this.uiStory = uiStory;
        _topBar = new StoryTopBar(facade);
        On(PlayerOverallDataProxy.PlayerDataChanged, DressHeroine);
        On(CurrentClosableWindowStackProxy.ClosableWindowStackChanged, _topBar.OnWindowStackChanged);
        On(ParseNextCmdAndContinueCommand.StoryEnded, () => SetCurrencyRemainderActive(false));
        // Buttons hold the price they were given when shown, so a discount that starts or ends
        // meanwhile has to be written into them again.
        OnAny(RefreshPaymentOptions, DiscountsProxy.Changes);
    }

    public UIStoryFacade uiStory { get; }

    public List<CommonCharacterAsset> characters => uiStory.characters;

    public List<PersonVO> people { get => uiStory.people; set => uiStory.people = value; }

    public bool isTurned { get => uiStory.People.IsTurned; set => uiStory.People.IsTurned = value; }

    public override void OnRegister()
    {
        var places = new BackgroundsMediator(facade, uiStory.People);
        facade.RegisterMediator(places);
        uiStory.SetFront(places.Front);
    }

    /// <summary>
    /// The view is handed in from outside but ends with this mediator.
    /// </summary>
    public override void OnRemove() => uiStory.Destroy();

    public void AddPictures(BackgroundSet set) => uiStory.AddPictures(set);

    public void SetActive(bool isActive) => uiStory.IsVisible = isActive;

    public void SetDialogueLine(DialogueLineCmdData line, string displayName)
    {
        // A line that cannot be shown counts as read, so that the story goes on.
        if (!uiStory.SetDialogueLine(line, displayName))
            SendNotification(TextWriter.TypingOrMotionEnded);
    }

    public void SetPendingChoices(List<InkChoiceVO> choices)
    {
        uiStory.SetPendingChoices([.. choices.Select(WithPrice)]);
        // Judged by the full cost: a choice that costs 20 and is discounted to 0 still counts.
        // Where all choices are free or bought, the top bar is left as it is.
        _hasPendingPremiumChoices = choices.Exists(IsForSale);
        if (_hasPendingPremiumChoices)
            RestoreTopBarState();
    }

    public void HideChoicesPanel(int selectedChoiceIndex)
    {
        uiStory.HideChoices(selectedChoiceIndex);
        // Without this, a later RestoreTopBarState would show diamonds for choices that are gone.
        _hasPendingPremiumChoices = false;
        SetCurrencyRemainderActive(false);
    }

    public void SetChoicesClickable(bool isClickable) => uiStory.ChoicePanel.SetClickable(isClickable);

    public void HideCurrentCharacterIfPresent(Action? onComplete = null, bool isForGood = false, PlaceChange change = default) =>
        uiStory.HideCurrentCharacterIfPresent(onComplete, isForGood, change);

    public void TemporarilyFadeOut(Action? onComplete = null) => uiStory.TemporarilyFadeOut(onComplete);

    public void FadeWholeWindow(bool isActive, bool stayClickable, Action? onComplete = null) =>
        uiStory.FadeWholeWindow(isActive, stayClickable, onComplete);

    /// <summary>Shows what the player can pay with, or hides it. Who has a pass for the book needs to pay nothing.</summary>
    /// <param name="checkTicket">The tickets that are shown in place of diamonds, if there are some.</param>
    public void SetCurrencyRemainderActive(bool isActive, EventTicketType? checkTicket = null)
    {
        // A pass turns off both diamonds and tickets. Without a checkTicket, hasTickets is false
        // and the ticket proxy is not asked.
        var hasPass = facade.GetBookPassesStorageProxy().PassIsActiveFor(facade.GetCurrentChapterManifestProxy().manifest.GetFullId());
        var hasTickets = checkTicket is { } ticket && facade.GetEventTicketProxy().GetTicketsAmount(ticket) > 0;
        facade.GetStoryTopMenuPanelMediator().SetDiamondsActive(isActive && !hasPass, hasTickets && !hasPass, isAnimated: true);
    }

    /// <inheritdoc cref="FreeRoom.Find"/>
    public double FindRoom(Rect place) => FreeRoom.Find(
        place, [.. uiStory.People.Faces, .. facade.FindBackgroundsMediator()?.Faces ?? []], uiStory.TopOfWords);

    /// <summary>Shows what the choices on the screen need; for a window that had other needs.</summary>
    public void RestoreTopBarState() => SetCurrencyRemainderActive(_hasPendingPremiumChoices, EventTicketType.ChoiceTicket);

    private static bool IsForSale(InkChoiceVO choice) => choice is { cost: > 0, alreadyBought: false };

    /// <summary>
    /// Only discountedPrice changes, in a copy, and cost stays whole. RefreshPaymentOptions can
    /// therefore pass a button's choice through here repeatedly: each price is worked out from the
    /// full cost, and discounts do not pile up.
    /// </summary>
    private InkChoiceVO WithPrice(InkChoiceVO choice) => IsForSale(choice)
        ? choice with { discountedPrice = facade.GetDiscountsProxy().GetDiscountedPrice(ContentType.StoryChoice, choice.cost, out _) }
        : choice;

    private void RefreshPaymentOptions()
    {
        var discount = facade.GetDiscountsProxy().GetDiscountType(ContentType.StoryChoice);
        foreach (var button in uiStory.ChoicePanel.ShownButtons)
            button.SetChoice(WithPrice(button.linkedChoice), button.choiceIndex, discount);
    }

    private void DressHeroine()
    {
        // After the end the book may be begun anew, with a heroine who wears nothing yet.
        if (facade.HasProxy(StoryEndedProxy.Name))
            return;
        // Both the view and the backgrounds show her, so both are updated on each change of player
        // data.
        var look = CurrentLook.Of(facade);
        uiStory.SetPlayer(look.phenotype, look.outfit, look.haircut);
        facade.GetBackgroundsMediator().DressHeroine();
    }
}
