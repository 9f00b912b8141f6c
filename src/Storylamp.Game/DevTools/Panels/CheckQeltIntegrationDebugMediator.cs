/*
 * Leads a tester through a purchase and a restore, then checks the integration and puts the report
 * on the clipboard. RunAsync makes the whole tour: two prompts to confirm, a test purchase, the
 * restore and at last CheckAsync, which CheckIntegration can also start alone. The waits between
 * the steps run on the game loop.
 */
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Goes through the publisher's services with the tester, and copies their report.</summary>
public sealed class CheckQeltIntegrationDebugMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "CheckQeltIntegrationDebugMediator";

    private const string Title = "QELT";
    private const string TestProduct = StoreProducts.ApplicationId + ".20_diamonds";
    private const double SecondsToBuy = 60;

    public void CheckIntegration() => facade.host.Loop.Start(CheckAsync);

    public void RunIntegrationTestAsync() => facade.host.Loop.Start(RunAsync);

    private async Task RunAsync()
    {
        var loop = facade.host.Loop;
        Tell("Starting QELT integration test");
        await loop.RealSeconds(1);
        // The first message was shown with canClose off, so it is closed from here before the
        // prompts begin.
        facade.GetCommonMessagePanelMediator().ForceClose(null, withAnimation: true);
        await Ask("Emulate Android purchase source.\nClick the button when it is done");
        await Ask("The product purchase will be launched.\nIt can be declined. Successful purchase is not required");
        Tell("Purchasing product");
        // False means only that no answer came in time; a purchase that failed or was cancelled
        // still goes on to the restore.
        if (!await Purchase())
        {
            Tell("There was some error. Integration test stopped", canClose: true);
            return;
        }
        Tell("Restoring purchases");
        facade.GetQeltControllerMediator().RestorePurchase();
        // RestorePurchase is not awaited, so the check is held back for two seconds.
        await loop.RealSeconds(2);
        await CheckAsync();
    }

    private async Task CheckAsync()
    {
        await facade.host.Canvas.CopyToClipboard(await facade.GetQeltControllerMediator().CheckIntegrationAsync());
        Tell("Integration checked. Result was copied to clipboard", canClose: true);
    }

    /// <summary>True as soon as the store has answered, whatever it says.</summary>
    private async Task<bool> Purchase()
    {
        var hasAnswered = false;
        // Listens before the purchase is launched, so that an answer given at once is not missed,
        // and stops when the method ends, by an answer or by the timeout.
        using var answers = new NotificationObserver(
            facade, QeltController.PurchaseSuccess, QeltController.PurchaseFailed, QeltController.PurchaseCancelled);
        answers.onNotificationReceived += _ => hasAnswered = true;
        facade.GetQeltControllerMediator().PurchaseProduct(TestProduct, "");
        // Launched at 100 s of unscaled time, the wait gives up at 160 s.
        var end = facade.host.Loop.UnscaledTime + SecondsToBuy;
        await facade.host.Loop.Until(() => hasAnswered || facade.host.Loop.UnscaledTime >= end);
        return hasAnswered;
    }

    private void Tell(string message, bool canClose = false) =>
        facade.GetCommonMessagePanelMediator().ShowMessageWithTitle(message, Title, canClose);

    private Task Ask(string message) => facade.GetCustomMessageWindowMediator().ShowMessageAsync(message, "OK");
}
