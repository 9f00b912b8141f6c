using System.Globalization;

namespace Storylamp.Backend.Subscriptions;

/// <summary>What the simulated store writes into the token of a subscription.</summary>
/// <param name="Start">When the first month began.</param>
/// <param name="Issued">What time it was for the store, whose clock a developer may have set ahead.</param>
/// <param name="Ended">When the player ended it; the month that ran then is the last one.</param>
internal sealed record SubscriptionReceipt(DateTimeOffset Start, DateTimeOffset Issued, DateTimeOffset? Ended)
{
    private static readonly long Latest = new DateTimeOffset(9000, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    /// <summary>Reads "start.issued.ended", each in milliseconds since 1970; null for anything else.</summary>
    public static SubscriptionReceipt? Read(string token)
    {
        var parts = token.Split('.');
        var dates = new long[3];
        for (var i = 0; i < dates.Length; i++)
        {
            if (parts.Length != dates.Length
                || !long.TryParse(parts[i], NumberStyles.None, CultureInfo.InvariantCulture, out dates[i]) || dates[i] > Latest)
                return null;
        }
        return new SubscriptionReceipt(Date(dates[0]), Date(dates[1]), dates[2] == 0 ? null : Date(dates[2]));
    }

    /// <summary>The end of the month that runs now, or of the last one.</summary>
    public DateTimeOffset GetExpiry(DateTimeOffset now)
    {
        var until = Ended ?? (now > Issued ? now : Issued);
        var months = Math.Max((until.Year - Start.Year) * 12 + until.Month - Start.Month, 1);
        return Start.AddMonths(months) > until ? Start.AddMonths(months) : Start.AddMonths(months + 1);
    }

    private static DateTimeOffset Date(long milliseconds) => DateTimeOffset.FromUnixTimeMilliseconds(milliseconds);
}
