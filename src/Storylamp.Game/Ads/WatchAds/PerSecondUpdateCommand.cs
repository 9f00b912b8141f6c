/*
 * Has the ads proxy refresh its remaining videos whenever the per-second command runs.
 */
namespace Storylamp.Game.Ads;

public sealed class PerSecondUpdateCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetAdsShowSaveDataProxy().RefreshRemaining();
}
