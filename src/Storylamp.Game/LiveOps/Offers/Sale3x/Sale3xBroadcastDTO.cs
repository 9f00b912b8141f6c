namespace Storylamp.Game.LiveOps.Offers;

public sealed class Sale3xBroadcastDTO
{
    /// <summary>The name of a <see cref="Sale3xType"/>.</summary>
    public string? type;
}
