using System.Globalization;

namespace Storylamp.Gallery;

/// <summary>Which answers a reader takes: "first", "last", or the numbers of some, the last of which then holds on.</summary>
internal sealed class ReaderPath(string written)
{
    private readonly int[] _answers =
    [
        .. written.Split(',').Select(answer => answer switch
        {
            "first" => 1,
            "last" => int.MaxValue,
            _ => int.Parse(answer, CultureInfo.InvariantCulture),
        }),
    ];

    private int _asked;

    /// <summary>The answer to the next question, from 1.</summary>
    public int Choose(int answers) => Math.Clamp(_answers[Math.Min(_asked++, _answers.Length - 1)], 1, answers);
}
