using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Reads a loaded bundle, and unloads it when disposed.</summary>
/// <param name="shouldUnloadAssets">Whether the bundle's pictures go with it; false for a reader that hands them on.</param>
public sealed class AssetBundleReader(Bundle bundle, bool shouldUnloadAssets = true) : IDisposable
{
    public Bundle AssetBundle { get; } = bundle;

    public bool ShouldUnloadAllAssets { get; } = shouldUnloadAssets;

    /// <summary>In the bundle's order.</summary>
    public IReadOnlyList<string> AllAssetNames { get; } = bundle.AssetNames;

    public bool HasAsset(string name) => AssetBundle.Has(name);

    /// <summary>A picture, a sound, a text, or the record that a text describes; null when there is none of that kind.</summary>
    public T? LoadAsset<T>(string name) where T : class => AssetBundle.Load<T>(name);

    /// <summary>The first asset.</summary>
    public T? LoadAsset<T>() where T : class => TryToGetFirstAssetName(out var name) ? LoadAsset<T>(name!) : null;

    /// <summary>The record that a text describes; an error when there is no such text.</summary>
    public T ReadText<T>(string name) where T : class =>
        LoadAsset<T>(name) ?? throw new InvalidDataException($"The bundle {AssetBundle.Name} has no text {name}.");

    /// <summary>The record that the first asset describes; null for an empty bundle.</summary>
    public T? ReadText<T>() where T : class => TryToGetFirstAssetName(out var name) ? ReadText<T>(name!) : null;

    public bool TryToGetFirstAssetName(out string? name)
    {
        name = AllAssetNames.FirstOrDefault();
        if (name == null)
            Ovrix.LogError("AssetBundle is empty - " + AssetBundle.Name, RuntimeAssetManagementHelperProxy.LogChannel);
        return name != null;
    }

    public void Dispose() => AssetBundle.Unload(ShouldUnloadAllAssets);
}
