namespace Storylamp.Content.Build;

/// <summary>A bundle to be made, and how its assets come about.</summary>
/// <param name="Places">How many drawn places it has, which take the longest.</param>
public sealed record BundleJob(string Name, Func<IEnumerable<(string Name, byte[] Content)>> MakeAssets, int Places = 0);
