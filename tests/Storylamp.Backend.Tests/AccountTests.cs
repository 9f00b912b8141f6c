using Microsoft.Extensions.Time.Testing;
using Storylamp.Backend.Api;
using Storylamp.Backend.Synchronization;

namespace Storylamp.Backend.Tests;

/// <summary>Players, and others who would like to be them.</summary>
public sealed class AccountTests : IDisposable
{
    private static readonly Profile Ada = new(1, "ada");

    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly FakeTimeProvider _clock = new();
    private readonly BackendServices _server;

    public AccountTests() => _server = new BackendServices(new BackendOptions { DataFolder = _folder, Clock = _clock });

    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(null, null)]
    [InlineData("guess", null)]
    [InlineData("guess", "guess")]
    public void The_id_of_a_device_opens_nothing(string? secret, string? token)
    {
        var mia = _server.Accounts.Install("id in a log", "secret");
        var old = _server.Accounts.Install("id of an old game");
        _server.States.Put(old.UserId, []);

        Assert.NotEqual(mia.UserId, _server.Accounts.Install("id in a log", secret, token).UserId);
        Assert.NotEqual(old.UserId, _server.Accounts.Install("id of an old game", secret, token).UserId);
        Assert.Equal((mia.UserId, old.UserId), (_server.Accounts.FindUser(mia.Token), _server.Accounts.FindUser(old.Token)));
    }

    [Fact]
    public void An_id_to_pay_for_stays_with_its_player()
    {
        var (mia, thief) = (_server.Accounts.Install("mia", "a"), _server.Accounts.Install("thief", "b"));
        var (device, other) = (_server.Accounts.FindDevice(mia.Token)!, _server.Accounts.FindDevice(thief.Token)!);
        Assert.True(_server.Payments.TrySetPayer(device, "shown to support"));
        Assert.False(_server.Payments.TrySetPayer(other, "shown to support"));
        Assert.Null(_server.Payments.FindPayer(other));

        // Signed in with the same profile, it is one player.
        _server.Accounts.Move(thief.Token, mia.UserId);
        Assert.True(_server.Payments.TrySetPayer(other, "shown to support"));
        Assert.Null(_server.Payments.FindPayer(device));
    }

    [Fact]
    public void A_new_profile_takes_a_long_password_and_an_old_one_keeps_its_own()
    {
        Assert.False(_server.Profiles.IsSecretRight(Ada, "short", "mia", isWeak: true));
        Assert.True(_server.Profiles.IsSecretRight(Ada, "long", "mia", isWeak: false));
        Assert.True(_server.Profiles.IsSecretRight(Ada, "long", "mia", isWeak: true));
    }

    [Fact]
    public void Who_forgot_a_password_sets_another_one_and_nobody_else_does()
    {
        Assert.True(_server.Profiles.IsSecretRight(Ada, "forgotten", "mia", isWeak: false));
        Assert.True(_server.Profiles.ForgetSecret("ada", "mia"));
        Assert.False(_server.Profiles.IsSecretRight(Ada, "mine now", "thief", isWeak: false));
        Assert.True(_server.Profiles.IsSecretRight(Ada, "new", "mia", isWeak: false));
        Assert.False(_server.Profiles.IsSecretRight(Ada, "newer", "mia", isWeak: false));
        Assert.False(_server.Profiles.ForgetSecret("nobody", "mia"));
    }

    [Fact]
    public void Guesses_cost_their_sender_time_and_nobody_else()
    {
        var tries = 0;
        for (var second = 0; second < 24 * 60 * 60; second++)
        {
            if (MayGuess("thief"))
            {
                _server.Guesses.NoteWrong(Ada, "thief");
                tries++;
            }
            _clock.Advance(TimeSpan.FromSeconds(1));
        }
        Assert.InRange(tries, 20, 50);
        Assert.True(MayGuess("ada's own computer"));
    }

    private bool MayGuess(string sender)
    {
        try
        {
            _server.Guesses.Check(Ada, sender);
            return true;
        }
        catch (ApiException)
        {
            return false;
        }
    }
}
