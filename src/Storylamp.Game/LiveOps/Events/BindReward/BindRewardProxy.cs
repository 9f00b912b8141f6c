/*
 * Keeps whether the sign-in reward is owed or claimed and how often the player was told of it. A
 * sign-in reported by the synchronization marks the reward as owed and saves that. It is then paid
 * in turn if the after-showing steps have run, or else by PayOrTell when its step comes. PayOrTell
 * also shows the info window when nothing is owed and a reminder is due. Once claimed, the amounts
 * read as 0, which ends both reminders and further claims.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Rewards players once for signing in, which keeps their progress safe, and tells them of it now and then.</summary>
public sealed class BindRewardProxy : StorageFileProxy<BindRewardProxyVO>
{
    public const string Name = "BindRewardProxy";

    private const string BindRewardSource = "BindReward";

    private BindRewardConfig? _config;

    public BindRewardProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.AccountBindingReward, _ => PayOrTell());
    }

    public bool CanClaimReward => proxyData.hasUnclaimedBindReward;

    protected override string _savePath => GetPath("bndrwrd");

    /// <summary>
    /// Read at first use and then kept, so a later change of the remote value does not reach this
    /// proxy.
    /// </summary>
    private BindRewardConfig Config => _config ??=
        facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig("bind_reward", new BindRewardConfig());

    /// <summary>What there still is for signing in.</summary>
    public int GetDiamonds() => proxyData.bindRewardIsClaimed ? 0 : Config.rewardDiamonds;

    /// <inheritdoc cref="GetDiamonds"/>
    public int GetKeys() => proxyData.bindRewardIsClaimed ? 0 : Config.rewardKeys;

    /// <summary>From now on, whoever signs in is owed the reward.</summary>
    public void AwaitSigningIn(SynchronizationWrapperMediator synchronization) =>
        synchronization.onBindRewardCanBeClaimed += OnBindRewardCanBeClaimed;

    public bool CanShowRewardInfoWindow()
    {
        // Nothing is left to offer once the reward is claimed or both amounts are 0, and whoever
        // is signed in needs no reminder.
        if (GetDiamonds() + GetKeys() <= 0 || facade.GetSynchronizationWrapperMediator().IsLoggedIn())
            return false;
        // The count picks the delay: with [7, 14, 28], one showing means 7 days until the next,
        // two mean 14, and three or more mean 28.
        var seen = proxyData.bindRewardWindowSeenTimes;
        if (seen == 0)
            return facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed >= Config.chaptersBeforeFirstLaunch;
        // Without any delay in the list, once is enough.
        return Config.repeatsDelayDays is { Length: > 0 } delays
            && Now() > proxyData.bindRewardLastSeenTime.PlusHours(24 * delays[Math.Min(seen, delays.Length) - 1]);
    }

    public void ShowRewardInfoWindow()
    {
        // The window must be loaded by now, which PayOrTell sees to before it queues this method.
        // The showing is counted here and not when queued, so one that never gets its turn does
        // not use up a reminder.
        facade.GetUISignInRewardWindowMediator().Show();
        proxyData.bindRewardWindowSeenTimes++;
        proxyData.bindRewardLastSeenTime = Now();
        SaveAndSynchronize();
    }

    /// <summary>
    /// Does not check whether the reward is owed; callers ask CanClaimReward first.
    /// </summary>
    public void ClaimReward()
    {
        var rewards = new List<PurchaseItemVO>();
        facade.ChangeTogether(() =>
        {
            if (Config.rewardDiamonds > 0)
                rewards.Add(new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, Config.rewardDiamonds));
            if (Config.rewardKeys > 0)
                rewards.Add(new PurchaseItemVO(PurchaseItemVO.Type.Keys, Config.rewardKeys));
            foreach (var reward in rewards)
                reward.ClaimOnce(facade, BindRewardSource, AddCurrencyObjectId.ProfileBindReward, BindRewardSource);
            // Both flags change along with the payment: the first stops any later claim, the
            // second keeps PayOrTell from paying again.
            proxyData.bindRewardIsClaimed = true;
            proxyData.hasUnclaimedBindReward = false;
            SaveAndSynchronize();
        });
        facade.GetAfterShowingStepsProxy().ShowInTurn(
            () => SendNotification(UIPurchaseCompletedWindowDefaultMediator.FreeItemsAdded, rewards), isOwed: true);
    }

    protected override BindRewardProxyVO GetDefault() => new();

    /// <summary>
    /// A time ahead of the clock would put off the next reminder, which is reckoned from it.
    /// </summary>
    protected override void FitTimes(BindRewardProxyVO record, ClockChange change) =>
        record.bindRewardLastSeenTime = change.NotAhead(record.bindRewardLastSeenTime);

    private async Task PayOrTell()
    {
        // An owed reward goes first; the reminder is considered only when there is none.
        if (CanClaimReward)
        {
            ClaimReward();
        }
        else if (CanShowRewardInfoWindow())
        {
            await facade.LoadWindow("UISignInRewardWindow", UISignInRewardWindowMediator.Name);
            facade.GetAfterShowingStepsProxy().ShowInTurn(ShowRewardInfoWindow);
        }
    }

    private void OnBindRewardCanBeClaimed()
    {
        if (proxyData.bindRewardIsClaimed)
            return;
        // Saved before anything is queued, so that the debt outlasts a game closed before its
        // turn, and PayOrTell can pay it later.
        proxyData.hasUnclaimedBindReward = true;
        SaveAndSynchronize();
        // A lobby that is loaded anew for it pays by itself. None is where the server's answer came late.
        if (!facade.GetAfterShowingStepsProxy().HaveRun)
            return;
        facade.GetAfterShowingStepsProxy().ShowInTurn(() =>
        {
            // Asked again when the turn comes, since PayOrTell may have paid in the meantime.
            if (CanClaimReward)
                ClaimReward();
        }, isOwed: true);
    }

    private void SaveAndSynchronize()
    {
        // Saved first, so that the synchronization is requested with the new state already stored.
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
