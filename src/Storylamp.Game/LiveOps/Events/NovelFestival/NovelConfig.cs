using System.Globalization;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A book that comes out during the festival.</summary>
public sealed class NovelConfig
{
    /// <summary>The book's full id.</summary>
    public string bookId = "";

    /// <summary>The day before the month: "24.12.2021 18:00:00".</summary>
    public string releaseDateUtc = "";

    /// <summary>When the book comes out. A date that cannot be read lies in the past.</summary>
    public DateTime GetReleaseDate()
    {
        if (DateTime.TryParse(releaseDateUtc, CultureInfo.GetCultureInfo("de-DE"), DateTimeStyles.None, out var date))
            return DateTime.SpecifyKind(date, DateTimeKind.Utc);
        Ovrix.LogError("Cannot parse release date " + releaseDateUtc);
        return DateTime.MinValue;
    }
}
