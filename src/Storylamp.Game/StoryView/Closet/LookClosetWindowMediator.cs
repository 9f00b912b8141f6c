/*
 * Runs one wardrobe window for two uses: a closet that the story opens with a given list, and the
 * player's own with tabs for outfits and haircuts. Both fill the row through SetOptions and have
 * the window select an icon. The window answers with LookSelected, and OnToggleSelected stores the
 * choice, refreshes buttons and prices and starts the change of the preview. OnConfirm only sends
 * a notification with the id. The row and the choice are kept in _options and _selected, which
 * have to match the window, since its callbacks look options up by id.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Offers looks, for the story or for the player, and tells which one was confirmed. It changes nothing by itself: the
/// window waits until the look was put on or refused.
/// </summary>
public sealed class LookClosetWindowMediator : UIWindowMediator, ILookCloset
{
    public const string Name = ILookCloset.MediatorName;
    public const string OnClosetWindowShown = "OnClosetWindowShown";
    public const string OnClosetWindowHidden = "OnClosetWindowHidden";

    /// <summary>Sent with true when only the heroine is to be seen.</summary>
    public const string OnLookStateChanged = "OnLookStateChanged";

    /// <summary>Sent when the player's own closet has closed.</summary>
    public const string OnLookClosetClosed = "OnLookClosetClosed";

    private readonly LookClosetWindow _window;
    private IReadOnlyList<ClosetOption> _options = [];
    /// <summary>
    /// Null from the moment a row is filled until an icon is selected, and again once closing
    /// begins.
    /// </summary>
    private ClosetOption? _selected;
    private CurrentlyChanging _currentlyChanging;

    public LookClosetWindowMediator(LookClosetWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.LookSelected += OnToggleSelected;
        window.Confirmed += OnConfirm;
        window.TabSelected += SwitchTab;
        window.LookStateChanged += isOn => SendNotification(OnLookStateChanged, isOn);
        OnAny(OnDiscountChanged, DiscountsProxy.Changes);
    }

    public bool isProgramCloset { get; private set; }

    public bool isShown => _selected != null;

    private CurrentLook Look => CurrentLook.Of(facade);

    private bool HasGoldPass => facade.GetDiscountsProxy().GetDiscountType(ContentType.Outfit) == DiscountType.GoldenPass;

    public override void OnRemove() => _window.Destroy();

    public void ShowOutfits(
        IReadOnlyList<PlayerOutfitAsset> outfits, FullPlayerAsset phenotype, PlayerHaircutAsset? haircut, string selectedId) =>
        ShowProgramCloset(CurrentlyChanging.Outfit, ClosetOption.Of(outfits, phenotype, haircut), selectedId);

    public void ShowHaircuts(
        IReadOnlyList<PlayerHaircutAsset> haircuts, FullPlayerAsset phenotype, PlayerOutfitAsset? outfit, string selectedId) =>
        ShowProgramCloset(CurrentlyChanging.Haircut, ClosetOption.Of(haircuts, phenotype, outfit), selectedId);

    public void ShowPhenotypes(
        IReadOnlyList<FullPlayerAsset> phenotypes, PlayerHaircutAsset? haircut, PlayerOutfitAsset? outfit, string selectedId) =>
        ShowProgramCloset(CurrentlyChanging.Phenotype, ClosetOption.Of(phenotypes, haircut, outfit), selectedId);

    public void ShowUserCloset()
    {
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        isProgramCloset = false;
        var look = Look;
        _window.ShowPreview(new ClosetOption("", null, look.phenotype, look.haircut, look.outfit));
        SwitchTab(CurrentlyChanging.Outfit);
        // Has to follow SwitchTab: selecting the worn look there starts a change, and Open drops
        // it before she moves, so she stays where ShowPreview put her.
        Open();
    }

    /// <summary>Closes the closet of the story. That goes on at once, so that its people are there again when the window has gone.</summary>
    public void Hide(Action? onComplete = null)
    {
        if (isProgramCloset && _window.IsVisible)
            SetInactive(null);
        onComplete?.Invoke();
    }

    /// <summary>Selects one of the looks on offer.</summary>
    public void Select(string id) => _window.SelectWithId(id);

    /// <summary>Closes the player's own closet.</summary>
    public override void Close(Action? onComplete = null)
    {
        // The proxy stands for the open closet. It is removed below, so a second call during the
        // fade returns here.
        if (!facade.HasProxy(UserClosetIsOpenedMetaProxy.Name))
            return;
        SetInactive(OnClosetClosed);
        facade.RemoveProxy(UserClosetIsOpenedMetaProxy.Name);
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        facade.GetClosetButtonPanel().SetActive(isActive: true, isAnimated: true);
        facade.GetStoryMenuHidingMediator().SetAllInactive();
    }

    public override bool HasAnotherCloseButton() => true;

    /// <summary>Shows once more what the selected look costs, and what the player can pay it with.</summary>
    public void RefreshConfirmButtonAndCurrencyRemainder() => RefreshButtons();

    /// <summary>
    /// A look that was just put on counts as worn even in the story's closet: canWearAgain becomes
    /// false, and its button is BlockedConfirm instead of Confirm or AlreadyPaid.
    /// </summary>
    public void CheckPaidButtons() => RefreshButtons(isJustPutOn: true);

    public void PlayConfirmEffect(Action? onComplete = null)
    {
        facade.GetSoundEffectsMediator().Play("confirm");
        _window.PlayConfirmEffect(() => onComplete?.Invoke());
    }

    public void SetButtonsRaycastTarget(bool isOn) => _window.IsHitTestVisible = isOn;

    private void OnDiscountChanged()
    {
        // A window that has its own counters, such as the shop, brings these back when it closes.
        if (facade.GetTopMenuPanelMediator().IsActive())
            return;
        if (isShown)
            RefreshButtons();
        else
            facade.GetUIStoryMediator().RestoreTopBarState();
    }

    private void ShowProgramCloset(CurrentlyChanging part, IReadOnlyList<ClosetOption> options, string selectedId)
    {
        isProgramCloset = true;
        // Since she is hidden, the walk to the side is skipped and the first look comes straight
        // in.
        _window.Preview.IsVisible = false;
        SetOptions(part, options);
        Open();
        // Has to come after Open, the reverse of the player's own closet: Open would drop the
        // change that the selection starts, and she would stay unseen at the side.
        _window.SelectWithId(selectedId);
    }

    private void Open()
    {
        _window.Open(hasTabs: !isProgramCloset);
        facade.GetStoryTopMenuPanelMediator().PutOnTop();
        SendNotification(OnClosetWindowShown);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
    }

    private void SetInactive(Action? onComplete)
    {
        // Makes isShown false at once, though the window still takes a while to fade.
        _selected = null;
        facade.GetUIStoryMediator().RestoreTopBarState();
        SendNotification(OnClosetWindowHidden);
        _window.Hide(onComplete);
    }

    private void OnClosetClosed()
    {
        if (facade.GetChooseItemWindow() is ChooseItemWindowMediator { isCurrentlyActive: true } items)
        {
            items.FadeInAfterTemporarilyFadedOut();
        }
        else
        {
            var story = facade.GetUIStoryMediator().uiStory;
            story.FadeInAfterTemporaryFadeOut();
            story.FadeWholeWindow(isActive: true, stayClickable: true);
        }
        SendNotification(OnLookClosetClosed);
    }

    private void SwitchTab(CurrentlyChanging part)
    {
        // Starts from the current look, not from the one tried on: with outfit B only previewed
        // over A, the haircuts are shown with A.
        var look = Look;
        if (part == CurrentlyChanging.Outfit)
            SetOptions(part, ClosetOption.Of(facade.GetCurrentChapterOutfitsManifestProxy().GetSeenOutfits(), look.phenotype, look.haircut));
        else
            SetOptions(part, ClosetOption.Of(facade.GetCurrentChapterHaircutsManifestProxy().GetHaircuts(), look.phenotype, look.outfit));
        _window.SelectWithId((part == CurrentlyChanging.Outfit ? look.outfit?.id : look.haircut?.id) ?? "");
    }

    private void SetOptions(CurrentlyChanging part, IReadOnlyList<ClosetOption> options)
    {
        (_currentlyChanging, _options, _selected) = (part, options, null);
        // With _selected empty, the next selection counts as the opening one, even if its id is
        // the same as before.
        _window.SetOptions(options, part, HasGoldPass);
    }

    private void OnToggleSelected(string id)
    {
        // Selecting the current look again would only make her leave and come back in the same
        // clothes.
        if (id == _selected?.Id)
            return;
        var isOpening = _selected == null;
        _selected = OptionOf(id);
        // Comes before Tell, which reads out the spoken names that are set in here.
        RefreshButtons();
        _window.Tell(isOpening ? null : id);
        _window.ChangePreview(_selected);
    }

    private void OnConfirm()
    {
        if (_selected == null)
            return;
        // Keeps the pointer from confirming twice while the choice is carried out. The window
        // takes clicks again when it is opened or when this is called with true.
        SetButtonsRaycastTarget(false);
        SendNotification(_currentlyChanging switch
        {
            CurrentlyChanging.Outfit => OnOutfitChosenCommand.OutfitSelected,
            CurrentlyChanging.Haircut => OnHaircutChosenCommand.HairSelected,
            _ => OnPhenotypeChosenCommand.PhenotypeSelected,
        }, _selected.Id);
    }

    /// <param name="isJustPutOn">The story has its own closet for a look that is worn: there it can be confirmed again.</param>
    private void RefreshButtons(bool isJustPutOn = false)
    {
        // A worn free outfit gets Confirm in the story's closet, but BlockedConfirm in the
        // player's own.
        var button = _selected?.ButtonFor(facade, canWearAgain: isProgramCloset && !isJustPutOn) ?? ClosetButton.Confirm;
        _window.ShowButton(button);
        // Goes over the whole row: without a golden pass a paid look loses its mark, with one all
        // premium looks bear it.
        _window.MarkOptions(id => OptionOf(id).IsMarked(facade, HasGoldPass));
        _window.NameOptions(id => SpokenPriceOf(OptionOf(id)));
        var isHair = _currentlyChanging == CurrentlyChanging.Haircut;
        facade.GetUIStoryMediator().SetCurrencyRemainderActive(
            button == ClosetButton.Buy, isHair ? EventTicketType.HairstyleTicket : EventTicketType.OutfitTicket);
        // Past this point the option and its Look are not null, because Buy comes only from a
        // selected outfit or haircut.
        if (button != ClosetButton.Buy)
            return;
        var (price, discounted, discount) = PriceOf(_selected!);
        _window.SetPrice(price, discounted, discount);
    }

    /// <summary>
    /// Throws when the id is not in the current row, and takes the first of two equal ones.
    /// </summary>
    private ClosetOption OptionOf(string id) => _options.First(option => option.Id == id);

    private (int Price, int Discounted, DiscountType? Discount) PriceOf(ClosetOption option)
    {
        var price = facade.GetPriceConverterProxy().Convert(option.Look!.playerAssetPriceTier);
        var discount = facade.GetDiscountsProxy().GetDiscountType(option.Look is PlayerHaircutAsset ? ContentType.Hairstyle : ContentType.Outfit);
        return (price, facade.GetDiscountsProxy().GetDiscountedPrice(discount, price, out _), discount);
    }

    private string SpokenPriceOf(ClosetOption option)
    {
        // Passing true for canWearAgain leaves out the check for the worn look, so a price is told
        // only if the look is premium and unpaid.
        if (option.ButtonFor(facade, canWearAgain: true) != ClosetButton.Buy)
            return "";
        var (_, discounted, discount) = PriceOf(option);
        return SpokenPrice.Of(discounted, discount, facade);
    }
}
