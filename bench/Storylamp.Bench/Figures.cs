using System.Globalization;

namespace Storylamp.Bench;

/// <summary>What was measured, by name: a line for each figure goes from the game to whoever started it.</summary>
internal sealed class Figures
{
    private const string Mark = "Measured: ";

    private readonly Dictionary<string, List<double>> _values = [];

    public static void Report(string name, double value) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Mark}{name}={value}"));

    public void Read(string line)
    {
        if (!line.StartsWith(Mark, StringComparison.Ordinal))
            return;
        var parts = line[Mark.Length..].Split('=');
        Add(parts[0], double.Parse(parts[1], CultureInfo.InvariantCulture));
    }

    public void Add(string name, double value)
    {
        if (!_values.TryGetValue(name, out var values))
            _values[name] = values = [];
        values.Add(value);
    }

    /// <summary>The middle one of all values with the name.</summary>
    public double Median(string name)
    {
        if (!_values.TryGetValue(name, out var values))
            return double.NaN;
        var sorted = values.Order().ToList();
        return (sorted[(sorted.Count - 1) / 2] + sorted[sorted.Count / 2]) / 2;
    }
}
