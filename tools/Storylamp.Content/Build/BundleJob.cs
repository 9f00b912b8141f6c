namespace Storylamp.Content.Build;

/// <summary>A bundle to be made, and how its assets come about.</summary>
/// <param name="File">What describes it, which is named when something goes wrong that nobody has foreseen.</param>
/// <param name="Places">How many drawn places it has, which take the longest.</param>
public sealed record BundleJob(string Name, string File, Func<IEnumerable<(string Name, byte[] Content)>> MakeAssets, int Places = 0);
