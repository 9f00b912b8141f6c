/*
 * Adds fixed amounts to the player's wallet or empties it, and shows the balance above the
 * buttons. Each button goes through Change, which asks for a synchronisation once the wallet has
 * changed. The window stays open, so the new balance is seen at once.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.DevTools;

/// <summary>Fills and empties the wallet.</summary>
public sealed class WalletDebugPanel : DebugPanel
{
    private const string Source = "debug";
    private const int Diamonds = 100;
    private const int Keys = 15;

    public WalletDebugPanel(IFacade facade)
        : base("Wallet", facade)
    {
        AddText(() => $"{wallet.totalDiamonds} diamonds, {wallet.keys} keys");
        AddButtons(
            ($"+{Diamonds} diamonds", () => Change(() => wallet.AddDiamonds(Diamonds, Source, AddCurrencyObjectId.Debug))),
            ("No diamonds", () => Change(wallet.RemoveDiamonds)));
        AddButtons(
            ($"+{Keys} keys", () => Change(() => wallet.AddKeys(Keys, Source, AddCurrencyObjectId.Debug))),
            ("No keys", () => Change(wallet.RemoveKeys)));
    }

    private PlayerMonetaryDataProxy wallet => facade.GetPlayerMonetaryDataProxy();

    /// <summary>
    /// The change must come first, so that the request which follows it finds the new amounts in
    /// the wallet.
    /// </summary>
    private void Change(Action change)
    {
        change();
        facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
