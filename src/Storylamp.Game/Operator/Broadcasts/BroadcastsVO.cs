namespace Storylamp.Game.Operator;

/// <summary>What this device has done with broadcasts.</summary>
public sealed class BroadcastsVO
{
    public List<string> consumedBroadcasts = [];
    public List<CachedPersonalizedMessageVO> cachedPersonalizedMessages = [];
}
