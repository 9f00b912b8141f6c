using System.Reflection;

namespace Storylamp.Tests;

/// <summary>Where the build left the programs.</summary>
internal static class BuiltProgram
{
    /// <summary>There, the year is another one, and a mark that nobody sees comes before each minus. What programs write is the same.</summary>
    public const string FarCountry = "ar_SA.UTF-8";

    public static string Game => Find("Program");

    public static string Server => Find("Server");

    private static string Find(string key) =>
        typeof(BuiltProgram).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == key).Value!;
}
