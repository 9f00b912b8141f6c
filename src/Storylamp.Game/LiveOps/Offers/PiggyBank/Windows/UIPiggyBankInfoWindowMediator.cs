/*
 * Shows the bank's fill level, its checkpoints and a list of the actions that add diamonds. The
 * constructor builds one row for each entry of Rewards, and Show writes the current amounts into
 * those rows. The window can thus be shown again with another configuration without building the
 * list anew. A purchase removes the mediator.
 */
using Storylamp.Game.Ui;
using Type = Storylamp.Game.LiveOps.Offers.PiggyBankProxy.RewardType;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Tells how full the piggy bank is, and what fills it.</summary>
public sealed class UIPiggyBankInfoWindowMediator : ClosableWindowMediator<UIPiggyBankInfoWindow>
{
    public const string Name = "UIPiggyBankInfoWindowMediator";

    /// <summary>
    /// The order here is the order of the rows on screen. A type listed here also needs an amount
    /// from the configuration's GetReward.
    /// </summary>
    private static readonly (Type Type, string Key)[] Rewards =
    [
        (Type.FreeChoice, "#piggibank_description_2"),
        (Type.PaidChoice, "#piggibank_description_2_1"),
        (Type.PaidOutfit, "#piggybank_description_9"),
        (Type.PaidHaircut, "#piggybank_description_10"),
        (Type.Daily, "#piggibank_description_3"),
        (Type.Achievements, "#piggibank_description_4"),
        (Type.ChapterFinished, "#piggibank_description_5"),
        (Type.BookFinished, "#piggibank_description_6"),
        (Type.NewBookOpened, "#piggibank_description_7"),
        (Type.ExclusiveBookPurchased, "#piggibank_description_8"),
    ];

    public UIPiggyBankInfoWindowMediator(UIPiggyBankInfoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        foreach (var (type, key) in Rewards)
            window.Rewards.Children.Add(new InfoWindowRewardView(type, key));
        On(PiggyBankProxy.Purchased, () => facade.RemoveMediator(Name));
    }

    public override void Show(Action? onShown = null)
    {
        var bank = facade.GetPiggyBankProxy();
        // Refuses both a missing configuration and one without checkpoints, so the progress bar
        // below gets at least one reward to draw.
        if (bank.proxyData.piggyBankConfig is not { checkpointRewards.Length: > 0 } config)
        {
            Ovrix.LogWarning("[UIPiggyBankInfoWindowMediator] No active piggy bank to show info about");
            return;
        }
        window.Pig.ShowAmount(bank.GetCollectedDiamondsCount(), config.totalSize);
        window.Progress.SetData(bank.GetCollectedDiamondsCount(), bank.proxyData.checkpointRewardsReceived, config);
        // Amounts belong to the configuration, which may have changed since the rows were made.
        foreach (var row in window.Rewards.Children.OfType<InfoWindowRewardView>())
            row.Amount.Text = $"+{config.GetReward(row.RewardType)}";
        // The window is kept between showings and would otherwise open where the player last
        // scrolled to.
        window.Scroll.ScrollToHome();
        base.Show(onShown);
    }
}
