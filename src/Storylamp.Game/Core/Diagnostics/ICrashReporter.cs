namespace Storylamp.Game.Core;

/// <summary>The outside service that collects what went wrong. It never fails its caller.</summary>
public interface ICrashReporter
{
    /// <summary>Adds a line to the trail that the next report carries.</summary>
    void Log(string line);

    /// <summary>Reports an exception after which the game goes on.</summary>
    void ReportHandled(Exception exception);

    /// <summary>Deletes all reports for good: there are none from now on.</summary>
    void Erase();

    void SetUserId(string userId);

    void SetCustomKey(string key, string value);
}
