/*
 * Signs two profiles in and out on one device and checks that diamonds, purchases and chapters
 * stay with the right one. The constructor gives bea 107 diamonds from a second device, then plays
 * as ada on the shared one up to 140 and chapter 2, so every test begins with ada signed in. Pay,
 * SignIn and SignOut drive the device and let it run on until the effects have arrived.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Sync;

/// <summary>Two sisters play on one device, each with a profile of her own.</summary>
public sealed class SharedDeviceTests : IDisposable
{
    private readonly TestGame _device = new TestGame().LaunchAgain(settings: Device.WithoutPresentForSigningIn).ReachLobby();

    public SharedDeviceTests()
    {
        using var other = new TestGame().LaunchBeside(_device).ReachLobby();
        other.BeginFirstBook();
        other.EarnDiamonds(7);
        other.SignIn("bea", "lamplight");
        other.RunFor(3);
        _device.Play();
        _device.SignIn("ada", "lamplight");
        _device.RunFor(3);
    }

    public void Dispose() => _device.Dispose();

    [AvaloniaFact]
    public void Each_gets_what_is_hers_without_a_question()
    {
        // The payment belongs to ada, who is signed in: 140 + 300 gives the 440 below. Bea comes
        // up twice to show that ada's turn in between left nothing with her.
        Pay(300);
        foreach (var (player, diamonds, chapter) in ((string, int, int)[])[("bea", 107, 1), ("ada", 440, 2), ("bea", 107, 1)])
        {
            // The key is spent just before signing out and returns in the three hours after it, so
            // this change must not count as something done while nobody was signed in.
            _device.Facade.GetPlayerMonetaryDataProxy().ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out _);
            SignOut();
            // A key comes back by itself.
            _device.Clock.Advance(TimeSpan.FromHours(3));
            _device.RunFor(3);
            SignIn(player);
            Assert.DoesNotContain("Which story goes on?", _device.Screen.Texts);
            Assert.Equal((diamonds, chapter), (_device.ReachLobby().Diamonds(), _device.ChapterToRead()));
        }
        _device.OpenSaveProgress();
        Assert.Contains("Profile: bea", _device.Screen.Texts);
    }

    [AvaloniaTheory]
    [InlineData("ada", 140)]
    [InlineData("bea", 107)]
    public void What_somebody_did_while_nobody_was_signed_in_is_a_question_and_only_what_they_paid_then_comes_along(
        string player, int diamonds)
    {
        Pay(300);
        SignOut();
        _device.SpendDiamonds(40);
        Pay(20);
        SignIn(player);
        Assert.Contains("Which story goes on?", _device.Screen.Texts);
        _device.Screen.Tap("conflict/server");
        _device.RunFor(1);
        _device.Screen.Tap("question/positive");
        _device.RunFor(3);
        // The 40 spent while signed out are dropped with the local progress, but the 20 paid then
        // are kept: ada has 140 + 20 + 300 = 460, bea 107 + 20 = 127.
        Assert.Equal(diamonds + 20 + (player == "ada" ? 300 : 0), _device.ReachLobby().Diamonds());
    }

    [AvaloniaFact]
    public void Whoever_signs_out_leaves_no_other_network_open()
    {
        _device.OpenSaveProgress();
        _device.Screen.Tap("settings/saveProgressPage/facebook");
        _device.RunFor(1);
        _device.Screen.Tap("question/positive");
        _device.EnterProfile("cleo", "lamplight");
        _device.RunFor(3);
        SignOut();
        // This asks for the password.
        SignIn("ada");
        Assert.Equal(140, _device.ReachLobby().Diamonds());
    }

    private void Pay(int diamonds)
    {
        // The amount also serves as internalId and transaction id, so two payments in one test
        // need different amounts to be different purchases.
        _device.Facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
            StoreProducts.UniversalSorted[0].sku, null,
            new PurchaseExecutor { diamonds = diamonds, source = "bundle", internalId = diamonds }.ToJson(),
            new QeltBankTransaction($"{diamonds}", "")));
        _device.RunFor(3);
    }

    private void SignIn(string player)
    {
        _device.SignIn(player, "lamplight");
        _device.RunFor(3);
    }

    private void SignOut()
    {
        _device.SignOut();
        // The message appears only after signing out has gone through, and it has to be closed
        // before the next sign-in can tap its way on.
        _device.RunUntil(() => _device.Screen.Texts.Any(text => text.Contains("stays with")));
        _device.RunFor(1);
        _device.Screen.Tap("message/close");
        _device.RunFor(1);
    }
}
