/*
 * Checks the hint that points a new player to the piggy bank: how it ends, and whether it counts
 * as seen. CloseIntroduction brings the game to the moment when the hint begins to show. From
 * there the tests tap, press Escape or block the bank, then compare whether the overlay is there
 * and the tutorial is completed.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class TutorialOverlayTests : IDisposable
{
    private const string Settings = """
        { "broadcasts": [{ "type": "piggy_bank", "id": "pig-1", "payload": {
            "totalSize": 500, "checkpoints": [100, 300], "checkpointRewards": [10, 30], "rewardFreeChoice": 1, "rewardPaidChoice": 5,
            "defaultPurchaseSku": "app.storylamp.250_diamonds", "purchasingSkus": ["app.storylamp.250_diamonds"] } }] }
        """;

    private readonly TestGame _game = new();

    /// <summary>
    /// The mediator is registered before the overlay is visible, so this tells whether a hint
    /// exists, not whether it can be seen yet.
    /// </summary>
    private bool IsOverlayThere => _game.Facade.HasMediator(TutorialOverlayMediator.Name);

    private UIPiggyBankButtonMediator Icon => _game.Facade.GetUIPiggyBankButtonMediator();

    private PiggyBankProxy Bank => _game.Facade.GetPiggyBankProxy();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_tap_on_the_piggy_bank_ends_the_hint_and_opens_what_the_icon_opens()
    {
        CloseIntroduction();
        // Comes a tenth of a second after the hint appeared, too early to count, so the tutorial
        // is still open a second later.
        _game.Screen.TapAtOnce(Icon.Icon);
        _game.RunFor(1);
        Assert.False(Bank.IsTutorialCompleted());
        _game.Screen.Tap(Icon.Icon);
        _game.RunFor(0.2);
        Assert.True(_game.Facade.GetUIPiggyBankInfoWindowMediator().window.IsVisible);
        _game.RunFor(0.3);
        Assert.Equal((false, true), (IsOverlayThere, Bank.IsTutorialCompleted()));
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_seen_the_hint_can_leave_it_and_is_not_shown_it_again(bool withEscape)
    {
        CloseIntroduction();
        _game.RunFor(1);
        if (withEscape)
            _game.Screen.Press(PhysicalKey.Escape);
        else
            _game.Screen.Tap(new Point(540, 1800));
        _game.RunFor(1);
        Assert.Equal((false, true), (IsOverlayThere, Bank.IsTutorialCompleted()));
        Assert.False(_game.Facade.GetUIPiggyBankInfoWindowMediator().window.IsVisible);
    }

    [AvaloniaFact]
    public void A_hint_whose_control_has_gone_ends_and_comes_again()
    {
        CloseIntroduction();
        _game.RunFor(1);
        // Blocking the bank takes away the icon the hint points to. The player has not dealt with
        // the hint, so it must not count as completed.
        Bank.SetBlockedBy("LuckyOfferProxy", true);
        _game.RunFor(1);
        Assert.Equal((false, false), (IsOverlayThere, Bank.IsTutorialCompleted()));
    }

    /// <summary>The hint has just begun to show then.</summary>
    private void CloseIntroduction()
    {
        // Has to be written before LaunchAgain, which starts the game with this progress: one
        // chapter played and not a first launch.
        _game.Host.Files.SaveObjectToFile(
            Path.Combine(_game.Host.PlayerFolder, "plthr"), new PlayerPlaythroughProgressVO { isFirstLaunch = false, totalChaptersPlayed = 1 });
        _game.LaunchAgain(settings: Settings).RunToLobby();
        _game.RunFor(1);
        _game.Screen.Tap("piggy_bank_promo/close");
        var overlay = _game.Facade.GetTutorialOverlayMediator().Overlay;
        _game.RunUntil(() => overlay.IsVisible);
        _game.RunFor(0.1);
    }
}
