/*
 * Shows the reward of the checkpoint that can be claimed, and pays it when the player presses the
 * button. Claim takes the reward from the bank, lets the diamonds fly, and closes the window once
 * that animation calls back. Close then asks the bank for the next milestone, so several due
 * checkpoints can follow one another.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Gives what a reached checkpoint is worth; then comes the next thing that is due.</summary>
public sealed class UIPiggyBankCheckpointWindowMediator : ClosableWindowMediator<UIPiggyBankCheckpointWindow>
{
    public const string Name = "UIPiggyBankCheckpointWindowMediator";

    private readonly PiggyBankProxy _bank;

    public UIPiggyBankCheckpointWindowMediator(UIPiggyBankCheckpointWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _bank = facade.GetPiggyBankProxy();
        window.ClaimButton.Click += (_, _) => Claim();
        On(PiggyBankProxy.ShowCheckpoint, () => Show());
    }

    public override void Show(Action? onShown = null)
    {
        // Null and negative ids both mean that nothing is due. 0 is valid: it is the first
        // checkpoint and indexes checkpointRewards.
        if (_bank.GetAvailableCheckpointId() is not (>= 0 and var checkpoint))
            return;
        var config = _bank.proxyData.piggyBankConfig!;
        window.Progress.SetData(_bank.GetCollectedDiamondsCount(), _bank.proxyData.checkpointRewardsReceived, config);
        window.ClaimButton.IsEnabled = true;
        base.Show(() =>
        {
            window.PopIn();
            onShown?.Invoke();
        });
        window.ShowPresent(checkpoint, config.checkpointRewards[checkpoint]);
    }

    public override void Close(Action? onComplete = null) => facade.host.Loop.Start(async () =>
    {
        await window.PopOut();
        // The caller's callback runs before the next milestone is asked for. A missing game state
        // proxy counts as not loading.
        base.Close(() =>
        {
            onComplete?.Invoke();
            // The lobby may have been taken down meanwhile, and asks again when it is back.
            if (facade.FindCurrentGameStateProxy()?.CheckState(CurrentGameStateProxy.Loading) != true)
                _bank.ShowPiggyBankCurrentMilestoneIfNeeded();
        });
    });

    /// <summary>Only the player's taking closes it.</summary>
    public override bool CanCloseNow() => false;

    public override bool HasAnotherCloseButton() => true;

    private void Claim()
    {
        // Disabled before the claim, so a second click during the animation cannot claim again;
        // Show enables it for the next checkpoint.
        window.ClaimButton.IsEnabled = false;
        // Read before the claim changes it: with 100 diamonds and a reward of 20, the animation
        // runs from 100 to 120.
        var before = facade.GetPlayerMonetaryDataProxy().totalDiamonds;
        _bank.ClaimAvailableCheckpointReward();
        facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(
            before, facade.GetPlayerMonetaryDataProxy().totalDiamonds, () => Close());
    }
}
