/*
 * Redeems support codes and checks that a present arrives exactly once, even if the server's
 * answer gets lost on the way. Some tests go through the help page with OpenPage and the keyboard;
 * the one about the lost answer calls the proxy through Use. Codes are issued and faults are set
 * directly on the game's test server.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Backend.Settings;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Tests.Economy;

public sealed class SupportCodeTests : IDisposable
{
    private readonly TestGame _game = new TestGame().StartInLobby();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_code_brings_its_present_once()
    {
        var code = _game.Server.SupportCodes.Issue("""{ "diamonds": 50 }""");
        var (diamonds, keys) = (Wallet.totalDiamonds, Wallet.keys);
        OpenPage();

        // The code is typed in small letters with spaces, an invisible zero-width space and a full
        // stop, as it may look when copied from a message, and must still be recognised.
        Assert.Contains("The code worked. Enjoy!", Enter($" {code[..5].ToLowerInvariant()} \u200B{code[5..]}. "));
        Assert.Equal((diamonds + 50, keys), (Wallet.totalDiamonds, Wallet.keys));
        Assert.Contains("This code has already been used.", Enter(code));
        Assert.Contains("We don't know this code. Is every letter right?", Enter("HELLO"));
        Assert.Equal(diamonds + 50, Wallet.totalDiamonds);
    }

    [AvaloniaFact]
    public void A_present_whose_answer_got_lost_comes_with_the_next_attempt_however_late()
    {
        var keys = Wallet.keys;
        var code = _game.Server.SupportCodes.Issue("""{ "keys": 3 }""");
        _game.Server.Faults.Add(new FaultSettings { Method = "consumePromoCode", Status = 500 });
        Assert.False(Use(code).IsUsed);
        // The failed attempt has to leave its guid behind under the code; without it this lookup
        // throws.
        var attempt = _game.Facade.GetPromoCodesProxy().proxyData.cachedGuidsMap[code].guid;
        // Uses the code on the server under the same guid, as if the request had got through and
        // just the answer was lost.
        _game.Server.SupportCodes.Use(code, attempt);

        _game.Server.Faults.Clear();
        _game.Clock.Advance(TimeSpan.FromDays(30));
        // Reads the saved state again, so the guid must have survived on the disk and for 30 days.
        // With it the server recognises the old attempt and hands out the present, and a further
        // attempt is refused.
        _game.Facade.GetPromoCodesProxy().LoadOrReset();
        Assert.True(Use(code.ToLowerInvariant()).IsUsed);
        Assert.False(Use(code).IsUsed);
        Assert.Equal(keys + 3, Wallet.keys);
    }

    [AvaloniaFact]
    public void A_silent_server_is_given_up_soon()
    {
        _game.Server.Faults.Add(new FaultSettings { Method = "consumePromoCode", DelaySeconds = 1000 });
        OpenPage();
        _game.Screen.Type("HELLO");
        _game.Screen.Press(PhysicalKey.Enter);
        // The answer would take 1000 seconds; within 25 there must be a message that the player
        // can close.
        _game.RunFor(25);
        Assert.NotNull(_game.Host.Buttons.GetButtonById("message/close"));
    }

    private void OpenPage()
    {
        foreach (var button in (string[])["navigation/settings", "settings/help", "settings/helpPage/code"])
        {
            _game.Screen.Tap(button);
            _game.RunFor(1);
        }
    }

    private (bool IsUsed, string Message) Use(string code) => _game.Run(() => _game.Facade.GetPromoCodesProxy().Use(code));

    /// <summary>What can be read when the server has answered. The keyboard alone must do.</summary>
    private IReadOnlyList<string> Enter(string code)
    {
        _game.Screen.Type(code);
        _game.Screen.Press(PhysicalKey.Enter);
        _game.RunFor(2);
        // The texts are taken before Escape closes the message. The second after that lets it go,
        // so that the next code can be typed without a tap.
        var texts = _game.Screen.Texts;
        _game.Screen.Press(PhysicalKey.Escape);
        _game.RunFor(1);
        return texts;
    }
}
