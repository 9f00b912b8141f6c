/*
 * Tests how the backend ties devices, players, profiles and payments together. For each test a new
 * server is built on an empty folder, with a clock that moves only when told to and one device
 * already installed. Tests reach a device through its token, and Move puts a device under another
 * user id, which is how signing in and out is played here. Most of them set a second device
 * against the first, to see what it is refused.
 */
using Microsoft.Extensions.Time.Testing;
using Storylamp.Backend.Api;
using Storylamp.Backend.Storage;
using Storylamp.Backend.Synchronization;

namespace Storylamp.Backend.Tests;

/// <summary>Players, and others who would like to be them.</summary>
public sealed class AccountTests : IDisposable
{
    private static readonly Profile Ada = new(1, "ada");

    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly FakeTimeProvider _clock = new();
    private readonly BackendServices _server;

    /// <summary>
    /// The token stays with the device, while the user id can change by Move; so the tests look up
    /// the device once and keep it.
    /// </summary>
    private readonly (string UserId, string Token) _mia;
    private readonly string _hers;

    public AccountTests()
    {
        _server = new BackendServices(new BackendOptions { DataFolder = _folder, Clock = _clock });
        _mia = _server.Accounts.Install("mia's");
        _hers = _server.Accounts.FindDevice(_mia.Token)!;
    }

    public void Dispose()
    {
        // The server is closed first, since its data lies in the folder.
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void An_id_to_pay_for_stays_with_its_player()
    {
        var (mia, thief) = (_server.Accounts.Install("a"), _server.Accounts.Install("b"));
        var (device, other) = (_server.Accounts.FindDevice(mia.Token)!, _server.Accounts.FindDevice(thief.Token)!);
        // The first device to claim an id keeps it. The other is refused and is left without any
        // payer.
        Assert.True(_server.Payments.TrySetPayer(device, "shown to support"));
        Assert.False(_server.Payments.TrySetPayer(other, "shown to support"));
        Assert.Null(_server.Payments.FindPayer(other));

        // Signed in with the same profile, it is one player.
        _server.Accounts.Move(thief.Token, mia.UserId);
        // Under one user id the claim succeeds, but it moves: the id belongs to one device at a
        // time, so the first no longer has it.
        Assert.True(_server.Payments.TrySetPayer(other, "shown to support"));
        Assert.Null(_server.Payments.FindPayer(device));
    }

    [Fact]
    public void What_was_paid_follows_a_device_that_lost_its_id()
    {
        var (mia, thief) = (_server.Accounts.FindDevice(_server.Accounts.Install("a").Token)!, _server.Accounts.FindDevice(_server.Accounts.Install("b").Token)!);
        _server.Payments.TrySetPayer(mia, "shown to support");
        var payment = _server.Payments.Add("shown to support", "diamonds=300", "{}", 999);
        // Taking a new id carries the open payment along. Whoever claims the old id afterwards
        // finds nothing under it.
        Assert.True(_server.Payments.TrySetPayer(mia, "new"));
        _server.Payments.TrySetPayer(thief, "shown to support");
        Assert.Empty(_server.Payments.FindOpen("shown to support"));
        Assert.Equal(payment, Assert.Single(_server.Payments.FindOpen("new")));
    }

    [Fact]
    public void A_new_profile_takes_a_long_password_and_an_old_one_keeps_its_own()
    {
        // A refused password must not become the profile's own. What decides is the isWeak flag
        // and not the length of these words: the next one is accepted and set, and from then on it
        // is right even when it is called weak.
        Assert.False(_server.Profiles.IsSecretRight(Ada, "short", _hers, isWeak: true));
        Assert.True(_server.Profiles.IsSecretRight(Ada, "long", _hers, isWeak: false));
        Assert.True(_server.Profiles.IsSecretRight(Ada, "long", _hers, isWeak: true));
    }

    /// <summary>Support was told the ID that the device showed while it was signed in; signing out gives it another one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_forgot_a_password_sets_another_one_from_their_device_and_nobody_else_does(bool signsOut)
    {
        var thief = _server.Accounts.FindDevice(_server.Accounts.Install("thief's").Token)!;
        // The first password given for a profile becomes its own, so there is now something to
        // forget.
        Assert.True(_server.Profiles.IsSecretRight(Ada, "forgotten", _hers, isWeak: false));
        Assert.True(_server.Profiles.ForgetSecret("Ada", _mia.UserId));
        // Asking again, in other capitals, finds the same profile and does no harm.
        Assert.True(_server.Profiles.ForgetSecret("ada", _mia.UserId));
        if (signsOut)
            _server.Accounts.Move(_mia.Token, "the copy's player");
        // The thief tries while the reset is open. That must neither succeed nor use it up, for
        // the next line still needs it.
        Assert.False(_server.Profiles.IsSecretRight(Ada, "mine now", thief, isWeak: false));
        Assert.True(_server.Profiles.IsSecretRight(Ada, "new", _hers, isWeak: false));
        // The reset is good for one new password; after it, only "new" is right.
        Assert.False(_server.Profiles.IsSecretRight(Ada, "newer", _hers, isWeak: false));
        Assert.False(_server.Profiles.ForgetSecret("nobody", _mia.UserId));
    }

    [Theory]
    [InlineData("ada", "ada")]
    [InlineData("ADA ", "ada")]
    [InlineData("zoë", "Zoë")]
    [InlineData("ZOË", "Zoë")]
    [InlineData("eve", "eve")]
    [InlineData("Eve", "Eve")]
    [InlineData("Nobody", "Nobody")]
    public void Capitals_make_no_other_profile_but_where_there_are_two_already(string typed, string meant)
    {
        // As an earlier version left them.
        foreach (var id in (string[])["ada", "Zoë", "eve", "Eve"])
            _server.Database.Run(connection => connection.Execute("insert into profile_secrets values (1, $1, '')", id));
        // An exact match comes first, so "eve" and "Eve" stay apart. Failing that, capitals and
        // blanks at the end are overlooked: "ADA " finds "ada". A name that nobody has comes back
        // as typed.
        Assert.Equal(new Profile(1, meant), _server.Profiles.FindMeant(new Profile(1, typed)));
        // The names are stored for 1 only, so under 3 each one stays as typed.
        Assert.Equal(new Profile(3, typed), _server.Profiles.FindMeant(new Profile(3, typed)));
    }

    /// <summary>
    /// Plays a whole day, second by second, with a sender who guesses whenever allowed. Each wrong
    /// guess has to be noted, as the check alone counts nothing here.
    /// </summary>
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
        // At most 50 in 86,400 seconds is one guess in about 29 minutes on average, yet at least
        // 20 must get through. Another sender may still guess at the same profile.
        Assert.InRange(tries, 20, 50);
        Assert.True(MayGuess("ada's own computer"));
    }

    /// <summary>
    /// Turns a refusal into false. Only ApiException counts as one; anything else fails the test.
    /// </summary>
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
