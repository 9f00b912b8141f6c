/*
 * Turns a StoryState into JSON that StateReader can read back. Write sets up a buffer and a
 * Utf8JsonWriter, and the instance then writes the properties of the root object one after
 * another, leaving the values themselves to ValueWriter. Slots and addresses are numbers that hold
 * only for one compiled story, so they are replaced by names and paths, which can be looked up
 * again in a mended edition. Names, nesting and the order of arrays have to match what StateReader
 * expects.
 */
using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;

namespace Storylamp.Ink.Saving;

/// <summary>Writes a state as JSON, with places and variables by their names.</summary>
internal sealed class StateWriter
{
    /// <summary>
    /// StateReader accepts only this very number, so raising it makes all states saved before
    /// unreadable.
    /// </summary>
    public const int Version = 1;

    /// <summary>
    /// The encoder leaves letters outside ASCII and signs such as &lt; as they are, so the result
    /// isn't escaped for use inside HTML. With validation skipped, a start without its end goes
    /// unnoticed here and shows only when the state is read.
    /// </summary>
    private static readonly JsonWriterOptions s_options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, SkipValidation = true };

    private readonly CompiledStory _story;
    private readonly StoryState _state;
    private readonly Utf8JsonWriter _json;
    private readonly ValueWriter _values;

    private StateWriter(CompiledStory story, StoryState state, Utf8JsonWriter json)
    {
        _story = story;
        _state = state;
        _json = json;
        _values = new ValueWriter(json);
    }

    public static string Write(CompiledStory story, StoryState state)
    {
        var buffer = new ArrayBufferWriter<byte>(4096);
        using (var json = new Utf8JsonWriter(buffer, s_options))
            new StateWriter(story, state, json).Write();
        // Disposing the writer flushes its last bytes into the buffer, so the buffer must not be
        // read before that.
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    private void Write()
    {
        _json.WriteStartObject();
        _json.WriteNumber("inkState", Version);
        WriteAll("story", _story.Texts.Marks, mark => _json.WriteNumberValue(mark));
        WriteAll("parts", _story.Parts.Marks, mark => _json.WriteNumberValue(mark));
        _json.WriteNumber("turn", _state.Flow.Turn);
        _json.WriteNumber("seed", _state.Flow.Seed);
        _json.WriteNumber("lastRandom", _state.Flow.LastRandom);
        _json.WriteString("text", _state.Line.Text);
        WriteAll("tags", _state.Line.Tags, _json.WriteStringValue);
        WriteVariables();
        WriteCounts("visits", _state.Visits.Span);
        WriteCounts("visitTurns", _state.VisitTurns.Span);
        WriteAll("stack", _state.Stack, _values.Write);
        _json.WriteBoolean("calculates", _state.Flow.Calculates);
        // Nothing is given as below, because the strands that wait are written as an array of
        // their own.
        WriteStrand("running", new Strand(_state.Flow.Top, _state.Flow.Position, _state.Flow.Previous, null));
        WriteAll("waiting", Waiting(), WriteStrand);
        WriteAll("choices", _state.Choices, WriteChoice);
        _json.WriteEndObject();
    }

    private void WriteVariables()
    {
        _json.WriteStartObject("variables");
        foreach (var variable in _story.Globals)
        {
            _json.WritePropertyName(variable.Name);
            _values.Write(_state.Globals[variable.Slot]);
        }
        _json.WriteEndObject();
    }

    private void WriteCounts(string name, ReadOnlySpan<int> counts)
    {
        _json.WriteStartObject(name);
        // Zeros are left out to keep the state small, as a fresh state has them anyway. Counts of
        // 0 and 3 give one property: the path of the container in slot 1, with 3.
        for (var slot = 0; slot < counts.Length; slot++)
            if (counts[slot] != 0)
                _json.WriteNumber(_story.Counted[slot].EncodedPath, counts[slot]);
        _json.WriteEndObject();
    }

    /// <summary>
    /// The index isn't written, since Story assigns it anew when it lists the choices. Invisible
    /// choices are written too.
    /// </summary>
    private void WriteChoice(Choice choice)
    {
        _json.WriteStartObject();
        _json.WriteString("text", choice.Text);
        WriteAll("tags", choice.Tags, _json.WriteStringValue);
        _json.WriteString("target", choice.Target.Path);
        _json.WriteBoolean("isInvisible", choice.IsInvisible);
        WriteStrand("strand", choice.Strand);
        _json.WriteEndObject();
    }

    private void WriteStrand(string name, Strand strand)
    {
        _json.WritePropertyName(name);
        WriteStrand(strand);
    }

    private void WriteStrand(Strand strand)
    {
        _json.WriteStartObject();
        WriteAddress("position", strand.Position);
        WriteAddress("previous", strand.Previous);
        // Frames runs from the innermost call outwards, and the reader needs the outermost first
        // to build on it. If A called B, this writes A, then B.
        WriteAll("calls", Frames(strand.Top).Reverse(), WriteFrame);
        _json.WriteEndObject();
    }

    /// <summary>
    /// The depth isn't written, as the place in the array of calls settles it.
    /// </summary>
    private void WriteFrame(Frame frame)
    {
        _json.WriteStartObject();
        _json.WriteString("kind", frame.Kind.ToString());
        WriteAddress("caller", frame.Caller);
        _json.WriteBoolean("callerCalculates", frame.CallerCalculates);
        _json.WriteStartObject("variables");
        foreach (var (variable, value) in frame.Locals)
        {
            _json.WritePropertyName(variable.Name);
            _values.Write(value);
        }
        _json.WriteEndObject();
        _json.WriteEndObject();
    }

    /// <summary>
    /// Nowhere has no path, so the property is left out, which ReadAddress takes as Nowhere again.
    /// </summary>
    private void WriteAddress(string name, int address)
    {
        if (address != Flow.Nowhere)
            _json.WriteString(name, _story.PathOf(address));
    }

    /// <summary>
    /// The callback must write exactly one JSON value for each item, or the array can't be read
    /// back.
    /// </summary>
    private void WriteAll<T>(string name, IEnumerable<T> items, Action<T> write)
    {
        _json.WriteStartArray(name);
        foreach (var item in items)
            write(item);
        _json.WriteEndArray();
    }

    /// <summary>
    /// Gives the innermost strand first; StateReader reverses the array to link the strands again.
    /// </summary>
    private IEnumerable<Strand> Waiting()
    {
        for (var strand = _state.Flow.Waiting; strand is not null; strand = strand.Below)
            yield return strand;
    }

    private static IEnumerable<Frame> Frames(Frame top)
    {
        for (var frame = top; frame is not null; frame = frame.Below)
            yield return frame;
    }
}
