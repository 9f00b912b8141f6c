using Storylamp.Game.Ads;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Server;

namespace Storylamp.Game.Startup;

/// <summary>What may fall due at any second.</summary>
public sealed class OneSecondHasPassedMacroCommand(IFacade facade) : PerSecondMacroCommand(facade)
{
    protected override void InitializeMacroCommand()
    {
        AddSubCommand(new FollowClockCommand(facade));
        AddSubCommand(new CheckSavingCommand(facade));
        AddSubCommand(new CheckIfKeysRestoredCommand(facade));
        AddSubCommand(new RefreshFestivalStateCommand(facade));
        AddSubCommand(new PerSecondUpdateCommand(facade));
        AddSubCommand(new RefreshNeverendingSaleCommand(facade));
        AddSubCommand(new RefreshHalloweenCommand(facade));
        AddSubCommand(new RefreshSeasonalOfferCommand(facade));
        AddSubCommand(new RefreshPassesStorageCommand(facade));
        AddSubCommand(new RefreshProgressOfferCommand(facade));
        AddSubCommand(new RefreshLuckyOfferCommand(facade));
        AddSubCommand(new RefreshWeeklyCalendarCommand(facade));
        AddSubCommand(new PaySubscriberCommand(facade));
    }
}
