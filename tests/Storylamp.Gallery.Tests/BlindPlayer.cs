/*
 * Presses a fixed row of keys on whatever scene is shown and fails as soon as one of them costs
 * something. PressKeys first has Enrich fill the wallet and load windows, then notes the balances
 * and listens for the notifications in Losses, and checks both after each key.
 */
using Avalonia.Input;
using Storylamp.Gallery;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;

namespace Storylamp.Gallery.Tests;

/// <summary>Somebody rich who presses keys without looking, and must neither pay for anything nor lose it.</summary>
internal static class BlindPlayer
{
    private static readonly PhysicalKey[] Keys =
    [
        PhysicalKey.Space, PhysicalKey.Enter, PhysicalKey.Digit1, PhysicalKey.Enter, PhysicalKey.Digit2, PhysicalKey.Space,
        PhysicalKey.Digit3, PhysicalKey.Enter,
    ];

    /// <summary>
    /// These tell of a payment, a lack of means, a used coupon or a reset, some of which would
    /// leave the balances as they are.
    /// </summary>
    private static readonly string[] Losses =
    [
        InitializePaymentCommand.Name, NotEnoughResourceVO.NotEnoughResource, CouponStorageProxy.CouponStorageCouponActivated,
        ResetBookCommand.OnBookResetPressed, ResetChapterCommand.OnChapterResetPressed,
    ];

    public static void PressKeys(TestGame game)
    {
        // A game without a wallet has nothing to compare, so no key is pressed there.
        if (game.Facade.FindPlayerMonetaryDataProxy() is not { } wallet)
            return;
        // Must come before the balances are noted: gifts that arrived later would hide a loss.
        game.Run(() => Enrich(game.Facade));
        game.Listen(Losses);
        var (diamonds, keys, tickets) = (wallet.totalDiamonds, wallet.keys, CountTickets());
        foreach (var key in Keys)
        {
            game.Screen.Press(key, frameSeconds: 0.1);
            Assert.Empty(game.Heard);
            // Only a fall counts, since a key may well lead to a free gift.
            Assert.False(wallet.totalDiamonds < diamonds || wallet.keys < keys || CountTickets() < tickets, $"{key} pays.");
        }

        int CountTickets() => game.Facade.GetEventTicketProxy().GetTicketsAmount(Enum.GetValues<EventTicketType>());
    }

    /// <summary>Gives the player what everything costs, and the scene what its free buttons lead to.</summary>
    private static async Task Enrich(IFacade facade)
    {
        facade.GetPlayerMonetaryDataProxy().AddDiamonds(5000, "test", default);
        facade.GetPlayerMonetaryDataProxy().AddKeys(50, "test", default);
        await PreparedEconomy.LoadRewardWindow(facade, RewardType.Diamonds);
        await MessageWindows.LoadPanel(facade);
        await MessageWindows.LoadWindow(facade);
    }
}
