namespace Storylamp.Content.Sound;

/// <summary>What one instrument plays, and how it stands in the room.</summary>
internal sealed record Part(string Name, string Instrument)
{
    /// <summary>How loud it is beside the other parts, in decibels.</summary>
    public double Level { get; init; }

    /// <summary>From -100, left, to 100, right.</summary>
    public double Pan { get; init; }

    /// <summary>How much of the room's echo it gets, in percent.</summary>
    public double Room { get; init; } = 20;

    /// <summary>Frequencies below this one are cut off; 0 leaves them.</summary>
    public double Above { get; init; }

    /// <summary>Frequencies above this one are cut off; 0 leaves them.</summary>
    public double Below { get; init; }

    /// <summary>How hard it is driven into a worn-out amplifier, in decibels.</summary>
    public double Drive { get; init; }

    /// <summary>Notes ring on to the end of their bar.</summary>
    public bool Pedal { get; init; }

    public List<Note> Notes { get; } = [];
}
