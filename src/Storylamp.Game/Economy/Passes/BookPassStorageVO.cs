using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>A pass that makes everything premium in one book free while it runs.</summary>
public sealed class BookPassStorageVO
{
    public Type type;
    public State state;

    /// <summary>The book it runs for; none while it is offered or in stock.</summary>
    public string? bookId;

    /// <summary>Names the gift or payment with which it came into stock, the same on each of the player's devices.</summary>
    public string? gift;

    /// <summary>Whether its time has run out, by a clock that may turn out to have been ahead.</summary>
    public bool isOver;

    [RecordField]
    private long _startDate;

    [RecordField]
    private long _endDate;

    public enum Type
    {
        Hour = 1,
        Day = 2,
        Gold = 3,
    }

    public enum State
    {
        Offer = 1,
        InStock = 2,
        IsActive = 3,
    }

    public bool IsActive => state == State.IsActive;

    /// <summary>Earlier versions only wrote down when it came.</summary>
    public string Origin => gift ?? $"{_startDate}";

    public DateTime startDate
    {
        get => _startDate.ToUtcDate();
        set => _startDate = value.Ticks;
    }

    public DateTime endDate
    {
        get => _endDate.ToUtcDate();
        set => _endDate = value.Ticks;
    }
}
