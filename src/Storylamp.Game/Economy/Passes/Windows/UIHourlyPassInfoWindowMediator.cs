/*
 * Runs the hour pass offer for one book, driven by notifications. The show notification brings the
 * book's id, which ShowFor keeps for both buttons. Accepting only sends the purchase request and
 * leaves closing to the close notification, while rejecting hands the id to the confirm window,
 * from which the reader can come back here.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Offers an hour pass to a reader who lacks diamonds.</summary>
public sealed class UIHourlyPassInfoWindowMediator : ClosableWindowMediator<UIHourlyPassInfoWindow>
{
    public const string Name = "UIHourlyPassInfoWindowMediator";

    private string _bookId = "";

    public UIHourlyPassInfoWindowMediator(UIHourlyPassInfoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.AcceptButton.Click += (_, _) => SendNotification(BookPassMediator.BuyHourPass, _bookId);
        window.RejectButton.Click += (_, _) =>
        {
            facade.GetUIHourlyPassConfirmWindowMediator().ShowFor(_bookId);
            Close();
        };
        On<string>(BookPassProxy.ShowHourPassInfoWindow, ShowFor);
        On(BookPassProxy.CloseHourPassInfoWindow, CloseIfOpen);
    }

    public override bool HasAnotherCloseButton() => true;

    private void ShowFor(string bookId)
    {
        // Both click handlers read this field when they run, so it has to be set before the window
        // is shown.
        _bookId = bookId;
        var passes = facade.GetBookPassProxy();
        window.AcceptButton.Content = $"{"#hour_pass_button".ToLocalized(facade)} | {passes.GetHourPassLocalizedPrice().KeepLeftToRight()}";
        this.ReportOffer(ActionType.View, passes.CreateHourPassPurchaseExecutorOrNull(bookId));
        Show();
    }

    private void CloseIfOpen()
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }
}
