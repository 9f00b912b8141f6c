/*
 * Moves the game's clock by steps of days, hours and minutes and shows the resulting time. Every
 * button ends in the proxy's Set, which passes the offset to the server clock and stores its
 * parts.
 */
using System.Globalization;
using Storylamp.Game.Server;

namespace Storylamp.Game.DevTools;

/// <summary>Sets the game's clock to another day.</summary>
public sealed class TimeOffsetDebugPanel : DebugPanel
{
    private readonly TimeOffsetProxy _time;

    public TimeOffsetDebugPanel(IFacade facade)
        : base("Time", facade)
    {
        _time = facade.GetTimeOffsetProxy();
        AddText(DisplayTimeNow);
        AddText(DisplayOffset).Classes.Add("amber");
        AddButtons(("-1 day", () => Add(-1, 0, 0)), ("+1 day", () => Add(1, 0, 0)), ("+7 days", () => Add(7, 0, 0)));
        AddButtons(("-1 hour", () => Add(0, -1, 0)), ("+1 hour", () => Add(0, 1, 0)));
        AddButtons(("-1 minute", () => Add(0, 0, -1)), ("+1 minute", () => Add(0, 0, 1)), ("Reset", () => _time.Set(0, 0, 0)));
        AddSwitch("Keep between launches", _time.isKept, isKept => _time.isKept = isKept);
    }

    /// <summary>
    /// Parts are added without carrying: 23 hours and one more are kept as 24 hours, though shown
    /// as 01:00:00.
    /// </summary>
    private void Add(int days, int hours, int minutes) =>
        _time.Set(_time.days + days, _time.hours + hours, _time.minutes + minutes);

    /// <summary>
    /// A custom TimeSpan format drops the sign, so it is put in front: a day back and three hours
    /// on reads -00:21:00.
    /// </summary>
    private string DisplayOffset() =>
        "(DD:HH:MM)\n" + (_time.offset < TimeSpan.Zero ? "-" : "")
        + _time.offset.ToString("dd\\:hh\\:mm", CultureInfo.InvariantCulture);

    private string DisplayTimeNow()
    {
        var server = facade.GetTimeServerProxy();
        return server.isInitialized ? $"UTC: {server.GetUtcDateNow()}\nLocal: {server.GetLocalDateNow()}" : "";
    }
}
