/*
 * Carries the reader's answer about one book: ShowFor keeps the id and shows the window, and
 * either button sends its own notification with that id and then closes it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Asks once more before the hour pass is not offered for this book again.</summary>
public sealed class UIHourlyPassConfirmWindowMediator : ClosableWindowMediator<UIHourlyPassConfirmWindow>
{
    public const string Name = "UIHourlyPassConfirmWindowMediator";

    private string _bookId = "";

    public UIHourlyPassConfirmWindowMediator(UIHourlyPassConfirmWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        // Accepting leads back to the offer, as the info window's mediator listens for this
        // notification and shows itself again for the same book.
        window.AcceptButton.Click += (_, _) => Answer(BookPassProxy.ShowHourPassInfoWindow);
        window.RejectButton.Click += (_, _) => Answer(BookPassMediator.OnHourPassRejected);
    }

    public override bool HasAnotherCloseButton() => true;

    public void ShowFor(string bookId)
    {
        _bookId = bookId;
        Show();
    }

    private void Answer(string notification)
    {
        SendNotification(notification, _bookId);
        Close();
    }
}
