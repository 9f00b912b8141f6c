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

    [Fact]
    public void An_id_to_pay_for_stays_with_its_player()
    {
        var (mia, thief) = (_server.Accounts.Install("a"), _server.Accounts.Install("b"));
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
    public void What_was_paid_follows_a_device_that_lost_its_id()
    {
        var (mia, thief) = (_server.Accounts.FindDevice(_server.Accounts.Install("a").Token)!, _server.Accounts.FindDevice(_server.Accounts.Install("b").Token)!);
        _server.Payments.TrySetPayer(mia, "shown to support");
        var payment = _server.Payments.Add("shown to support", "diamonds=300", "{}", 999);
        Assert.True(_server.Payments.TrySetPayer(mia, "new"));
        _server.Payments.TrySetPayer(thief, "shown to support");
        Assert.Empty(_server.Payments.FindOpen("shown to support"));
        Assert.Equal(payment, Assert.Single(_server.Payments.FindOpen("new")));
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
