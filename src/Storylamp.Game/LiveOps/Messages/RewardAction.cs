using System.Globalization;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>Gives the player something countable, and lets it fly into its counter.</summary>
public abstract class RewardAction(IFacade facade) : IMessageAction
{
    private const string Source = "personalized_message";

    public abstract string name { get; }

    public abstract RewardType rewardType { get; }

    protected IFacade facade { get; } = facade;

    protected PlayerMonetaryDataProxy wallet => facade.GetPlayerMonetaryDataProxy();

    protected abstract int Amount { get; }

    protected abstract PurchaseItemVO.Type ItemType { get; }

    /// <summary>The amount that a message gives; 0 when the text is none.</summary>
    public static int ReadAmount(string arg) =>
        int.TryParse(arg, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount) ? Math.Max(amount, 0) : 0;

    public static bool CanGive(string arg) => Slip.OfAmount(ReadAmount(arg)) == null;

    public bool ValidateArgument(string arg) => CanGive(arg);

    public Task Invoke(string arg) => ShowGiven(Give(arg, $"{Guid.NewGuid()}"));

    /// <returns>What the player had before, for <see cref="ShowGiven"/>.</returns>
    /// <param name="arg">The amount.</param>
    /// <param name="gift">Names the present, so that two devices that both gave it know that it is one.</param>
    public int Give(string arg, string gift)
    {
        var old = Amount;
        new PurchaseItemVO(ItemType, ReadAmount(arg)).ClaimOnce(facade, Source, AddCurrencyObjectId.PersonalizedMessage, gift);
        return old;
    }

    public async Task ShowGiven(int old)
    {
        var animation = Animate(old);
        facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        await animation;
    }

    /// <summary>Hides or shows the counter in the top bar, where the animation has one of its own.</summary>
    protected abstract void SetCounterActive(TopMenuPanelMediator topMenu, bool active);

    protected abstract RewardUIHolder StartOf(UIPersonalizedMessageWindowMediator window);

    private async Task Animate(int old)
    {
        if (facade.FindRewardAnimation(rewardType) is not { } animation)
            return;
        var topMenu = facade.GetTopMenuPanelMediator();
        var finished = new TaskCompletionSource();
        SetCounterActive(topMenu, false);
        var start = StartOf(facade.GetUIPersonalizedMessageWindowMediator());
        animation.SetStartPositions(start.diamondImage, start.rewardText);
        animation.Show(old, Amount, finished.SetResult);
        await finished.Task;
        SetCounterActive(topMenu, true);
    }
}
