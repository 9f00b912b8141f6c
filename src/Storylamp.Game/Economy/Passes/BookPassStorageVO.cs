using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>A pass that makes everything premium in one book free while it runs.</summary>
public sealed class BookPassStorageVO
{
    public Type type;
    public State state;

    /// <summary>The book it runs for; none while it is offered or in stock.</summary>
    public string? bookId;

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
