using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Play.Tests;

/// <summary>Adds up the gains and spends that the game reports, and compares the sums with what the player has.</summary>
internal sealed class WalletWatch
{
    /// <summary>What the player had since the last check, the latest last.</summary>
    private readonly HashSet<(float Diamonds, float Keys)> _seen = [(0, 0)];

    private (float Diamonds, float Keys) _sum;
    private bool _wasKilled;
    private bool _isOther;

    /// <summary>How often something was gained or spent.</summary>
    public int Changes { get; private set; }

    /// <summary>Listens to a game; the sums go on from the last one.</summary>
    public void Follow(IFacade facade)
    {
        var observer = new NotificationObserver(facade, RecSysEventsProxy.AddCurrency, RecSysEventsProxy.ConsumeCurrency,
            ResetUserProgressGDPRCommand.AnalyticsUserGDPRInfoDelete);
        observer.onNotificationReceived += notification =>
        {
            Count(notification.body);
            if (notification.body != null && Read(facade) is { } balance)
                _seen.Add(balance);
        };
        // The player goes on with other progress. What was paid in the one given up has come along, and is told of only now.
        new NotificationObserver(facade, GameStateProxy.OnStateChanged).onNotificationReceived += _ =>
        {
            (_isOther, _wasKilled) = (true, false);
            _seen.Add(Read(facade)!.Value);
        };
    }

    public void Check(IFacade facade)
    {
        if (Changes == 0 || Read(facade) is not { } balance)
            return;
        if (_wasKilled)
        {
            var start = (balance.Diamonds - _sum.Diamonds, balance.Keys - _sum.Keys);
            Assert.True(_seen.Contains(start), $"After a kill the player has {start} and not {string.Join(" or ", _seen)}.");
            (_sum, _wasKilled) = (balance, false);
        }
        if (_isOther)
            (_sum, _isOther) = (balance, false);
        Assert.Equal(_sum, balance);
        Assert.True(facade.GetPlayerMonetaryDataProxy() is { totalDiamonds: >= 0, keys: >= 0, freeDiamonds: >= 0 }, "The player has less than nothing.");
        _seen.Clear();
        _seen.Add(balance);
    }

    /// <summary>What the game did last may hold or not: the next one begins with what the player had before or after it.</summary>
    public void ExpectKill() => (_sum, _isOther, _wasKilled) = ((0, 0), false, true);

    private static (float Diamonds, float Keys)? Read(IFacade facade) =>
        facade.FindPlayerMonetaryDataProxy() is { } wallet ? (wallet.totalDiamonds, wallet.keys) : null;

    private void Count(object? change)
    {
        if (change == null)
        {
            // The player's data is deleted.
            (_sum, Changes, _wasKilled) = ((0, 0), 0, false);
            _seen.Clear();
            _seen.Add((0, 0));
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
            _sum.Diamonds += amount;
        else if (currency == Currency.Keys)
            _sum.Keys += amount;
    }
}
