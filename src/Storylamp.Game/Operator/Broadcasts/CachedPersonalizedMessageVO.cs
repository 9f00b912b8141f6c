namespace Storylamp.Game.Operator;

/// <summary>A message that a player has had, while the server does not know it yet.</summary>
public sealed class CachedPersonalizedMessageVO
{
    public string userId = "";
    public string messageId = "";
}
