/*
 * Works through a queue of containers that begins with the root. Describe makes a Container from
 * the last element of an array and queues the children that are only named; Write appends the
 * content and calls itself for nested containers. Instructions enter the row through Add, and
 * their place there is their address. Nothing clears the lists, so an instance serves one story.
 */
using System.Text.Json;

namespace Storylamp.Ink.Compiled;

/// <summary>Lays the nested containers of a story out as one row of instructions.</summary>
/// <remarks>
/// A container in the content of another stands there in the row; one that is only named stands after it, closed by
/// <see cref="Op.RunOut"/>. So going on is always going to the next address.
/// </remarks>
internal sealed class ContentReader(ListDefinitions lists)
{
    private const int CountsVisits = 1, CountsTurns = 2, CountsAtStartOnly = 4;

    private readonly List<Instruction> _code = [];
    private readonly List<Container> _owners = [];
    private readonly Queue<(Container Container, JsonElement Content)> _apart = [];
    private readonly ObjectReader _objects = new(lists);

    public CompiledStory Read(JsonElement content)
    {
        var root = Describe(content, null, null, 0);
        _apart.Enqueue((root, content));
        while (_apart.TryDequeue(out var next))
        {
            Write(next.Container, next.Content);
            Add(new Instruction(Op.RunOut), next.Container);
        }
        // Content may refer to containers that were still waiting in the queue, so addresses are
        // looked up once it is empty.
        _objects.ResolveTargets();
        return new CompiledStory(root, [.. _code], [.. _owners], _objects.Variables, lists);
    }

    private void Write(Container container, JsonElement content)
    {
        // Enter stands right before Start, where Container.Entry expects it. It lies outside the
        // content and so belongs to the parent; the root, having none, owns its own.
        if (container.Counts)
            Add(new Instruction(Op.Enter, Data: container), container.Parent ?? container);
        container.Start = _code.Count;
        var count = content.GetArrayLength() - 1;
        foreach (var item in content.EnumerateArray().Take(count))
            WriteItem(container, item);
        // Label gives an empty container an address of its own, and the loop below something to
        // stop at.
        if (count == 0)
            Add(new Instruction(Op.Label), container);
        container.End = _code.Count;
        // If Start is 10 and the Enter of a counted child stands there, with its text at 11,
        // FirstStep becomes 11.
        container.FirstStep = container.Start;
        while (_code[container.FirstStep].Op == Op.Enter)
            container.FirstStep++;
    }

    private void WriteItem(Container container, JsonElement item)
    {
        if (item.ValueKind == JsonValueKind.Array)
        {
            // The count before adding is the child's index in paths. Its address is noted before
            // Write, so for a counted child it is that of Enter.
            var child = Describe(item, container, null, container.Items.Count);
            container.Items.Add((_code.Count, child));
            Write(child, item);
        }
        else
        {
            container.Items.Add((_code.Count, null));
            Add(_objects.Read(item, container), container);
        }
    }

    /// <summary>Reads what the last element of a container says about it: its name, its flags, and those that are only named.</summary>
    private Container Describe(JsonElement content, Container? parent, string? name, int index)
    {
        var length = content.GetArrayLength();
        if (length == 0)
            throw new StoryException("A container has no end", parent?.Path);
        var details = content[length - 1];
        if (details.ValueKind == JsonValueKind.Null)
            return Register(new Container(parent, name, index));

        var flags = details.TryGetProperty("#f", out var number) ? number.GetInt32() : 0;
        var container = Register(new Container(parent, details.TryGetProperty("#n", out var own) ? own.GetString() : name, index)
        {
            CountsVisits = (flags & CountsVisits) != 0,
            CountsTurns = (flags & CountsTurns) != 0,
            CountsAtStartOnly = (flags & CountsAtStartOnly) != 0,
        });
        // Describe registers the child by name at once; its addresses follow when the queue
        // reaches it.
        foreach (var child in details.EnumerateObject().Where(property => property.Value.ValueKind == JsonValueKind.Array))
            _apart.Enqueue((Describe(child.Value, container, child.Name, 0), child.Value));
        return container;
    }

    private static Container Register(Container container)
    {
        if (container is { Name: { } name, Parent: { } parent })
            parent.Named[name] = container;
        return container;
    }

    private void Add(Instruction instruction, Container owner)
    {
        _code.Add(instruction);
        // Both lists grow together, so that _owners[i] owns _code[i]; CompiledStory.OwnerOf relies
        // on it.
        _owners.Add(owner);
    }
}
