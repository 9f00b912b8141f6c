namespace Storylamp.Game.Content;

/// <summary>One version of a bundle.</summary>
public sealed class BackendDtoClientBundleInfo
{
    public string? platform;
    public string? bundleId;
    public string? hash;
}
