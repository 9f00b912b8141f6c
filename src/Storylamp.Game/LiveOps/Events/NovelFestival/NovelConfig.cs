using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A book that comes out during the festival.</summary>
public sealed class NovelConfig : ICheckedRecord
{
    /// <summary>The book's full id.</summary>
    public string bookId = "";

    /// <summary>The day before the month: "24.12.2021 18:00:00".</summary>
    public string releaseDateUtc = "";

    /// <summary>When the book comes out. A date that cannot be read lies in the past.</summary>
    public DateTime GetReleaseDate() =>
        DateTime.TryParse(releaseDateUtc, CultureInfo.GetCultureInfo("de-DE"), DateTimeStyles.None, out var date)
            ? DateTime.SpecifyKind(date, DateTimeKind.Utc)
            : DateTime.MinValue;

    public IEnumerable<string?> FindDoubts() => [Slip.If(
        GetReleaseDate() == DateTime.MinValue, $"\"{releaseDateUtc}\" is no date like \"24.12.2026 18:00:00\" (releaseDateUtc)")];
}
