namespace Storylamp.Content.Build;

/// <summary>A bundle to be made, and how its assets come about.</summary>
public sealed record BundleJob(string Name, Func<IEnumerable<(string Name, byte[] Content)>> MakeAssets);
