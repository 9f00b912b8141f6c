/*
 * Turns JSON back into an InkValue, looking up variables, targets and list items by name in the
 * story. Read handles the kinds that JSON has itself and passes the rest to ReadObject. Whatever
 * can't be resolved raises an exception that StateReader turns into a StoryException.
 */
using System.Text.Json;
using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;

namespace Storylamp.Ink.Saving;

/// <summary>Reads what <see cref="ValueWriter"/> wrote.</summary>
internal sealed class ValueReader(CompiledStory story)
{
    /// <param name="depth">The number of calls around the value: what a reference may refer to.</param>
    public InkValue Read(JsonElement json, int depth) => json.ValueKind switch
    {
        JsonValueKind.Null => default,
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.Number => json.GetInt32(),
        JsonValueKind.String => json.GetString()!,
        _ => ReadObject(json, depth),
    };

    private InkValue ReadObject(JsonElement json, int depth)
    {
        // The first property names the kind, so "list" must come before "origins" and "reference"
        // before "depth". An empty object or an array fails here with an
        // InvalidOperationException.
        var property = json.EnumerateObject().First();
        switch (property.Name)
        {
            case "float":
                // The number holds the bits of the float, not its value: 1069547520 is 1.5.
                return BitConverter.Int32BitsToSingle(property.Value.GetInt32());
            case "list":
                return ReadList(property.Value, json.GetProperty("origins"));
            case "target":
                return InkValue.To(FindTarget(property.Value));
            case "reference":
                var frame = json.GetProperty("depth").GetInt32();
                var variable = story.FindVariable(property.Value.GetString()!);
                // With a depth of 2, a reference to call 3 is refused, since that call wouldn't
                // exist.
                return variable is not null && frame >= Reference.Global && frame <= depth
                    ? InkValue.ReferTo(new Reference(variable, frame))
                    : throw new FormatException($"There is no variable {property.Value}");
            case "tag":
                return InkValue.OfTag(property.Value.GetString()!);
            default:
                throw new FormatException($"{property.Name} is no kind of value");
        }
    }

    public Target FindTarget(JsonElement path) =>
        story.FindTarget(path.GetString()!) ?? throw new FormatException($"The story has no part {path}");

    /// <summary>
    /// An unknown item makes the state unusable, but an unknown origin is only dropped.
    /// </summary>
    private InkList ReadList(JsonElement items, JsonElement origins) => InkList.Of(
        items.EnumerateArray().Select(name => story.Lists.FindItem(name.GetString()!)
            ?? throw new FormatException($"No list has the item {name}")),
        [.. origins.EnumerateArray().Select(name => story.Lists.Find(name.GetString()!)).OfType<ListDefinition>()]);
}
