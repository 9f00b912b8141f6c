/*
 * Checks how SettingsFile reads an operator's server.json: what holds when it is missing, broken
 * or partly wrong, and which slips are told. Load writes the given text into the test's folder and
 * reads the settings from there, with a clock fixed at 2 March 2026, 10:00 UTC. The slips of all
 * loads in a test gather in _slips, so Assert.Single also proves that nothing else was told.
 * Between two loads only the folder remembers anything.
 */
using System.Text.RegularExpressions;
using Microsoft.Extensions.Time.Testing;
using Storylamp.Backend.Settings;

namespace Storylamp.Backend.Tests;

public sealed partial class SettingsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly List<string> _slips = [];

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_settings_that_come_with_the_game_hold_until_an_operator_has_others()
    {
        // No file has been written yet, so this country comes from the settings that ship with the
        // game.
        Assert.Equal("DE", Load(null).Configuration.CountryCode);
        Assert.Equal("JP", Load("""{ "configuration": { "countryCode": "JP" } }""").Configuration.CountryCode);
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_reported_and_keeps_no_game_from_starting()
    {
        Assert.Equal("DE", Load("{ nonsense").Configuration.CountryCode);
        Assert.Contains("server.json", Assert.Single(_slips));
    }

    [Fact]
    public void What_an_operator_set_holds_on_while_the_file_cannot_be_read_and_ends_with_it()
    {
        Load("""{ "configuration": { "message": { "type": "Error", "message": "Closed." } } }""");
        var broken = Load("{ \"recommendedBooks\": []\n// one comment\n\n/* another\n*/\n\"faults\": [] }");
        Assert.Equal(("error", "Closed."), (broken.Configuration.Message!.Type, broken.Configuration.Message.Message));
        Assert.Contains("Line 6, or the end of line 1: ", Assert.Single(_slips));
        // None of these is an object with settings, so the message that was read last goes on.
        Assert.All(["", "null", "[]"], text => Assert.NotNull(Load(text).Configuration.Message));
        // An empty object can be read and so ends the message. The broken file after it falls back
        // to this state, not to the older one.
        Assert.Null(Load("{}").Configuration.Message);
        Assert.Null(Load("{").Configuration.Message);
        // Loading once without a file also drops what was remembered, so the next broken file gets
        // the shipped settings.
        File.Delete(Path.Combine(_folder, "server.json"));
        Load(null);
        Assert.Equal("DE", Load("{").Configuration.CountryCode);
    }

    [Fact]
    public void Settings_that_cannot_be_kept_hold_all_the_same()
    {
        // A folder under this name makes it impossible to write the file that remembers the
        // settings.
        Directory.CreateDirectory(Path.Combine(_folder, "last-settings.json"));
        Assert.Equal("JP", Load("""{ "configuration": { "countryCode": "JP" } }""").Configuration.CountryCode);
        Assert.Contains("cannot be kept", Assert.Single(_slips));
    }

    /// <summary>
    /// The first value is the place that must be told, the second the slip. Where single fields are
    /// fine but don't fit together, as with an end before the beginning, the place is the whole
    /// entry.
    /// </summary>
    [Theory]
    [InlineData("brodcasts", """ "brodcasts": [] """)]
    [InlineData("messages", """ "messages": null """)]
    [InlineData("configuration.syncSeconds", """ "configuration": { "syncSeconds": -1 } """)]
    [InlineData("configuration.countryCode", """ "configuration": { "countryCode": "UK" } """)]
    [InlineData("configuration.message", """ "configuration": { "message": { "type": "info" } } """)]
    [InlineData("configuration.message.type", """ "configuration": { "message": { "type": "eror", "message": "Closed." } } """)]
    [InlineData("messages[0]", """ "messages": [ null ] """)]
    [InlineData("messages[0]", """ "messages": [ { "type": "x" } ] """)]
    [InlineData("messages[0].id", """ "messages": [ { "type": "x", "id": null } ] """)]
    [InlineData("messages[0].from", """ "messages": [ { "type": "x", "id": "1", "from": "yesterday" } ] """)]
    [InlineData("messages[0].from", """ "messages": [ { "type": "x", "id": "1", "from": "2026-02-30" } ] """)]
    [InlineData("messages[0].from", """ "messages": [ { "type": "x", "id": "1", "from": 5 } ] """)]
    [InlineData("messages[0].from", """ "messages": [ { "type": "x", "id": "1", "from": "05.01.2027" } ] """)]
    [InlineData("messages[0]", """ "messages": [ { "type": "x", "id": "1", "from": "today+2d", "to": "today" } ] """)]
    [InlineData("messages", """ "messages": [ { "type": "x", "id": "1" } ], "messages": [] """)]
    [InlineData("messages[0].form", """ "messages": [ { "type": "x", "id": "1", "form": "today" } ] """)]
    [InlineData("messages[0]", """ "messages": [ { "type": "force_update", "id": "1", "payload": { "newVersion": "v2" } } ] """)]
    [InlineData("faults[0]", """ "faults": [ { "method": "*", "delaySeconds": -1 } ] """)]
    public void A_slip_of_the_operator_is_reported_with_its_place_and_all_the_rest_holds(string place, string slip)
    {
        // The slip stands between a good broadcast and a good book, so both neighbours show
        // whether the rest holds. A wrong message is dropped, hence the count of zero.
        var settings = Load($$"""{ "broadcasts": [ { "type": "x", "id": "1" } ], {{slip}}, "recommendedBooks": [ "ml1" ] }""");
        Assert.Contains($" {place}: ", Assert.Single(_slips));
        Assert.Equal((1, 0, 1), (settings.Broadcasts.Count, settings.Messages.Count, settings.RecommendedBooks.Count));
    }

    [Fact]
    public void An_id_that_was_copied_with_its_entry_is_told_since_players_would_get_only_one_of_the_two()
    {
        var settings = Load("""{ "messages": [ { "type": "x", "id": "1" }, { "type": "x", "id": "1" }, { "type": "x", "id": "2" } ] }""");
        Assert.Contains("\"1\"", Assert.Single(_slips));
        Assert.Equal(["1", "2"], settings.Messages.Select(message => message.Id));
    }

    [Fact]
    public void What_is_over_already_is_told_since_the_year_may_be_wrong()
    {
        // With today as 2 March, the gift ended on 1 March and the sale ends on 3 March, so only
        // the gift is told.
        Load("""{ "messages": [ { "type": "x", "id": "gift", "to": "today-1d" }, { "type": "x", "id": "sale", "to": "today+1d" } ] }""");
        Assert.Contains("messages: \"gift\" has been over since", Assert.Single(_slips));
    }

    [Fact]
    public void Letters_that_players_would_not_see_are_told()
    {
        // Latin-1 writes "ö" as one byte that isn't valid UTF-8. The book is still counted, but
        // the slip names the encoding.
        File.WriteAllText(Path.Combine(_folder, SettingsFile.Name), """{ "recommendedBooks": [ "schön" ] }""", System.Text.Encoding.Latin1);
        Assert.Single(Load(null).RecommendedBooks);
        Assert.Contains("UTF-8", Assert.Single(_slips));
    }

    /// <summary>
    /// The first name is what an editor that hides endings may leave behind; the second belongs to
    /// the server's own database and must not be told.
    /// </summary>
    [Theory]
    [InlineData("server.json.txt", 1)]
    [InlineData("backend.db", 0)]
    public void A_file_that_only_nearly_has_the_right_name_is_told(string name, int slips)
    {
        File.WriteAllText(Path.Combine(_folder, name), "{}");
        Load(null);
        Assert.Equal(slips, _slips.Count(slip => slip.Contains(name)));
    }

    [Fact]
    public void The_examples_in_the_comments_work()
    {
        var shipped = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "settings", SettingsFile.Name));
        // Keeps the indentation and drops the slashes, so the examples become live settings.
        var settings = Load(Example().Replace(shipped, "$1"));
        // Faults may have been forgotten, so they are told wherever they are on.
        Assert.EndsWith("under \"faults\": *, getBroadcasts, consumePromoCode.", Assert.Single(_slips));
        // Counts the entries in the text itself, so an example that was dropped in reading can't
        // go unnoticed.
        Assert.Equal(Entry().Count(shipped), settings.Broadcasts.Count + settings.Messages.Count);
        Assert.Equal(3, settings.Faults.Count);
        Assert.NotNull(settings.Configuration.Message);
    }

    [Fact]
    public void A_missing_comma_is_told_with_its_line()
    {
        Load("{\n  \"recommendedBooks\": []\n  \"faults\": []\n}");
        Assert.Contains(" Line 3, ", Assert.Single(_slips));
    }

    [Fact]
    public void A_misspelt_word_is_told_without_the_rest_of_the_file()
    {
        Load("{\n  \"remoteConfig\": { \"banner_enabled\": ture },\n  \"faults\": []\n}");
        var slip = Assert.Single(_slips);
        Assert.Contains(" Line 2, ", slip);
        Assert.Contains("ture", slip);
        Assert.DoesNotContain("faults", slip);
    }

    /// <summary>
    /// "today" is midnight UTC, not the clock's 10:00. Two days before 2 March 2026 is 28 February;
    /// one day and 18 hours after it is 3 March, 18:00. A written offset is taken into account:
    /// 18:00 at +02:00 is 16:00 UTC.
    /// </summary>
    [Theory]
    [InlineData("today", "2026-03-02T00:00Z")]
    [InlineData("today-2d", "2026-02-28T00:00Z")]
    [InlineData("today+1d+18h", "2026-03-03T18:00Z")]
    [InlineData("2026-12-24", "2026-12-24T00:00Z")]
    [InlineData("2026-12-24T18:00+02:00", "2026-12-24T16:00Z")]
    public void Dates_may_count_from_today(string written, string meant)
    {
        var settings = Load($$"""{ "broadcasts": [ { "type": "x", "id": "1", "from": "{{written}}" } ] }""");
        Assert.Equal(DateTimeOffset.Parse(meant, System.Globalization.CultureInfo.InvariantCulture), settings.Broadcasts[0].From);
    }

    /// <summary>
    /// With null nothing is written, so a file from an earlier step stays in force; a test that
    /// wants none must delete it first.
    /// </summary>
    private ServerSettings Load(string? text)
    {
        if (text != null)
            File.WriteAllText(Path.Combine(_folder, SettingsFile.Name), text);
        return SettingsFile.Load(new BackendOptions
        {
            DataFolder = _folder,
            Clock = new FakeTimeProvider(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero)),
            OnSlip = _slips.Add,
        });
    }

    /// <summary>What an operator uncomments: lines that go on with a member or an object.</summary>
    [GeneratedRegex("""^( +)//(?=\s+["{])""", RegexOptions.Multiline)]
    private static partial Regex Example();

    /// <summary>The beginning of a broadcast or a message, whether it holds or is an example.</summary>
    [GeneratedRegex("""^ +(// )?\{ "type": "[a-z]""", RegexOptions.Multiline)]
    private static partial Regex Entry();
}
