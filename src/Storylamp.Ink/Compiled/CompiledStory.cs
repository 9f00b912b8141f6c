using System.Globalization;

namespace Storylamp.Ink.Compiled;

/// <summary>A story made ready to play: its instructions in a row, and what they refer to. It never changes.</summary>
internal sealed class CompiledStory
{
    private const string DeclarationsName = "global decl";

    private readonly Container[] _owners;
    private readonly Dictionary<string, Variable> _variables;

    public CompiledStory(
        Container root, Instruction[] code, Container[] owners, Dictionary<string, Variable> variables, ListDefinitions lists)
    {
        Root = root;
        Code = code;
        _owners = owners;
        _variables = variables;
        Lists = lists;
        Counted = [.. Code.Where(step => step.Op == Op.Enter).Select(step => (Container)step.Data!)];
        for (var slot = 0; slot < Counted.Length; slot++)
            Counted[slot].Slot = slot;
        Globals = [.. variables.Values.Where(variable => variable.Slot >= 0).OrderBy(variable => variable.Slot)];
        Texts = StorySketch.OfTexts(this);
    }

    public Container Root { get; }
    public Instruction[] Code { get; }
    public ListDefinitions Lists { get; }

    /// <summary>The containers whose visits or turns are counted, by their slots.</summary>
    public Container[] Counted { get; }

    /// <summary>The declared variables, in the order of their declarations.</summary>
    public Variable[] Globals { get; }

    /// <summary>Every container with content of its own.</summary>
    public IEnumerable<Container> Containers => _owners.Distinct();

    /// <summary>Tells this story from others by its texts.</summary>
    public StorySketch Texts { get; }

    /// <summary>Tells this story and its translations from others.</summary>
    public StorySketch Parts => field ??= StorySketch.OfParts(this);

    /// <summary>The content that gives the global variables their first values, if there are any.</summary>
    public Container? Declarations => Root.Named.GetValueOrDefault(DeclarationsName);

    public Variable? FindVariable(string name) => _variables.GetValueOrDefault(name);

    /// <summary>The innermost container that an address lies in.</summary>
    public Container OwnerOf(int address) => _owners[address];

    /// <summary>The place of an address, for reports and saved states.</summary>
    public string PathOf(int address)
    {
        var owner = _owners[address];
        var index = owner.Items.FindLastIndex(item => item.Address <= address);
        var isPastTheEnd = address >= owner.End;
        return owner.Join((isPastTheEnd ? owner.Items.Count : Math.Max(index, 0)).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>The address that <see cref="PathOf"/> gave a path for, or <see cref="Target.Missing"/>.</summary>
    public int AddressOf(string path) => Locate(path, Root)?.Address ?? Target.Missing;

    /// <summary>A place to divert to; null if the story has none there.</summary>
    public Target? FindTarget(string path)
    {
        var target = new Target(path);
        Resolve(target, Root);
        return target.Address == Target.Missing ? null : target;
    }

    /// <summary>Finds the place that a target's path names, seen from content of a container.</summary>
    public static void Resolve(Target target, Container from)
    {
        const string Here = ".^";
        var isRelative = target.Path.StartsWith(Here, StringComparison.Ordinal);
        if (!isRelative)
            while (from.Parent is not null)
                from = from.Parent;
        if (Locate(isRelative ? target.Path[Here.Length..] : target.Path, from) is not { } place)
            return;
        target.Container = place.Container;
        target.Address = place.Container is { Items.Count: > 0 } ? place.Container.Start : place.Container?.Entry ?? place.Address;
        if (isRelative)
            target.Path = place.Container?.Path ?? place.Path;
    }

    private static (int Address, Container? Container, string Path)? Locate(ReadOnlySpan<char> path, Container from)
    {
        const string Up = "^";
        (int Address, Container? Container, string Path) place = (from.Start, from, "");
        foreach (var range in path.Split('.'))
        {
            var part = path[range];
            if (place.Container is not { } container)
                return null;
            if (part.SequenceEqual(Up))
            {
                if (container.Parent is not { } parent)
                    return null;
                place = (parent.Start, parent, "");
            }
            else if (int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var index))
            {
                if (index > container.Items.Count)
                    return null;
                var (address, child) = index == container.Items.Count ? (container.End, null) : container.Items[index];
                place = (address, child, child is null ? container.Join(part.ToString()) : "");
            }
            else if (container.Named.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(part, out var named))
                place = (named.Start, named, "");
            else if (part.Length > 0)
                return null;
        }
        return place;
    }
}
