/*
 * Lets the player collect the diamonds of a purchased piggy bank. The button claims them from the
 * bank, and the bank's RewardClaimed notification starts the flying diamonds. The mediator is
 * removed after a successful claim.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Gives the player the diamonds of the bank that was bought.</summary>
public sealed class UIPiggyBankFinalWindowMediator : ClosableWindowMediator<UIPiggyBankFinalWindow>
{
    public const string Name = "UIPiggyBankFinalWindowMediator";

    public UIPiggyBankFinalWindowMediator(UIPiggyBankFinalWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.CollectButton.Click += (_, _) =>
        {
            // A refused claim leaves the window open, so the player can press again.
            if (facade.GetPiggyBankProxy().TryClaimPiggyBankReward())
                Close(() => facade.RemoveMediator(Name));
        };
        On(PiggyBankProxy.ShowFinalWindow, () => Show());
        On<int>(PiggyBankProxy.RewardClaimed, LetDiamondsFly);
    }

    public override void Show(Action? onShown = null)
    {
        // ShowFinalWindow alone is not enough: without a purchase there is nothing to collect.
        if (!facade.GetPiggyBankProxy().IsPiggyBankPurchased())
            return;
        var total = facade.GetPiggyBankProxy().GetTotalPiggyBankSize();
        window.Total.Text = $"{facade.GetPiggyBankProxy().GetDiamondsToCollect()}";
        window.Pig.ShowAmount(total, total);
        base.Show(onShown);
    }

    /// <summary>Only the player's taking closes it.</summary>
    public override bool CanCloseNow() => false;

    public override bool HasAnotherCloseButton() => true;

    private void LetDiamondsFly(int amount)
    {
        var now = facade.GetPlayerMonetaryDataProxy().totalDiamonds;
        // The balance already includes the amount here, so the start is reckoned back: 500 now and
        // 200 claimed gives 300 to 500.
        facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(now - amount, now, null);
    }
}
