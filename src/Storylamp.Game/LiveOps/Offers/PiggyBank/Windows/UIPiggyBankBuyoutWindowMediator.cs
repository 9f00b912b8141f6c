/*
 * Offers the filled piggy bank for money and starts the payment. Show fills the window from the
 * bank's current state, and Buy closes it and sends the purchase on. Both get what is sold from
 * FindExecutor, so the window and the payment follow the same rules. A purchase, or another offer
 * that blocks the bank, takes the window away through Leave.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Sells the full piggy bank.</summary>
public sealed class UIPiggyBankBuyoutWindowMediator : ClosableWindowMediator<UIPiggyBankBuyoutWindow>
{
    public const string Name = "UIPiggyBankBuyoutWindowMediator";

    private readonly PiggyBankProxy _bank;

    public UIPiggyBankBuyoutWindowMediator(UIPiggyBankBuyoutWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _bank = facade.GetPiggyBankProxy();
        window.BuyButton.Click += (_, _) => Buy();
        On(PiggyBankProxy.ShowBuyout, () => Show());
        // Either notification means there is nothing left to sell here, so the mediator goes too
        // and no longer listens for ShowBuyout.
        OnAny(Leave, PiggyBankProxy.Purchased, PiggyBankProxy.BlockedByOtherOffer);
    }

    public override void Show(Action? onShown = null)
    {
        var (hasBonus, total) = (_bank.ShouldHaveBonus(), _bank.GetTotalPiggyBankSize());
        var executor = FindExecutor();
        window.Pig.ShowAmount(total, total);
        window.Total.Text = $"{total}";
        window.Description.SetText((hasBonus ? "#piggibank_full_offer" : "#piggibank_full_offer_no_bonus").ToLocalized(facade));
        // The shop may have no executor for the sku; the bonus is then hidden, and no view is
        // reported below.
        window.Bonus.IsVisible = hasBonus && executor != null;
        window.BonusDiamonds.Text = $"+{executor?.diamonds}";
        window.Progress.SetData(total, _bank.proxyData.checkpointRewardsReceived, _bank.proxyData.piggyBankConfig!);
        window.BuyButton.Content = "#piggibank_full_unlock".ToLocalized(facade).Replace(
            "{0}", facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(_bank.GetPurchaseSku()));
        base.Show(onShown);
        if (executor != null)
            this.ReportOffer(ActionType.View, executor);
    }

    /// <summary>What is bought: a pack of the shop that the bank comes with, or the bank alone.</summary>
    private PurchaseExecutor? FindExecutor()
    {
        var sku = _bank.GetPurchaseSku();
        // With a bonus the shop's own executor is used, which can be null. Without one it is built
        // here and carries just the bank's diamonds.
        var executor = _bank.ShouldHaveBonus()
            ? facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(sku, canUseMultiplier: true)
            : new PurchaseExecutor
            {
                originalSku = sku, product = PurchasedProductType.PiggyBank, qeltRecommendationsOfferId = OfferId.PiggyBank,
                piggyBankDiamonds = _bank.GetTotalPiggyBankSize(),
            };
        if (executor == null)
            return null;
        executor.qeltRecommendationsOfferWindow = OfferWindow.PiggyBank;
        executor.qeltRecommendationsOfferType = OfferType.Offer;
        executor.source = AnalyticsMediator.SourcePiggyBankBuyoutPopup;
        return executor;
    }

    private void Buy()
    {
        Close();
        // Looked up anew, so the payment takes the sku and bonus that hold at the click, not those
        // from when the window was shown.
        SendNotification(InitializePaymentCommand.Name, FindExecutor());
    }

    private void Leave()
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        facade.RemoveMediator(Name);
    }
}
