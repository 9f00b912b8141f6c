namespace Storylamp.Game.Core;

/// <summary>An instant of a record that lay in the future and was taken back.</summary>
public sealed class MovedTime
{
    /// <summary>The name of the proxy that owns the record.</summary>
    public string record = "";

    /// <summary>Which of the record's instants it is.</summary>
    public int number;

    public long from;
    public long to;

    /// <summary>Whether it is still where it was moved to; some records keep whole seconds.</summary>
    public bool IsAt(DateTime stored) => Math.Abs(stored.Ticks - to) < TimeSpan.TicksPerSecond;
}
