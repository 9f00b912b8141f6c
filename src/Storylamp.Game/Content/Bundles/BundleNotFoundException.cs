namespace Storylamp.Game.Content;

/// <summary>A bundle was needed that the server does not publish.</summary>
public sealed class BundleNotFoundException(string bundleName) : Exception("Non existing asset bundle: " + bundleName);
