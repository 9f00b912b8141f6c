/*
 * Connects to the offer wall, keeps the shop told whether it can be opened, and credits the
 * balance earned there as diamonds. Initialize starts Connect, which retries until connected, then
 * asks for the balance and for content. Connecting, regaining focus and closing the wall lead to
 * CheckBalance, which lets one CreditBalance run at a time. That run notes the balance in the
 * preferences, spends it at the wall and only then credits it, so the order of these steps must
 * stay.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Ads;

/// <summary>Opens the wall of tasks, and turns what the player earns there into diamonds, one for one.</summary>
public sealed class OfferwallMediator : Mediator
{
    public const string Name = "OfferwallMediator";

    /// <summary>Sent with the new <see cref="DisplayButtonAsActive"/>.</summary>
    public const string OfferwallAvailableStatusChanged = "OfferwallAvailableStatusChanged";

    private const string Channel = "Offerwall";
    private const string SpendingKey = "offerwall_spending";
    private const double SecondsToReconnect = 5;

    private readonly IOfferwall _offerwall;
    private bool _isOfferwallEnabled;
    private bool _isOfferwallAvailable;
    private bool _canShowRewardAnimation;
    private bool _isCrediting;
    /// <summary>
    /// Set by CheckBalance and cleared just before each request, so a check that arrives during a
    /// request causes one more round instead of a second, parallel run.
    /// </summary>
    private bool _isBalanceNew;
    private bool _isRemoved;

    public OfferwallMediator(IOfferwall offerwall, IFacade facade)
        : base(Name, facade)
    {
        _offerwall = offerwall;
        facade.GetServicesStepsProxy().Join(ServicesStep.Offerwall, _ => Initialize());
        On<bool>(ApplicationEvents.FocusChanged, hasFocus =>
        {
            if (hasFocus && _offerwall.IsConnected)
                CheckBalance();
        });
    }

    /// <summary>False while the wall is on its way.</summary>
    public bool DisplayButtonAsActive => !_isOfferwallEnabled || _isOfferwallAvailable;

    public override void OnRegister()
    {
        _offerwall.ContentReady += OnContentReady;
        _offerwall.ContentDismissed += OnContentDismissed;
        facade.GetConsentController().onAcceptedPersonalizedAdsChanged += SetConsent;
    }

    public override void OnRemove()
    {
        _isRemoved = true;
        _offerwall.ContentReady -= OnContentReady;
        _offerwall.ContentDismissed -= OnContentDismissed;
        facade.GetConsentController().onAcceptedPersonalizedAdsChanged -= SetConsent;
    }

    /// <summary>Connects, however often that takes; only the first call does.</summary>
    public void Initialize()
    {
        // Once set, this flag stays true, which is what keeps a second connecting loop from
        // starting.
        if (_isOfferwallEnabled)
            return;
        SetStatus(isEnabled: true, isAvailable: _offerwall.IsContentReady);
        facade.host.Loop.Start(Connect);
    }

    public void ShowOfferwall()
    {
        // The blackout shown below is closed only by OnContentDismissed, so nothing may darken the
        // screen unless there is content to dismiss.
        if (!_offerwall.IsContentReady)
        {
            Ovrix.LogWarning("Content isn't ready", Channel);
            return;
        }
        facade.GetUIBlackoutMediator().Show();
        _offerwall.ShowContent(facade.FindOfferwallPromoProxy()?.GetFactor() ?? 1);
    }

    private void SetConsent(bool? hasAccepted)
    {
        // Null means there is no answer yet, and nothing is passed on.
        if (hasAccepted is { } accepted)
            _offerwall.SetConsent(accepted);
    }

    private async Task Connect()
    {
        // Only an IOException leads to another try, after five real seconds. Removal is checked
        // again after the loop, since it may have happened during a wait.
        while (!_isRemoved && !_offerwall.IsConnected)
        {
            try
            {
                await _offerwall.Connect();
            }
            catch (IOException exception)
            {
                Ovrix.LogWarning("No connection: " + exception.Message, Channel);
                await facade.host.Loop.RealSeconds(SecondsToReconnect);
            }
        }
        if (_isRemoved)
            return;
        CheckBalance();
        _offerwall.RequestContent();
    }

    private void OnContentReady() => SetStatus(_isOfferwallEnabled, isAvailable: true);

    private void OnContentDismissed()
    {
        facade.GetUIBlackoutMediator().Close();
        // Must come before RequestContent: if new content were announced during that call, a later
        // reset would hide it.
        SetStatus(_isOfferwallEnabled, isAvailable: false);
        _offerwall.RequestContent();
        CheckBalance();
    }

    private void SetStatus(bool isEnabled, bool isAvailable)
    {
        // Listeners hear only of changes. The first Initialize without content turns (false,
        // false) into (true, false) and sends false; ContentReady then sends true.
        if ((isEnabled, isAvailable) == (_isOfferwallEnabled, _isOfferwallAvailable))
            return;
        (_isOfferwallEnabled, _isOfferwallAvailable) = (isEnabled, isAvailable);
        SendNotification(OfferwallAvailableStatusChanged, DisplayButtonAsActive);
    }

    /// <summary>Asks for the balance; while an earlier one is being turned into diamonds, after that.</summary>
    private void CheckBalance()
    {
        _isBalanceNew = true;
        if (!_isCrediting)
            facade.host.Loop.Start(CreditBalance);
    }

    private async Task CreditBalance()
    {
        _isCrediting = true;
        try
        {
            while (_isBalanceNew && !_isRemoved)
            {
                _isBalanceNew = false;
                var balance = await _offerwall.GetBalance();
                if (facade.HasProxy(PlayerMonetaryDataProxy.Name))
                    await TurnIntoDiamonds(balance);
                // What was earned before the game started comes without a celebration.
                _canShowRewardAnimation = true;
            }
        }
        catch (IOException exception)
        {
            // The run ends here without another try; the next CheckBalance starts a new one, and a
            // note already written is still there for it.
            Ovrix.LogWarning("No balance: " + exception.Message, Channel);
        }
        finally
        {
            _isCrediting = false;
        }
    }

    /// <summary>The balance is noted before it is spent, so that a game that ends right then makes up for it at its next start.</summary>
    private async Task TurnIntoDiamonds(int balance)
    {
        var preferences = facade.host.Preferences;
        // With 50 noted and 0 left, the spending went through but was not credited, so 50 are
        // credited now. With 50 still left, it did not, and the usual path below spends and
        // credits them once. With 20 left, the 50 are credited first and then the new 20.
        var noted = preferences.GetInt(SpendingKey);
        // All of it was to be spent: if less is left, it was.
        if (balance < noted)
            Credit(noted);
        if (balance <= 0)
            return;
        preferences.Set(SpendingKey, balance);
        await _offerwall.Spend(balance);
        Credit(balance);
    }

    private void Credit(int diamonds)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        // Read before the change, because the animation counts up from the old total.
        var before = wallet.totalDiamonds;
        // Diamonds and note change together: a note that outlived its payment would be paid again
        // at the next lower balance, and one removed without payment would lose the diamonds.
        facade.ChangeTogether(() =>
        {
            wallet.AddDiamonds(diamonds, "offerwall", AddCurrencyObjectId.Offerwall);
            facade.host.Preferences.Remove(SpendingKey);
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        });
        if (_canShowRewardAnimation && facade.HasMediator(RewardAnimationMediator.Name))
            facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(before, wallet.totalDiamonds, null);
    }
}
