/*
 * Shows one remote value, asked for again in each frame, so a change appears while the panel stays
 * open.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.DevTools;

/// <summary>Tells whether the operator's values have arrived.</summary>
public sealed class RemoteConfigDebugPanel : DebugPanel
{
    public RemoteConfigDebugPanel(IFacade facade)
        : base("Remote configuration", facade)
    {
        AddText(() => $"test_ab: {facade.GetRemoteConfigControllerMediator().GetAbIntegrationValue()}");
    }
}
