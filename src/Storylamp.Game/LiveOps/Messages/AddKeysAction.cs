/*
 * Makes keys a message's present by telling RewardAction which balance, item type, counter and
 * window element to use.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

public sealed class AddKeysAction(IFacade facade) : RewardAction(facade)
{
    /// <summary>
    /// Compared exactly with a message's action_name, so changing it leaves messages already
    /// written without their action.
    /// </summary>
    public const string Name = "add_keys";

    public override string name => Name;

    public override RewardType rewardType => RewardType.Keys;

    protected override int Amount => wallet.keys;

    protected override PurchaseItemVO.Type ItemType => PurchaseItemVO.Type.Keys;

    protected override void SetCounterActive(TopMenuPanelMediator topMenu, bool active) => topMenu.SetKeysActive(active);

    protected override RewardUIHolder StartOf(UIPersonalizedMessageWindowMediator window) => window.GetKeysRewardUI();
}
