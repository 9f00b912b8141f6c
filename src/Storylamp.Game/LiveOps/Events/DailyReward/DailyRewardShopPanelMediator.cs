/*
 * Adds or removes the shop panel and keeps its countdown running; a click asks for the reward
 * window.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Keeps the daily reward in the shop until all are claimed, below what players come for.</summary>
public sealed class DailyRewardShopPanelMediator : UIShopBottomOfferMediator<DailyRewardShopPanel>
{
    public const string Name = "DailyRewardShopPanelMediator";

    public DailyRewardShopPanelMediator(IFacade facade)
        : base(new DailyRewardShopPanel(), Name, facade)
    {
        _ui.OpenButton.Click += (_, _) => SendNotification(OpenDailyRewardWindowCommand.Name);
        // Ticks only matter while the panel is seen. A panel that is not seen gets its state from
        // StoreOpened instead.
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (_ui.IsEffectivelyVisible)
                Refresh();
        });
        On(IShopWindow.StoreOpened, Refresh);
    }

    public override int priority => 0;

    /// <summary>Nothing is sold here.</summary>
    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;

    private void Refresh()
    {
        var reward = facade.GetDailyRewardProxy();
        // OpenDailyRewardWindowCommand needs the window's mediator and an unclaimed reward, so the
        // panel is offered only when both are there.
        SetAdded(!reward.isCompleted && facade.HasMediator(DailyRewardWindowMediator.Name));
        _ui.Show(reward);
    }
}
