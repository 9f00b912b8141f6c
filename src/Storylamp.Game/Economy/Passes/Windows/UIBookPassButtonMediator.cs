/*
 * Ties one pass to its icon in the panel of active promotions. Show hands the panel a promotion
 * whose predicate tells over which windows the icon may stand, and Close takes it away by name.
 * Each second the timer is refreshed, and a running pass also notifies the covers. A click leads
 * to the info, offer, promo or tooltip that suits the type and state of the pass.
 */
using Storylamp.Game.Books;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;
using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.Economy;

/// <summary>The icon of one pass, which also keeps the countdowns on the covers going.</summary>
[DontGenerateFacadeExtension]
public sealed class UIBookPassButtonMediator : UIWindowMediator
{
    public const string Name = "UIBookPassButtonMediator";

    /// <summary>Sent each second with this mediator, for the covers of its book.</summary>
    public const string RefreshBookPassTimers = "RefreshBookPassTimers";

    private readonly ActivePromotionDataVO _promotion;

    public UIBookPassButtonMediator(BookPassStorageVO pass, UIBookPassButton button, string name, IFacade facade)
        : base(name, facade)
    {
        BookPass = pass;
        Button = button;
        button.SetType(pass.type);
        // The id is the mediator's own name, because Close sends that name to hide the icon. Each
        // pass therefore needs a name of its own.
        _promotion = new ActivePromotionDataVO
        {
            promotionId = name, icon = button, startTime = pass.startDate, windowFilterPredicate = IsShownOver,
        };
        // The state is read once, here. A golden offer, which is made without a book, gets
        // "UIBookPassButton/GoldPassButton/Offer".
        ButtonId.SetId(button.PassButton, $"UIBookPassButton/{pass.type}PassButton/{pass.bookId}{pass.state}");
        button.PassButton.Click += (_, _) => OnClick();
        On(TickerCommand.OneSecondHasPassed, RefreshTimers);
    }

    public BookPassStorageVO BookPass { get; }

    public UIBookPassButton Button { get; }

    public void Show()
    {
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, _promotion);
        // Fills the timer at once instead of waiting for the next tick.
        RefreshTimers();
    }

    /// <summary>
    /// Only hides the icon and calls onComplete straight away; the button itself lives until
    /// OnRemove.
    /// </summary>
    public override void Close(Action? onComplete = null)
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, mediatorName);
        onComplete?.Invoke();
    }

    public override void OnRemove() => Button.Destroy();

    private void RefreshTimers()
    {
        Button.RefreshTimer(BookPass.GetTimeLeft(facade), BookPass.IsActive);
        // An offer runs for no book yet, so no cover has a countdown to refresh.
        if (BookPass.IsActive)
            SendNotification(RefreshBookPassTimers, this);
    }

    /// <summary>A running pass is seen where its book is; offers have their own places.</summary>
    private bool IsShownOver(string window) => BookPass.IsActive && window switch
    {
        LobbyWindowMediator.Name => BookPass.type != Type.Gold && FindBook() is { } book && !LoadedLobbyBooksProxy.IsFullyRead(book),
        PlayBookPreviewWindowMediator.Name => facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest?.GetFullId() == BookPass.bookId,
        StoryMenuHidingMediator.Name => facade.FindCurrentChapterManifestProxy()?.manifest.GetFullId() == BookPass.bookId,
        _ => false,
    };

    /// <summary>
    /// Gives null while the lobby's books are not loaded or the book is not among them; the icon
    /// then stays out of the lobby.
    /// </summary>
    private LobbyBookDataVO? FindBook() => facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(BookPass.bookId!);

    private void OnClick()
    {
        switch (BookPass.type)
        {
            case Type.Gold when BookPass.IsActive:
                SendNotification(GoldenPassProxy.ShowGoldenPassInfo, BookPass.bookId);
                break;
            case Type.Gold:
                // An offer is not bound to a book, so the one played last is proposed.
                SendNotification(GoldenPassProxy.ShowGoldenPassOffer, facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId());
                break;
            case Type.Day when !BookPass.IsActive:
                SendNotification(BookPassProxy.ShowDayPassPromo);
                break;
            // Reached by a running day pass and by hour passes in either state. If the book is not
            // found, the tooltip goes out without its name.
            default:
                var title = BookPass.type == Type.Day ? "#day_pass_title" : "#hour_pass_title";
                SendNotification(TextTooltipPanelMediator.ShowTextPopupTooltip,
                    new TextTooltipVO(title, FindBook()?.bookManifest.previewBookName) { target = Button });
                break;
        }
    }
}
