namespace Storylamp.Game.Content;

/// <summary>Where bundles come from: "LOCAL" takes those that came with the program, all others ask the server.</summary>
public static class AssetBundleEnvironment
{
    public const string Local = "LOCAL";
    public const string Dev = "DEV";
    public const string Test = "TEST";
    public const string RC = "RC";
    public const string Prod = "PROD";

    public static readonly IReadOnlyList<string> AvailableEnvironments = [Local, Dev, Test, RC, Prod];
}
