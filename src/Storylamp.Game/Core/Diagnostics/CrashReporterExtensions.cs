namespace Storylamp.Game.Core;

public static class CrashReporterExtensions
{
    /// <summary>Reports an exception that was dealt with.</summary>
    public static void LogException(this ICrashReporter reporter, Exception exception)
    {
        reporter.Log("The following exception has been handled");
        reporter.ReportHandled(exception);
    }
}
