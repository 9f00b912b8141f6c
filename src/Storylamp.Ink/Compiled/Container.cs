using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Storylamp.Ink.Compiled;

/// <summary>A run of content that can be diverted to and whose visits may be counted: a knot, a gather, a branch.</summary>
internal sealed class Container(Container? parent, string? name, int index)
{
    private string? _path;
    private JsonEncodedText? _encodedPath;

    public Container? Parent { get; } = parent;
    public string? Name { get; } = name;
    public int Depth { get; } = parent is null ? 0 : parent.Depth + 1;

    public bool CountsVisits { get; init; }
    public bool CountsTurns { get; init; }
    /// <summary>Only arriving at the very start counts as a visit.</summary>
    public bool CountsAtStartOnly { get; init; }
    public bool Counts => CountsVisits || CountsTurns;

    /// <summary>Where its visits and turns are kept.</summary>
    public int Slot { get; set; } = -1;

    /// <summary>The address of its first content.</summary>
    public int Start { get; set; }
    /// <summary>The address that counts a visit before the first content, if visits count.</summary>
    public int Entry => Counts ? Start - 1 : Start;
    /// <summary>The first address that does more than enter containers; up to there one is at the start.</summary>
    public int FirstStep { get; set; }
    /// <summary>The address after its content.</summary>
    public int End { get; set; }

    /// <summary>The address of each piece of content, and the container that it is, if it is one.</summary>
    public List<(int Address, Container? Container)> Items { get; } = [];
    public Dictionary<string, Container> Named { get; } = [];

    /// <summary>The place in the story, such as "knot.stitch.0".</summary>
    public string Path => _path ??= Parent is null ? "" : Parent.Join(Name ?? index.ToString(CultureInfo.InvariantCulture));

    /// <summary>The place as it is written in saved states.</summary>
    public JsonEncodedText EncodedPath =>
        _encodedPath ??= JsonEncodedText.Encode(Path, JavaScriptEncoder.UnsafeRelaxedJsonEscaping);

    public string Join(string part) => Parent is null ? part : $"{Path}.{part}";

    public static Container CommonAncestor(Container left, Container right)
    {
        while (left != right)
        {
            if (left.Depth >= right.Depth)
                left = left.Parent!;
            else
                right = right.Parent!;
        }
        return left;
    }
}
