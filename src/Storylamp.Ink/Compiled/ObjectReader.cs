/*
 * Makes one instruction of each piece of content that isn't a container. Read chooses by the kind
 * of JSON value; for an object, the first key that ReadObject knows decides. Instructions share
 * what they refer to: Name hands out one Variable per name, and Refer notes every Target together
 * with the container it was met in. Targets get their addresses in ResolveTargets, which must wait
 * until ContentReader has placed all containers.
 */
using System.Text.Json;
using Storylamp.Ink.Running;

namespace Storylamp.Ink.Compiled;

/// <summary>Turns single pieces of content into instructions.</summary>
internal sealed class ObjectReader(ListDefinitions lists)
{
    /// <summary>The argument of a divert that pops its condition first.</summary>
    public const int Conditional = 1;

    private readonly List<(Target Target, Container From)> _targets = [];
    /// <summary>
    /// The next free slot, which is also the number of global variables declared so far.
    /// </summary>
    private int _globals;

    public Dictionary<string, Variable> Variables { get; } = [];

    /// <summary>Finds the places that content refers to, once all content is laid out.</summary>
    public void ResolveTargets()
    {
        // A path that leads nowhere raises no error here: Resolve returns and leaves the target
        // without an address.
        foreach (var (target, from) in _targets)
            CompiledStory.Resolve(target, from);
    }

    public Instruction Read(JsonElement item, Container container) => item.ValueKind switch
    {
        JsonValueKind.String => ReadText(TextOf(item)),
        JsonValueKind.Number => new Instruction(Op.Value, Data: ReadNumber(item)),
        JsonValueKind.True => new Instruction(Op.Value, Data: (InkValue)true),
        JsonValueKind.False => new Instruction(Op.Value, Data: (InkValue)false),
        JsonValueKind.Object => ReadObject(item, container),
        _ => throw Unknown(item, container),
    };

    private static Instruction ReadText(string word)
    {
        // A leading "^" marks text to print: "^Hello" prints "Hello". Without it, the word has to
        // be a command of the vocabulary. The kind of a text is worked out here once and travels
        // as the argument, except for texts with outer breaks, which get an operation of their
        // own.
        if (word.StartsWith('^'))
            return Pieces.HasOuterBreaks(word.AsSpan(1))
                ? new Instruction(Op.BreakingText, Data: word[1..])
                : new Instruction(Op.Text, (int)Pieces.KindOf(word[1..]), word[1..]);
        return Vocabulary.TryRead(word, out var instruction)
            ? instruction
            : throw new StoryException($"A story can't contain \"{word}\"");
    }

    /// <summary>
    /// The spelling decides, not the value: 2 is whole, while 2.0 and 2e0 are not. A whole number
    /// too large for an int becomes a float as well.
    /// </summary>
    private static InkValue ReadNumber(JsonElement number) =>
        number.GetRawText().AsSpan().IndexOfAny(".eE") < 0 && number.TryGetInt32(out var whole) ? (InkValue)whole : number.GetSingle();

    private Instruction ReadObject(JsonElement item, Container container)
    {
        // Keys such as "c" or "flg" fall through to the next property, as the case that is finally
        // chosen looks them up itself. So they may stand before or after the key that decides.
        foreach (var property in item.EnumerateObject())
        {
            var value = property.Value;
            switch (property.Name)
            {
                case "->": return Divert(item, value, container, Op.Divert, Op.DivertToVariable);
                case "->t->": return Divert(item, value, container, Op.Tunnel, Op.TunnelToVariable);
                case "f()": return Divert(item, value, container, Op.Function, Op.FunctionInVariable);
                case "x()": return External(item, value, container);
                case "*": return new(Op.Choice, item.TryGetProperty("flg", out var flags) ? flags.GetInt32() : (int)ChoiceFlags.OnceOnly, Refer(value, container));
                case "^->": return new(Op.Value, Data: InkValue.To(Refer(value, container)));
                case "^var": return new(Op.Reference, Data: Name(value));
                case "VAR?": return new(Op.ReadVariable, Data: Name(value));
                case "CNT?": return new(Op.Visits, Data: Refer(value, container));
                case "VAR=": return SetGlobal(item, value);
                case "temp=": return new(Op.SetLocal, IsNew(item) ? 1 : 0, Name(value));
                case "#": return new(Op.Tag, Data: TextOf(value));
                case "list": return new(Op.Value, Data: (InkValue)ReadList(item, value));
                default: break;
            }
        }
        throw Unknown(item, container);
    }

    private Instruction Divert(JsonElement item, JsonElement target, Container container, Op direct, Op throughVariable)
    {
        // Being there is enough: the value of "c" isn't read. The same holds for "var", which
        // makes the text the name of a variable that holds the target, instead of a path.
        var argument = item.TryGetProperty("c", out _) ? Conditional : 0;
        return item.TryGetProperty("var", out _)
            ? new Instruction(throughVariable, argument, Name(target))
            : new Instruction(direct, argument, Refer(target, container));
    }

    /// <summary>
    /// The function's name is also noted as a target, so a container with that path is found by
    /// ResolveTargets; if there is none, the target stays without an address.
    /// </summary>
    private Instruction External(JsonElement item, JsonElement name, Container container) =>
        new(Op.ExternalFunction, item.TryGetProperty("exArgs", out var count) ? count.GetInt32() : 0, Refer(name, container));

    private Instruction SetGlobal(JsonElement item, JsonElement name)
    {
        var variable = Name(name);
        // A slot is given at the first declaration and then kept: declaring x, y and x again gives
        // x 0 and y 1. Variables that are merely assigned or read get none, and CompiledStory
        // leaves them out of Globals.
        if (IsNew(item) && variable.Slot < 0)
            variable.Slot = _globals++;
        return new Instruction(Op.SetGlobal, IsNew(item) ? 1 : 0, variable);
    }

    private static bool IsNew(JsonElement assignment) => !assignment.TryGetProperty("re", out _);

    private InkList ReadList(JsonElement item, JsonElement items)
    {
        // Origins that no list definition matches are dropped, whereas an unknown item below ends
        // the reading with an error. The number beside an item isn't read.
        var origins = item.TryGetProperty("origins", out var names)
            ? names.EnumerateArray().Select(name => lists.Find(TextOf(name))).OfType<ListDefinition>().ToArray()
            : [];
        return InkList.Of(items.EnumerateObject().Select(entry => lists.FindItem(entry.Name)
            ?? throw new StoryException($"No list has the item \"{entry.Name}\"")), origins);
    }

    private Variable Name(JsonElement name)
    {
        var text = TextOf(name);
        // One shared object per name lets a slot given at a later declaration reach the
        // instructions read before it. A name that is also a list item gets that item as its
        // fallback.
        if (!Variables.TryGetValue(text, out var variable))
        {
            variable = new Variable(text);
            if (lists.FindItem(text) is { } item)
                variable.Fallback = InkList.Of(item);
            Variables.Add(text, variable);
        }
        return variable;
    }

    private Target Refer(JsonElement path, Container container)
    {
        // The container is kept because a path that begins with ".^" is followed from there.
        var target = new Target(TextOf(path));
        _targets.Add((target, container));
        return target;
    }

    /// <summary>
    /// GetString gives null for a JSON null; the FormatException is one that StoryReader turns into
    /// a StoryException.
    /// </summary>
    private static string TextOf(JsonElement element) => element.GetString() ?? throw new FormatException("A name is missing");

    private static StoryException Unknown(JsonElement item, Container container) =>
        new($"A story can't contain {item.GetRawText()}", container.Path);
}
