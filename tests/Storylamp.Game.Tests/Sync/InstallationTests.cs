/*
 * Checks how a device gets its account on the server and keeps it when the token is lost, unknown
 * or older than the device's secret. GameStateMetadataProxy holds the user id and token,
 * SynchronizationWrapperMediator installs, and the server's account store is asked directly which
 * user a token belongs to. The proxy has to be registered before the mediator is used.
 */
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

public sealed class InstallationTests
{
    [Fact]
    public void A_device_keeps_its_player_also_when_the_token_was_lost()
    {
        using var game = new TestGame().StartServerTime();
        var metadata = new GameStateMetadataProxy(game.Facade);
        game.Facade.RegisterProxy(metadata);
        var account = new SynchronizationWrapperMediator(game.Facade);

        Assert.True(game.Run(account.InstallIfNeeded));
        var (user, token) = (metadata.GetUserId(), metadata.GetToken());
        // An empty token stands for a lost one, and makes the next InstallIfNeeded ask the server
        // again.
        metadata.UpdateToken("");
        Assert.True(game.Run(account.InstallIfNeeded));

        Assert.Equal(user, metadata.GetUserId());
        // The same player gets a new token, and the old one stops working.
        Assert.Equal(user, game.Server.Accounts.FindUser(metadata.GetToken()!));
        Assert.Null(game.Server.Accounts.FindUser(token!));
    }

    [Fact]
    public void A_device_of_an_earlier_version_keeps_its_player_and_token_and_then_has_a_secret()
    {
        using var game = new TestGame().StartServerTime();
        var metadata = new GameStateMetadataProxy(game.Facade);
        game.Facade.RegisterProxy(metadata);
        // Makes the account directly on the server, so the device knows a token but has no secret,
        // as after an earlier version.
        var (user, token) = game.Server.Accounts.Install();
        metadata.UpdateToken(token);

        Assert.True(game.Run(new SynchronizationWrapperMediator(game.Facade).InstallIfNeeded));
        // Only the token was stored, so the user id must have come from the server, while the
        // token stays as it was.
        Assert.Equal((user, token), (metadata.GetUserId(), metadata.GetToken()));
        metadata.UpdateToken("");
        // A new mediator remembers nothing, so the player can be found again only by what the
        // first install has left behind.
        Assert.True(game.Run(new SynchronizationWrapperMediator(game.Facade).InstallIfNeeded));
        Assert.Equal(user, metadata.GetUserId());
    }

    [Fact]
    public void A_server_that_does_not_know_the_player_gets_to_know_them()
    {
        using var game = new TestGame().StartServerTime();
        var metadata = new GameStateMetadataProxy(game.Facade);
        game.Facade.RegisterProxy(metadata);
        game.Facade.RegisterMediator(new SynchronizationWrapperMediator(game.Facade));
        metadata.UpdateToken("of another server");

        // Three requests meet the unknown token at once. Each handles the error, and together they
        // must leave one token that the server knows.
        game.Run(() => Task.WhenAll(Ask(), Ask(), Ask()));
        Assert.NotNull(game.Server.Accounts.FindUser(metadata.GetToken()!));
        // Deleting works only for an account that really exists on this server.
        Assert.True(game.Run(game.Facade.GetSynchronizationWrapperMediator().DeleteUserDataAsync));

        Task Ask() => new GetPersonalizedMessagesRequest { syncToken = metadata.GetToken() }.SendAndHandleTokenErrorsAsync(game.Facade);
    }

    [Fact]
    public void The_server_knows_a_device_by_the_id_that_players_tell_support()
    {
        using var game = new TestGame();
        Assert.Equal(game.Host.Device.UniqueIdentifier, new DeviceIdStorage(game.Host.Preferences).GetDeviceId());
    }

    [Fact]
    public void Without_a_connection_the_next_start_tries_again()
    {
        using var game = new TestGame().StartServerTime();
        game.Facade.RegisterProxy(new GameStateMetadataProxy(game.Facade));
        var account = new SynchronizationWrapperMediator(game.Facade);
        // Times = 1 uses the fault up with the first request, so the second call gets through.
        game.Server.Faults.Add(new Backend.Settings.FaultSettings { Method = "sync/install", Status = 404, Times = 1 });

        Assert.False(game.Run(account.InstallIfNeeded));
        Assert.True(game.Run(account.InstallIfNeeded));
    }
}
