/*
 * Guards the format of RecordJson: reading, writing back, defaults for what is missing, and
 * refusal of a type it cannot store. Sample gathers many kinds of fields in one record, and Stored
 * is the text that must survive the round trip.
 */
using Storylamp.Engine.Records;

namespace Storylamp.Engine.Tests.Records;

public sealed class RecordJsonTests
{
    /// <summary>As games have stored it on the disks of their players.</summary>
    private const string Stored =
        """{"id":"ml1 – \"Лампа\"","_ticks":638000000000000000,"kind":2,"place":{"x":1.5,"y":-0.25},"limit":7,"rate":"NaN","""
        + """ "date":"2026-01-31T23:59:58.1234567Z","wait":"1.02:03:04","names":["a","b"],"places":[{"x":0,"y":1}],"""
        + """ "words":{"en":"lamp"},"kinds":{"Second":[2,0]},"latest":[3,2,1],"inner":{"id":"","_ticks":0,"kind":0,"""
        + """ "place":{"x":0,"y":0},"rate":0,"date":"0001-01-01T00:00:00","wait":"00:00:00","names":[],"places":[],"words":{},"kinds":{},"latest":[]}}""";

    /// <summary>
    /// Stored as a number where it is a value and by name where it is a key: "kind":2, but
    /// "Second":[2,0].
    /// </summary>
    public enum Kind
    {
        First,
        Second = 2,
    }

    [Fact]
    public void What_was_stored_is_read_and_written_as_it_was()
    {
        // Drops the spaces at the joints of the raw strings, since the last check compares the
        // text character for character. That check also pins the order of fields, inherited ones
        // first, and that a null field, such as limit in inner, is left out.
        var text = Stored.Replace(", \"", ",\"", StringComparison.Ordinal);
        var sample = RecordJson.Read<Sample>(text)!;
        // The first number in latest is the top of the stack, so reading has to push them in
        // reverse.
        Assert.Equal((Kind.Second, 7, 3, "lamp"), (sample.kind, sample.limit, sample.latest.Peek(), sample.words["en"]));
        Assert.Equal(text, RecordJson.Write(sample));
    }

    [Fact]
    public void What_is_missing_unknown_or_null_leaves_the_defaults()
    {
        // An unknown field, a comment and closing commas are accepted. The null among the names is
        // dropped, or the joined text would have two spaces.
        var sample = RecordJson.Read<Sample>("""{ "new": { "a": [1] }, "id": null, "names": ["a", null, "b"], /* by hand */ "places": null, }""")!;
        Assert.Equal(("", "a b", 0), (sample.id, string.Join(' ', sample.names), sample.places.Count));
    }

    /// <summary>
    /// Unlike Write, WriteWhole puts a null field into the text.
    /// </summary>
    [Fact]
    public void What_is_asked_for_whole_says_what_it_has_not() =>
        Assert.Equal("""{"name":null,"count":0}""", RecordJson.WriteWhole(new Question()));

    [Fact]
    public void What_cannot_be_stored_is_called_by_its_name() =>
        Assert.Contains(nameof(Hidden), Assert.Throws<NotSupportedException>(() => RecordJson.Write(new Hidden())).Message);

    public struct Place
    {
        public float x;
        public float y;
    }

    public abstract class Named
    {
        public string id = "";

        /// <summary>
        /// The attribute brings this private field into the record under its own name; the property
        /// Ticks is not stored.
        /// </summary>
        [RecordField]
        private long _ticks;

        [NotInRecord]
        public Action? changed;

        public long Ticks
        {
            get => _ticks;
            set => _ticks = value;
        }
    }

    public sealed class Sample : Named
    {
        public Kind kind;
        public Place place;
        public int? limit;
        public float rate;
        public DateTime date;
        public TimeSpan wait;
        public string[] names = [];
        public List<Place> places = [];
        public Dictionary<string, string> words = [];
        public OrderedDictionary<Kind, Kind[]> kinds = [];
        public Stack<int> latest = new();
        public Sample? inner;
    }

    public sealed class Question
    {
        public string? name;
        public int count;
    }

    private sealed class Hidden
    {
        public int count = 1;
    }
}
