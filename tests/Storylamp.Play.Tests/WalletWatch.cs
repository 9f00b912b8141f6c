using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Play.Tests;

/// <summary>Adds up the gains and spends that the game reports, and compares the sums with what the player has.</summary>
internal sealed class WalletWatch
{
    private float _diamonds;
    private float _keys;
    private bool _isKnown = true;

    /// <summary>How often something was gained or spent.</summary>
    public int Changes { get; private set; }

    /// <summary>Listens to a game; the sums go on from the last one.</summary>
    public void Follow(IFacade facade)
    {
        var observer = new NotificationObserver(facade, RecSysEventsProxy.AddCurrency, RecSysEventsProxy.ConsumeCurrency,
            ResetUserProgressGDPRCommand.AnalyticsUserGDPRInfoDelete);
        observer.onNotificationReceived += notification => Count(notification.body);
    }

    public void Check(IFacade facade)
    {
        if (Changes == 0 || !facade.HasProxy(PlayerMonetaryDataProxy.Name))
            return;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        if (!_isKnown)
            (_diamonds, _keys, _isKnown) = (wallet.totalDiamonds, wallet.keys, true);
        Assert.Equal((_diamonds, _keys), (wallet.totalDiamonds, wallet.keys));
        Assert.True(wallet is { totalDiamonds: >= 0, keys: >= 0, freeDiamonds: >= 0 }, "The player has less than nothing.");
    }

    /// <summary>The sums begin anew: a kill came between a change and its report.</summary>
    public void Forget() => _isKnown = false;

    private void Count(object? change)
    {
        if (change == null)
        {
            // The player's data is deleted.
            (_diamonds, _keys, Changes) = (0, 0, 0);
            return;
        }
        Changes++;
        var (currency, amount) = change switch
        {
            QeltRecommendationsAddCurrencyVO gain => (gain.currency, gain.amount),
            QeltRecommendationsConsumeCurrencyVO spend => (spend.currency, -spend.amount),
            _ => throw new ArgumentException($"{change}"),
        };
        if (currency == Currency.Diamonds)
            _diamonds += amount;
        else if (currency == Currency.Keys)
            _keys += amount;
    }
}
