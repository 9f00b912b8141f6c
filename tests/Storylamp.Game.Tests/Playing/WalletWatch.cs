/*
 * Keeps a running sum of diamonds and keys from the game's currency notifications, which Count
 * receives as they are sent, and holds it against the wallet when Check is called. It must be
 * created before the first change is reported, or the sums lack that change for good.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Tests.Playing;

/// <summary>Adds up the gains and spends that the game reports, and compares the sums with what the player has.</summary>
internal sealed class WalletWatch
{
    private readonly IFacade _facade;
    private float _diamonds;
    private float _keys;

    public WalletWatch(IFacade facade)
    {
        _facade = facade;
        var observer = new NotificationObserver(facade, RecSysEventsProxy.AddCurrency, RecSysEventsProxy.ConsumeCurrency);
        observer.onNotificationReceived += notification => Count(notification.body!);
    }

    /// <summary>How often something was gained or spent.</summary>
    public int Changes { get; private set; }

    public void Check()
    {
        // Until something is reported there is no sum to compare. From then on the sums, which
        // began at zero, must equal the whole wallet, so a starting balance has to be reported as
        // a gain too.
        if (Changes == 0)
            return;
        var wallet = _facade.GetPlayerMonetaryDataProxy();
        Assert.Equal((_diamonds, _keys), (wallet.totalDiamonds, wallet.keys));
        Assert.True(wallet is { totalDiamonds: >= 0, keys: >= 0, freeDiamonds: >= 0 }, "The player has less than nothing.");
    }

    private void Count(object change)
    {
        Changes++;
        var (currency, amount) = change switch
        {
            QeltRecommendationsAddCurrencyVO gain => (gain.currency, gain.amount),
            QeltRecommendationsConsumeCurrencyVO spend => (spend.currency, -spend.amount),
            _ => throw new ArgumentException($"{change}"),
        };
        // A gain of 10 diamonds and a spend of 3 leave 7 and two changes. Other currencies count
        // as changes but enter neither sum.
        if (currency == Currency.Diamonds)
            _diamonds += amount;
        else if (currency == Currency.Keys)
            _keys += amount;
    }
}
