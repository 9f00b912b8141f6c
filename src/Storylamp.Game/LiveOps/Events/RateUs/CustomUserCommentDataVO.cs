namespace Storylamp.Game.LiveOps.Events;

/// <summary>What a player who is not content has to say.</summary>
public sealed class CustomUserCommentDataVO
{
    public int stars;
    public string message = "";
}
