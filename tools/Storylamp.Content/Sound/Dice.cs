namespace Storylamp.Content.Sound;

/// <summary>Chance that falls the same way at each build.</summary>
internal struct Dice(uint seed)
{
    private uint _state = (seed * 2654435761) | 1;

    /// <summary>Evenly from -1 to 1.</summary>
    public double Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state / (double)uint.MaxValue * 2) - 1;
    }
}
