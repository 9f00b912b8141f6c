/*
 * Turns saved JSON back into a StoryState that a new session can play on from. Read starts a fresh
 * session for the story and overwrites its state, so variables and counts that the JSON doesn't
 * name keep their first values. Variables and counts that the story no longer knows are skipped,
 * while a missing address or target makes the whole state unusable. The state is returned only
 * once everything is read, so a failure leaves the caller's state as it was. ReadTurn and ReadText
 * look up one property and need no story.
 */
using System.Text.Json;
using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;

namespace Storylamp.Ink.Saving;

/// <summary>Reads what <see cref="StateWriter"/> wrote, for the same edition of the story or a mended one.</summary>
internal sealed class StateReader
{
    private readonly CompiledStory _story;
    private readonly StoryState _state;
    private readonly ValueReader _values;

    private StateReader(CompiledStory story)
    {
        _story = story;
        // The external functions are empty since only the state of this session is used; the
        // caller passes its own functions to the session that it makes from the state.
        _state = Session.Start(story, new ExternalFunctions()).State;
        _values = new ValueReader(story);
    }

    public static StoryState Read(CompiledStory story, string json)
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            return new StateReader(story).Read(document.RootElement);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or KeyNotFoundException
            or FormatException or ArgumentException)
        {
            // Wrong JSON kinds, missing properties, unknown enum names and the checks below leave
            // here as one type. A StoryException from deeper down isn't caught and passes
            // unchanged.
            throw new StoryException($"The saved state can't be used: {error.Message}", cause: error);
        }
    }

    /// <summary>The number of choices taken; 0 for a text that is no state.</summary>
    public static int ReadTurn(string json) => ReadOnly(json, "turn", turn => turn.GetInt32(), 0);

    /// <summary>The last line; empty for a text that is no state.</summary>
    public static string ReadText(string json) => ReadOnly(json, "text", text => text.GetString() ?? "", "");

    /// <summary>
    /// Checks neither version nor story. A root such as [] or a property of the wrong kind gives
    /// the missing value instead of an exception.
    /// </summary>
    private static T ReadOnly<T>(string json, string name, Func<JsonElement, T> read, T missing)
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            return read(document.RootElement.GetProperty(name));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or KeyNotFoundException or FormatException)
        {
            return missing;
        }
    }

    private StoryState Read(JsonElement json)
    {
        if (json.GetProperty("inkState").GetInt32() != StateWriter.Version)
            throw new FormatException("It is of an unknown version");
        // One matching sketch is enough, so an edition whose texts changed can still match by its
        // parts. Without "parts" in the JSON, the texts alone decide.
        if (!_story.Texts.IsOfTheSameStoryAs(ReadSketch(json.GetProperty("story")))
            && !(json.TryGetProperty("parts", out var parts) && _story.Parts.IsOfTheSameStoryAs(ReadSketch(parts))))
            throw new FormatException("It is of another story");

        ReadVariables(json.GetProperty("variables"));
        ReadCounts(json.GetProperty("visits"), _state.Visits);
        ReadCounts(json.GetProperty("visitTurns"), _state.VisitTurns);
        _state.Line = new Line(TextOf(json, "text"), ReadTags(json));
        var running = ReadStrand(json.GetProperty("running"), null);
        // The waiting strands are saved innermost first, but a strand needs the one below it when
        // it is made, hence the Reverse. For [A, B], B is read first with nothing below, then A
        // with B below.
        _state.Flow = new Flow
        {
            Top = running.Top,
            Position = running.Position,
            Previous = running.Previous,
            Calculates = json.GetProperty("calculates").GetBoolean(),
            Waiting = json.GetProperty("waiting").EnumerateArray().Reverse().Aggregate(default(Strand), (below, strand) => ReadStrand(strand, below)),
            Turn = json.GetProperty("turn").GetInt32(),
            Seed = json.GetProperty("seed").GetInt32(),
            LastRandom = json.GetProperty("lastRandom").GetInt32(),
        };
        // The running strand has to be read before this, as its depth limits which calls a
        // reference on the stack may name.
        _state.Stack.AddRange(json.GetProperty("stack").EnumerateArray().Select(value => _values.Read(value, running.Top.Depth)));
        // Indexes aren't saved: Story numbers the visible choices by their order here, so the
        // order must stay.
        _state.Choices.AddRange(json.GetProperty("choices").EnumerateArray().Select(ReadChoice));
        return _state;
    }

    private static StorySketch ReadSketch(JsonElement marks) => new(marks.EnumerateArray().Select(mark => mark.GetUInt32()));

    /// <summary>Variables that the story no longer has are left out; new ones keep their first values.</summary>
    private void ReadVariables(JsonElement variables)
    {
        // A slot below zero marks a variable that isn't global. The value of a skipped variable
        // isn't read at all, so it can't make the state fail. The depth given lets a global refer
        // only to globals.
        foreach (var property in variables.EnumerateObject())
            if (_story.FindVariable(property.Name) is { Slot: >= 0 } variable)
                _state.Globals[variable.Slot] = _values.Read(property.Value, Reference.Global);
    }

    private void ReadCounts(JsonElement counts, RewindableArray<int> into)
    {
        foreach (var property in counts.EnumerateObject())
            if (_story.FindTarget(property.Name)?.Container is { Slot: >= 0 } container)
                into[container.Slot] = property.Value.GetInt32();
    }

    private Choice ReadChoice(JsonElement json) => new(
        TextOf(json, "text"),
        ReadTags(json),
        _values.FindTarget(json.GetProperty("target")),
        ReadStrand(json.GetProperty("strand"), null),
        json.GetProperty("isInvisible").GetBoolean());

    private Strand ReadStrand(JsonElement json, Strand? below)
    {
        // Calls are saved outermost first, and each frame is built on the one before. An empty
        // array leaves null, which is refused.
        var top = json.GetProperty("calls").EnumerateArray().Aggregate(default(Frame), ReadFrame)
            ?? throw new FormatException("A thread has no calls");
        // Strands may have frames in common, so the top is shared before it is handed out, as
        // StoryState.Fork does.
        top.Share();
        return new Strand(top, ReadAddress(json, "position"), ReadAddress(json, "previous"), below);
    }

    private Frame ReadFrame(Frame? below, JsonElement json)
    {
        var kind = Enum.Parse<FrameKind>(TextOf(json, "kind"));
        var caller = ReadAddress(json, "caller");
        // The lowest frame, and no other, must be of kind Story and have no caller. A second frame
        // without a caller is refused, for example, as is a frame of kind Game at any depth.
        if (kind == FrameKind.Game || (kind == FrameKind.Story) != (below is null) || (caller == Flow.Nowhere) != (below is null))
            throw new FormatException("A call comes from nowhere");
        var frame = new Frame(below, kind, caller, json.GetProperty("callerCalculates").GetBoolean(), Flow.Nowhere, Flow.Nowhere);
        // With gives back the frame to go on with, so its result must be kept. A local may refer
        // to its own call or to outer ones, not to inner ones.
        foreach (var property in json.GetProperty("variables").EnumerateObject())
            if (_story.FindVariable(property.Name) is { } variable)
                frame = frame.With(frame.Depth, variable, _values.Read(property.Value, frame.Depth));
        return frame;
    }

    private int ReadAddress(JsonElement json, string name)
    {
        // The writer leaves the property out for Nowhere, so its absence is a value and no error.
        if (!json.TryGetProperty(name, out var path))
            return Flow.Nowhere;
        var address = _story.AddressOf(path.GetString()!);
        return address == Target.Missing ? throw new FormatException($"The story has no part {path}") : address;
    }

    private static string[] ReadTags(JsonElement json) => [.. json.GetProperty("tags").EnumerateArray().Select(tag => tag.GetString()!)];

    private static string TextOf(JsonElement json, string name) => json.GetProperty(name).GetString() ?? throw new FormatException($"{name} is missing");
}
