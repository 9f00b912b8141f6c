/*
 * Plans the bundles for the outfits and haircuts of one book. Plan yields two manifests with the
 * mappings of the looks, then one job for each look, whose content comes from Outfit or Haircut.
 * Both gather pictures in a FigureLayers while they fill in a record, and hand that record to
 * Finish as the last step, which puts it before the pictures. A drawing is added before its icon,
 * since the icon is made for the place that the drawing got.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Content.Bundles;

/// <summary>The outfits and haircuts of one book, and who may wear them when.</summary>
public static class LookBundles
{
    public static IEnumerable<BundleJob> Plan(Book book, ArtFolder art)
    {
        var source = book.Source;
        yield return new BundleJob(book.BundleRoot + "/outfits/manifest", book.Path, () =>
        [
            AssetJson.Record("manifest", new PlayerOutfitsManifest
            {
                bookId = source.bookId,
                outfitSetMappings = [.. source.outfits.Select(look => look.ToMapping())],
                replaceIdMappings = source.replaceOutfitIds,
            }),
        ]);
        yield return new BundleJob(book.BundleRoot + "/haircuts/manifest", book.Path, () =>
        [
            AssetJson.Record("manifest", new PlayerHaircutsManifest
            {
                bookId = source.bookId,
                haircutSetMappings = [.. source.haircuts.Select(look => look.ToMapping())],
                replaceIdMappings = source.replaceHaircutIds,
            }),
        ]);
        foreach (var look in source.outfits)
            yield return new BundleJob($"{book.BundleRoot}/outfits/{look.id}.hd", art.PathOf("heroine", "outfits", look.id), () => Outfit(look, art));
        foreach (var look in source.haircuts)
            yield return new BundleJob($"{book.BundleRoot}/haircuts/{look.id}.hd", art.PathOf("heroine", "haircuts", look.id), () => Haircut(look, art));
    }

    private static IEnumerable<(string, byte[])> Outfit(LookSource look, ArtFolder art)
    {
        // The folder bears the look's id, and the drawings named below are looked for there.
        var layers = new FigureLayers(art, art.PathOf("heroine", "outfits", look.id));
        var outfit = new PlayerOutfitAsset { id = look.id, priceTier = look.priceTier };
        (outfit.fullbodySprite, outfit.fullbodyPosition) = layers.Add("outfit", beside: "sleeve");
        outfit.sleeve = layers.AddArm("sleeve");
        outfit.cuff = layers.AddArm("cuff");
        // This place was found with room for the sleeve as well, so the icon can show both.
        // AddIcon leaves the sleeve out if there is no such drawing.
        outfit.closetIconSprite = layers.AddIcon("icon", outfit.fullbodyPosition, "outfit", "sleeve");
        // An overlay is optional. It has its own place, so its icon is made for that and kept
        // apart from the outfit's.
        if (layers.Has("overlay"))
        {
            (outfit.specialOverlaySprite, outfit.specialOverlayPosition) = layers.Add("overlay");
            outfit.closetIconOverlaySprite = layers.AddIcon("icon_overlay", outfit.specialOverlayPosition, "overlay");
        }
        return layers.Finish(outfit);
    }

    private static IEnumerable<(string, byte[])> Haircut(LookSource look, ArtFolder art)
    {
        var layers = new FigureLayers(art, art.PathOf("heroine", "haircuts", look.id));
        var haircut = new PlayerHaircutAsset { id = look.id, priceTier = look.priceTier };
        (haircut.fullbodySprite, haircut.fullbodyPosition) = layers.Add("front");
        haircut.closetIconSprite = layers.AddIcon("icon", haircut.fullbodyPosition, "front");
        // A haircut may do without a back. If there is one, it gets a place and an icon of its
        // own, independent of the front's.
        if (layers.Has("back"))
        {
            (haircut.backSprite, haircut.backPosition) = layers.Add("back");
            haircut.closetIconBackSprite = layers.AddIcon("icon_back", haircut.backPosition, "back");
        }
        return layers.Finish(haircut);
    }
}
