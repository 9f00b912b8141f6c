/*
 * Adds the icon and background named in a payload to a message, reading them from an asset bundle
 * already cached on the device. It is all or nothing: if either named picture is missing, the
 * result is null and the handler does not show the message.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>The pictures that messages may have. The lobby's loading brings them up to date.</summary>
internal sealed class MessageIcons(IFacade facade)
{
    public const string IconsStorageAssetBundleName = "personalized_message_icons";

    /// <summary>The message with its pictures; null when one of them cannot be had.</summary>
    public async Task<PersonalizedMessageDto?> TryLoadIconsAsync(
        BackendDtoMessageBroadcast payload, PersonalizedMessageDto message)
    {
        // A message without pictures needs no bundle, so it can be shown even where none is
        // cached.
        if (payload.icon_name.Length == 0 && payload.background_name.Length == 0)
            return message;
        try
        {
            var bundles = facade.GetRuntimeAssetManagementHelperProxy();
            // The exception lands in the catch below, so a missing bundle is logged and ends in
            // null like any other failure.
            var bundle = await bundles.LoadLastCachedVersionOrNull(IconsStorageAssetBundleName)
                ?? throw new InvalidDataException("There are none on this device.");
            // The sprites go on living in the message after the reader is disposed, so they must
            // not be unloaded with it.
            using var reader = new AssetBundleReader(bundle, shouldUnloadAssets: false);
            return TryLoad(reader, payload.icon_name, out var icon)
                && TryLoad(reader, payload.background_name, out var background)
                ? message with { icon = icon, background = background }
                : null;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Cannot load message icons. {exception.Message}\n{exception.StackTrace}");
            return null;
        }
    }

    private static bool TryLoad(AssetBundleReader reader, string name, out Sprite? picture)
    {
        // An empty name succeeds with a null picture; a name that finds nothing fails.
        picture = name.Length == 0 ? null : reader.LoadAsset<Sprite>(name);
        if (picture != null || name.Length == 0)
            return true;
        Ovrix.LogError("Message icon not found " + name);
        return false;
    }
}
