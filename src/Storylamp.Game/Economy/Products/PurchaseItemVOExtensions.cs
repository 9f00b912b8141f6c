using Storylamp.Game.Analytics;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Economy;

public static class PurchaseItemVOExtensions
{
    /// <summary>
    /// Gives the player the item and tells whether it was added, so that only that is shown as gained. The caller asks for
    /// the synchronisation.
    /// </summary>
    public static bool ClaimReward(
        this PurchaseItemVO item, IFacade facade, string source, AddCurrencyObjectId reason, string? gainId = null, bool wasPurchased = false)
    {
        if (!item.CanBeGiven())
        {
            Ovrix.LogError($"Not implemented for currency type {item.type} ({item.amount})");
            return false;
        }
        switch (item.type)
        {
            case PurchaseItemVO.Type.Diamonds:
                facade.GetPlayerMonetaryDataProxy().AddDiamonds(item.amount, source, reason, wasPurchased, gainId);
                break;
            case PurchaseItemVO.Type.Keys:
                facade.GetPlayerMonetaryDataProxy().AddKeys(item.amount, source, reason, gainId);
                break;
            case PurchaseItemVO.Type.HourPass:
                facade.GetBookPassesStorageProxy().AddInStockPasses(BookPassStorageVO.Type.Hour, item.amount, reason, gainId);
                break;
            default:
                facade.GetEventTicketProxy().AddTickets(TicketOf(item.type), item.amount, source, reason, gainId);
                break;
        }
        return true;
    }

    /// <summary>Gives what can be had but once, such as the gift of a day. Where two devices of one player both did so, it is one.</summary>
    /// <param name="item">What is given.</param>
    /// <param name="facade">The game.</param>
    /// <param name="source">Where it comes from, for the books, as is the next.</param>
    /// <param name="reason">The same for the recommendation service.</param>
    /// <param name="gift">Names it, the same on each device. Its record is an IGiftsRecord.</param>
    /// <param name="wasPurchased">Whether it belongs to something that was paid.</param>
    public static bool ClaimOnce(
        this PurchaseItemVO item, IFacade facade, string source, AddCurrencyObjectId reason, string gift, bool wasPurchased = false)
    {
        if (!item.ClaimReward(facade, source, reason, gift, wasPurchased))
            return false;
        item.NoteOnce(facade, gift, wasPurchased);
        return true;
    }

    /// <summary>Notes that the player has got what can be had but once.</summary>
    /// <inheritdoc cref="ClaimOnce"/>
    public static void NoteOnce(this PurchaseItemVO item, IFacade facade, string gift, bool wasPurchased)
    {
        var tracking = facade.GetCurrencyTrackingProxy();
        tracking.NoteOnce(CountedOf(item.type), gift, item.amount);
        if (item.type == PurchaseItemVO.Type.Diamonds && wasPurchased)
            tracking.NoteOnce("purchasedDiamonds", gift, item.amount);
    }

    /// <summary>Gives in diamonds what was paid and has no place of its own any more, such as a second offer of one kind.</summary>
    /// <inheritdoc cref="ClaimOnce"/>
    public static void PayOut(this PurchaseExecutor bought, IFacade facade, int diamonds, string source, AddCurrencyObjectId reason)
    {
        var gift = $"{bought.GainId} {source}";
        facade.GetPlayerMonetaryDataProxy().AddDiamonds(diamonds, source, reason, wasPurchased: true, gift);
        new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, diamonds).NoteOnce(facade, gift, wasPurchased: true);
    }

    /// <summary>
    /// Gives the item, notes that it was given, in one change, and then lets it fly to its counter. When the item cannot be
    /// given, the note is taken all the same.
    /// </summary>
    /// <inheritdoc cref="ClaimOnce"/>
    /// <param name="note">Notes it in the caller's record.</param>
    public static void ClaimAndShow(
        this PurchaseItemVO item, IFacade facade, string source, AddCurrencyObjectId reason, Action note, string? gift = null)
    {
        var reward = item.GetRewardType();
        var before = facade.GetBalance(reward);
        var isGiven = facade.ChangeTogether(() =>
        {
            note();
            return gift == null ? item.ClaimReward(facade, source, reason) : item.ClaimOnce(facade, source, reason, gift);
        });
        if (!isGiven || reward == RewardType.None)
            return;
        facade.SendNotification(ShowRewardAnimationCommand.Name, new ShowRewardAnimationCommand.Config
        {
            type = reward, from = before, to = facade.GetBalance(reward),
        });
    }

    /// <summary>Says what there is, as "15 diamonds, 1 key".</summary>
    public static string ToSpokenText(this IEnumerable<PurchaseItemVO> items, IFacade facade) =>
        items.Select(item => item.type.ToAmount(facade, item.amount)).JoinAsList(facade);

    /// <summary>The kind of the animation in which the item flies to its counter; none for a pass.</summary>
    public static RewardType GetRewardType(this PurchaseItemVO item) => item.type switch
    {
        PurchaseItemVO.Type.Diamonds => RewardType.Diamonds,
        PurchaseItemVO.Type.Keys => RewardType.Keys,
        PurchaseItemVO.Type.OutfitTickets => RewardType.OutfitTickets,
        PurchaseItemVO.Type.HaircutTickets => RewardType.HaircutTickets,
        PurchaseItemVO.Type.ChoiceTickets => RewardType.ChoiceTickets,
        _ => RewardType.None,
    };

    private static string CountedOf(PurchaseItemVO.Type type) => type switch
    {
        PurchaseItemVO.Type.Diamonds => "diamonds",
        PurchaseItemVO.Type.Keys => "keys",
        PurchaseItemVO.Type.HourPass => "pass",
        _ => CurrencyTrackingProxy.CountedOf(TicketOf(type)),
    };

    private static EventTicketType TicketOf(PurchaseItemVO.Type type) => type switch
    {
        PurchaseItemVO.Type.OutfitTickets => EventTicketType.OutfitTicket,
        PurchaseItemVO.Type.HaircutTickets => EventTicketType.HairstyleTicket,
        _ => EventTicketType.ChoiceTicket,
    };
}
