namespace Storylamp.Game.Operator;

/// <summary>What this device has done with broadcasts, and which there were when the server last told.</summary>
public sealed class BroadcastsVO
{
    public List<string> consumedBroadcasts = [];
    public List<CachedPersonalizedMessageVO> cachedPersonalizedMessages = [];
    public List<BackendDtoClientSideBroadcast> lastKnown = [];
}
