using System.Reflection;

namespace Storylamp.Tests;

/// <summary>Where the build left the programs.</summary>
internal static class BuiltProgram
{
    public static string Game => Find("Program");

    public static string Server => Find("Server");

    private static string Find(string key) =>
        typeof(BuiltProgram).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == key).Value!;
}
