using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// Offers the golden pass of a book, or tells that the book has it. Between two chapters it comes by itself, and the next
/// chapter, which is paid by then, begins when it closes.
/// </summary>
public sealed class UIGoldenPassOfferPopupMediator : ClosableWindowMediator<UIGoldenPassOfferPopup>
{
    public const string Name = "UIGoldenPassOfferPopupMediator";

    /// <summary>The type of an offer that the player did not ask for.</summary>
    public const string AutoShow = "AutoShow";

    private string _bookId = "";
    private Action? _onClose;

    public UIGoldenPassOfferPopupMediator(UIGoldenPassOfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        window.BuyOffer.Click += (_, _) => Buy();
        window.GreatButton.Click += (_, _) => Close();
        On(GoldenPassProxy.ShowGoldenPassInfo, notification => ShowInfo((string)notification.body!));
        On(GoldenPassProxy.ShowGoldenPassOffer, notification => ShowOffer((string)notification.body!, notification.type == AutoShow));
    }

    /// <summary>Whether the offer came by itself before a chapter, which the player wants to read.</summary>
    public bool IsBeforeChapter { get; private set; }

    private GoldenPassProxy GoldenPass => facade.GetGoldenPassProxy();

    private PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    /// <summary>All offers share one name, under which is noted that the player has seen one.</summary>
    private string? PopupId => GoldenPassProxy.GetUniqueNameForBookPass(
        facade.GetBookPassesStorageProxy().GetNotActivePassOrNull(BookPassStorageVO.Type.Gold));

    private string? OptOutId => PopupId is { } id ? id + "_OptOut" : null;

    public override void OnRegister() => facade.host.Loop.Start(() => facade.LoadWindow(
        "GoldenPass/UIPurchaseCompletedGoldenPassPopup", UIPurchaseCompletedGoldenPassPopupMediator.Name));

    public override bool HasAnotherCloseButton() => true;

    public override void Close(Action? onComplete = null)
    {
        if (window.OptOut.IsVisible && window.DoNotShowToggle.IsChecked == true && OptOutId is { } id)
            Player.SetPromoWindowViewed(id);
        var onClose = _onClose;
        _onClose = null;
        base.Close(() =>
        {
            onComplete?.Invoke();
            onClose?.Invoke();
        });
    }

    /// <summary>The next chapter must not begin while the game loads other progress.</summary>
    public override void Abandon()
    {
        _onClose = null;
        base.Abandon();
    }

    public void CloseIfOpen()
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }

    private void ShowInfo(string bookId)
    {
        _onClose = null;
        if (!facade.GetCurrentGameStateProxy().IsChapter())
            OpenPreview(bookId);
        window.SetOffered(false);
        Show();
    }

    private void ShowOffer(string bookId, bool isAutomatic)
    {
        _bookId = bookId;
        _onClose = null;
        IsBeforeChapter = isAutomatic;
        if (isAutomatic)
        {
            if (OptOutId is { } id && Player.IsPromoWindowViewed(id))
            {
                PlayBook();
                return;
            }
            _onClose = PlayBook;
        }
        else
        {
            OpenPreview(bookId);
        }
        window.SetOffered(true);
        window.OptOut.IsVisible = isAutomatic && PopupId is { } shown && Player.IsPromoWindowViewed(shown);
        window.DoNotShowToggle.IsChecked = false;
        window.BuyOffer.Content = GoldenPass.GetLocalizedPrice(bookId);
        window.BuyOffer.SetSpokenName($"{"#gold_pass_title".ToLocalized(facade)} {window.BuyOffer.Content}");
        Show();
        if (PopupId is { } seen)
            Player.SetPromoWindowViewed(seen);
        this.ReportOffer(ActionType.View, GoldenPass.CreatePurchaseExecutor(bookId));
    }

    /// <summary>From now on the result of the purchase decides how it goes on.</summary>
    private void Buy()
    {
        _onClose = null;
        GoldenPass.BuyGoldenPass(_bookId);
    }

    private void PlayBook() =>
        SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = _bookId });

    private void OpenPreview(string bookId)
    {
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(bookId) is { } book)
            SendNotification(OpenBookPreviewCommand.Name, book.bookManifest);
    }
}
