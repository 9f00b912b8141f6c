using System.Globalization;

namespace Storylamp.Play.Tests;

internal static class Seeds
{
    /// <summary>A few, or as many as the environment asks for: STORYLAMP_SEEDS=1-60.</summary>
    /// <param name="usual">The first and the last.</param>
    public static IEnumerable<int> Choose(string usual)
    {
        var ends = (Environment.GetEnvironmentVariable("STORYLAMP_SEEDS") ?? usual).Split('-')
            .Select(text => int.Parse(text, CultureInfo.InvariantCulture)).ToList();
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }
}
