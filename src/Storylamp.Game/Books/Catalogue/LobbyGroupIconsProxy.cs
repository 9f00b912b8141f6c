/*
 * Maps each group to its icon, taken from a bundle that is used once. SetIconsBundleLoaded has to
 * hand over a bundle before each UpdateGroupIcons, which fills the map and drops the bundle;
 * without one the map is left empty.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Books;

/// <summary>The icon of each group, as far as there is one.</summary>
public sealed class LobbyGroupIconsProxy : Proxy
{
    public const string Name = "LobbyGroupIconsProxy";

    private Bundle? _iconsAssetBundle;

    public LobbyGroupIconsProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new Dictionary<string, Sprite>();
    }

    private Dictionary<string, Sprite> Icons => (Dictionary<string, Sprite>)data!;

    public void SetIconsBundleLoaded(Bundle? bundle) => _iconsAssetBundle = bundle;

    /// <summary>Takes the icons of the catalogue's groups out of their bundle, which is let go then.</summary>
    public void UpdateGroupIcons(BookListManifest catalogue)
    {
        Icons.Clear();
        if (_iconsAssetBundle == null)
            return;
        // Groups and icons are paired by position; groups beyond the end of the icon list get
        // none.
        foreach (var (group, icon) in catalogue.bookListGroups.Zip(catalogue.bookListIcons))
            TryToAddGroupIconToMap(group, icon);
        TryToAddGroupIconToMap(LobbyGroups.CurrentlyPlaying, "currently_playing_icon");
        // The map still holds the loaded icons, so the pictures are left out of the unloading.
        _iconsAssetBundle.Unload(withPictures: false);
        _iconsAssetBundle = null;
    }

    public bool TryToGetLobbyGroupIcon(string group, out Sprite? icon) => Icons.TryGetValue(group, out icon);

    private void TryToAddGroupIconToMap(string group, string iconName)
    {
        // An empty name would match the first .png in the bundle.
        if (iconName.Length == 0)
            return;
        // Compares only the end of the name, so a folder before it does not matter.
        var asset = _iconsAssetBundle!.AssetNames
            .FirstOrDefault(name => name.EndsWith(iconName + ".png", StringComparison.InvariantCultureIgnoreCase));
        if (asset == null || _iconsAssetBundle.Load<Sprite>(asset) is not { } icon)
            return;
        if (!Icons.TryAdd(group, icon))
            Ovrix.LogWarning($"The group {group} has more than one icon; the first is shown");
    }
}
