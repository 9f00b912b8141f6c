using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Storylamp.Backend.Settings;

/// <summary>
/// Reads moments as an operator writes them: "2026-05-01", "2026-05-01T18:00Z", or relative to the start of the present
/// day, as "today", "today-2d" or "today+1d+18h". All of them are in UTC.
/// </summary>
internal sealed partial class SettingsDateConverter(DateTimeOffset now) : JsonConverter<DateTimeOffset>
{
    /// <summary>Only these: "05.01.2027" is a day in January for some, and one in May for others.</summary>
    private static readonly string[] Forms = ["yyyy-MM-dd", "yyyy-MM-dd'T'HH:mmK", "yyyy-MM-dd'T'HH:mm:ss.FFFFFFFK"];

    public override DateTimeOffset Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var text = reader.GetString() ?? "";
        if (Relative().Match(text) is { Success: true } relative)
            return Today() + Sum(relative.Groups["step"].Captures);
        return DateTimeOffset.TryParseExact(text, Forms, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var moment)
            ? moment
            : throw new SlipException($"\"{text}\" is no date such as \"2026-12-24\", \"2026-12-24T18:00Z\" or \"today+1d\".");
    }

    public override void Write(Utf8JsonWriter writer, DateTimeOffset value, JsonSerializerOptions options) =>
        throw new NotSupportedException();

    private DateTimeOffset Today() => new(now.UtcDateTime.Date, TimeSpan.Zero);

    private static TimeSpan Sum(IEnumerable<Capture> steps) => steps.Aggregate(TimeSpan.Zero, (sum, step) =>
    {
        var count = int.Parse(step.Value[..^1], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
        return sum + (step.Value[^1] == 'd' ? TimeSpan.FromDays(count) : TimeSpan.FromHours(count));
    });

    [GeneratedRegex(@"\Atoday(?<step>[+-]\d{1,5}[dh]){0,7}\z")]
    private static partial Regex Relative();
}
