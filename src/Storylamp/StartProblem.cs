using System.Text.RegularExpressions;

namespace Storylamp;

/// <summary>What keeps the window from opening, in a sentence that helps.</summary>
internal static partial class StartProblem
{
    private const string NoDisplay = "Storylamp opens a window, and there is no display here.";

    /// <summary>Null when nothing is known to be missing.</summary>
    public static string? Find() =>
        OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")) ? NoDisplay : null;

    /// <summary>Null for a failure of another kind.</summary>
    public static string? Explain(Exception exception)
    {
        for (Exception? cause = exception; cause != null; cause = cause.InnerException)
        {
            if (cause is DllNotFoundException)
                return $"Storylamp needs the library {MissingLibrary(cause.Message)}, which this system lacks. The readme names the packages.";
            if (cause.Message.Contains("XOpenDisplay", StringComparison.Ordinal))
                return NoDisplay;
        }
        return null;
    }

    /// <summary>The library that was asked for, or rather one that it needs in turn: that one stands there without a path.</summary>
    private static string MissingLibrary(string message) =>
        Dependency().Match(message) is { Success: true } dependency ? dependency.Groups[1].Value : message.Split('\'').ElementAtOrDefault(1) ?? "";

    [GeneratedRegex(@"^([^\s/]+\.so[.\d]*): cannot open", RegexOptions.Multiline)]
    private static partial Regex Dependency();
}
