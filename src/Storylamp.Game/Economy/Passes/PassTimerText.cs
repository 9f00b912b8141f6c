using System.Globalization;

namespace Storylamp.Game.Economy;

public static class PassTimerText
{
    /// <summary>What is left of a pass: hours and minutes, in the last hour minutes and seconds.</summary>
    public static string Format(TimeSpan left)
    {
        var hours = (int)Math.Floor(left.TotalHours);
        var (first, second) = hours > 0 ? (hours, left.Minutes) : (left.Minutes, left.Seconds);
        return string.Create(CultureInfo.InvariantCulture, $"{first:D2}:{second:D2}");
    }

    /// <summary>How long a pass still runs or is offered.</summary>
    public static TimeSpan GetTimeLeft(this BookPassStorageVO pass, IFacade facade)
    {
        var left = pass.endDate - facade.GetTimeServerProxy().GetUtcDateNow();
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }
}
