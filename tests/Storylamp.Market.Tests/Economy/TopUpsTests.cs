/*
 * Plays out payments made outside the game: Pay puts one on the test server, the running game
 * fetches it at an update, and the wallet shows what was given. Start launches a game with top-ups
 * switched on and brings it to the lobby, so that a test only has to pay and let time run. A
 * second game on the same data shows what outlasts the first.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Backend.WebShop;

namespace Storylamp.Game.Tests.Economy;

public sealed class TopUpsTests : IDisposable
{
    private const string Settings = """
        { "remoteConfig": { "top_ups_config": { "enabled": true, "isProfileButtonEnabled": true, "timeBetweenUpdatesSeconds": 5,
            "url": "https://shop.example" } } }
        """;

    private readonly TestGame _game = Start(new TestGame());

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Payments_arrive_by_themselves_and_a_bad_one_keeps_none_back()
    {
        var diamonds = _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;
        var unreadable = Pay("nonsense");
        var newer = Pay("""{ "version": "99.0.0", "rewards": [{ "type": 0, "amount": 1000 }] }""");
        Pay("""{ "version": "1.0.0", "rewards": [] }""");
        Pay("""{ "version": "1.0.0", "rewards": [{ "type": 0, "amount": 300 }] }""");
        Pay("""{ "version": "1.0.0", "rewards": [{ "type": 0, "amount": 20 }, { "type": 2, "amount": 1 }] }""");
        _game.RunFor(10);
        // Only the 300 are there yet: the 20 of the last payment come after the purchase window
        // has been closed.
        Assert.Equal(diamonds + 300, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        _game.Facade.GetUIPurchaseCompletedWindowDefaultMediator().Close();
        _game.RunFor(10);

        Assert.Equal(diamonds + 320, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Contains("Update needed", _game.Screen.Texts);
        // Two of the five payments were given. The unreadable one, the one for version 99.0.0 and
        // the one without rewards stay open.
        Assert.Equal(3, _game.Server.Payments.FindOpen(_game.Host.Device.UniqueIdentifier).Count);
        Assert.StartsWith("Bad payload", _game.Server.Payments.Find(_game.Host.Device.UniqueIdentifier, unreadable.Id)!.Error);
        // A payload for a newer version is no error: it stays open for a game that has been
        // updated.
        Assert.Null(_game.Server.Payments.Find(_game.Host.Device.UniqueIdentifier, newer.Id)!.Error);
        Assert.Equal(9.99 * 2, _game.Facade.GetPlayerPlaythroughProgressProxy().GetTotalMoneySpent(), 2);
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_given_before_the_game_ended_is_not_given_again(bool isRecordLost)
    {
        var diamonds = _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;
        // The server refuses to consume the payment, so the first game ends with it still in
        // progress.
        _game.Server.Faults.Add(new FaultSettings { Method = "consumePayment", Status = 500 });
        Pay("""{ "version": "1.0.0", "rewards": [{ "type": 0, "amount": 300 }] }""");
        _game.RunUntil(() => _game.Facade.GetTopUpsProxy().proxyData.inProgressPaymentId.Length > 0);
        if (isRecordLost)
        {
            // With the id gone from the record, something else must keep the next game from giving
            // the 300 again.
            _game.Facade.GetTopUpsProxy().Reset();
            _game.Facade.GetTopUpsProxy().Save();
        }

        using var next = Start(new TestGame(_game.Data));
        next.RunFor(10);
        Assert.Equal(diamonds + 300, next.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Empty(next.Server.Payments.FindOpen(next.Host.Device.UniqueIdentifier));
        Assert.Equal("", next.Facade.GetTopUpsProxy().proxyData.inProgressPaymentId);
    }

    [AvaloniaFact]
    public void A_payment_arrives_at_once_also_where_the_server_wants_another_token()
    {
        var diamonds = _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;
        _game.Facade.GetGameStateMetadataProxy().UpdateToken("refused");
        Pay("""{ "version": "1.0.0", "rewards": [{ "type": 0, "amount": 300 }] }""");
        // Seven seconds are more than one update interval of 5 and less than two, so the refused
        // token may not cost a whole further round.
        _game.RunFor(7);
        Assert.Equal(diamonds + 300, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    private static TestGame Start(TestGame game)
    {
        game.LaunchAgain(settings: Settings).RunToLobby();
        game.RunFor(2);
        return game;
    }

    private Payment Pay(string payload) => _game.Server.Payments.Add(_game.Host.Device.UniqueIdentifier, "sku", payload, cents: 999);
}
