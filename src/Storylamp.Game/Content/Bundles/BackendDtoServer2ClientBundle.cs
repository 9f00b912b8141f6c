namespace Storylamp.Game.Content;

/// <summary>The version of a bundle that is published now.</summary>
public sealed class BackendDtoServer2ClientBundle
{
    public BackendDtoClientBundleInfo bundle = new();

    /// <summary>Where the version lies below the content's root and the platform; empty when nothing is published.</summary>
    public string? urlSuffix;

    public string id => bundle.bundleId ?? "";

    public bool isPublished => !string.IsNullOrEmpty(urlSuffix);
}
