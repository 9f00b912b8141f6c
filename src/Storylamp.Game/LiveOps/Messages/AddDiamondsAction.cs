/*
 * Makes diamonds a message's present by telling RewardAction which balance, item type, counter and
 * window element to use.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

public sealed class AddDiamondsAction(IFacade facade) : RewardAction(facade)
{
    /// <summary>
    /// Messages choose the action by this text in action_name; it must stay constant, as FindSlips
    /// matches on it.
    /// </summary>
    public const string Name = "add_diamonds";

    public override string name => Name;

    public override RewardType rewardType => RewardType.Diamonds;

    protected override int Amount => wallet.totalDiamonds;

    protected override PurchaseItemVO.Type ItemType => PurchaseItemVO.Type.Diamonds;

    protected override void SetCounterActive(TopMenuPanelMediator topMenu, bool active) =>
        topMenu.SetCurrencyActive(active, hasTickets: false);

    protected override RewardUIHolder StartOf(UIPersonalizedMessageWindowMediator window) => window.GetDiamondsRewardUI();
}
