namespace Storylamp.Game.Economy;

/// <summary>The numbers that are shown one after another while a gain is counted: a few, however large it is.</summary>
public static class CountingSteps
{
    /// <summary>How much has been counted at each step; the last one is the whole gain.</summary>
    public static IReadOnlyList<int> Of(int gain)
    {
        var steps = gain switch { < 6 => Math.Max(gain, 0), < 20 => 6, _ => 20 };
        var perStep = steps == 0 ? 0 : gain / steps;
        return [.. Enumerable.Range(0, steps).Select(step => step * perStep), gain];
    }
}
