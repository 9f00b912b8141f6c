namespace Storylamp.Game.Economy;

/// <summary>The passes that are sold for a while; the details of a "book_pass" broadcast.</summary>
public sealed class BookPassConfig
{
    public const string BroadcastType = "book_pass";

    public HourPassConfig hourPass = new();
    public DayPassConfig dayPass = new();
}
