namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A sale that an operator has announced.</summary>
public sealed record Sale3xVO(string id, Sale3xType type, DateTime endUtcDate)
{
    public override string ToString() => $"id: {id}, type: {type}, endUtcDate: {endUtcDate}";
}
