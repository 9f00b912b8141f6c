/*
 * Builds the bundles of figures: the speakers of a story, and the heroine with one of her faces.
 * Character and Phenotype choose the folder and the bundle's name, and the jobs they return add
 * the drawings. Both kinds of figure pass through Fill for what they have in common, and then get
 * what is their own. The pictures of a figure collect in the list behind its FigureLayers until
 * Finish puts the record before them.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Game.Content;

namespace Storylamp.Content.Bundles;

/// <summary>The people of a story, and the heroine's faces.</summary>
public static class PeopleBundles
{
    /// <summary>
    /// Fill puts these first and in this order, then other face_ drawings sorted by name, so
    /// face_neutral has index 0. A name added here is asked of every figure that Fill handles.
    /// </summary>
    private static readonly string[] Faces =
        ["face_neutral", "face_happy", "face_sad", "face_angry", "face_surprised", "face_shy"];

    /// <summary>What a call shows of somebody: head and shoulders.</summary>
    private static readonly Placement Portrait = new(120, 60, 660, 660);

    public static BundleJob Character(string bookId, string speaker, ArtFolder art)
    {
        var folder = art.PathOf("characters", speaker.ToLowerInvariant());
        // The narrator's bundle is a record alone, so no character.json is read for it.
        if (speaker == "Narrator")
        {
            var narrator = new NpcAsset { characterType = CharacterType.Narrator, storyNameId = speaker };
            return new BundleJob($"{bookId}/characters/{speaker}.hd", folder, () => [AssetJson.Record("asset", narrator)]);
        }
        // Read while planning and not inside the job, because hasAnimation decides the bundle's
        // name.
        var source = SourceReader.Read<FigureSource>(Path.Combine(folder, "character.json"));
        var kind = source.hasAnimation ? "characters/anim" : "characters";
        return new BundleJob($"{bookId}/{kind}/{speaker}.hd", folder,
            () => Npc(source, new FigureLayers(art, folder), art));
    }

    public static BundleJob Phenotype(string bookId, string id, ArtFolder art)
    {
        var folder = art.PathOf("heroine", "faces", id);
        return new BundleJob($"{bookId}/phenotypes/{id}.hd", folder, () =>
        {
            var layers = new FigureLayers(art, folder);
            var face = new FullPlayerAsset { id = id, characterType = CharacterType.Player, storyNameId = "Player" };
            Fill(face, SourceReader.Read<FigureSource>(Path.Combine(folder, "face.json")), layers, art);
            face.arm = layers.AddArm("arm");
            // In shares the list of pictures, so the things end up in this same bundle though they
            // lie in another folder.
            var things = layers.In(art.PathOf("heroine", "things"));
            if (things.Named("") is [_, ..] held)
                (face.things.gestureSprites, face.things.gesturePosition) = things.AddVariants(held);
            // The icons use the places that Fill has set, so they must come after it.
            face.bodyClosetIconSprite = layers.AddIcon("icon_body", face.bodyPosition, "body", "arm");
            face.headClosetIconSprite = layers.AddIcon("icon_head", face.headPosition, "head");
            face.neutralFaceClosetIconSprite = layers.AddIcon("icon_neutral", face.facePosition, "face_neutral");
            face.happyFaceClosetIconSprite = layers.AddIcon("icon_happy", face.facePosition, "face_happy");
            return layers.Finish(face);
        });
    }

    private static IEnumerable<(string, byte[])> Npc(FigureSource source, FigureLayers layers, ArtFolder art)
    {
        var npc = new NpcAsset { characterType = source.characterType, storyNameId = source.storyNameId, isSeated = source.isSeated, thing = source.thing };
        Fill(npc, source, layers, art);
        (npc.hairSprite, npc.hairPosition) = layers.Add("hair");
        if (layers.Has("hair_back"))
            (npc.hairBackSprite, npc.hairBackPosition) = layers.Add("hair_back");
        // Only the drawings that this figure has are put together, from the back hair to the
        // neutral hand.
        var all = new[] { "hair_back", "body", "head", "face_neutral", "hair", "overlay", "hand_neutral" }.Where(layers.Has).Select(layers.PathOf);
        // Keep is called directly, so this name goes without the ending that Add gives to layers
        // that stay packed.
        npc.audioCallSprite = layers.Keep("call", art.Layer(Portrait, isIcon: false, [.. all]));
        return layers.Finish(npc);
    }

    /// <summary>
    /// Body, head, the six fixed faces and the lids are added without asking whether they are
    /// there. Poses, mouths and an overlay are optional, and an empty list of drawings never
    /// reaches AddVariants.
    /// </summary>
    private static void Fill(CommonCharacterAsset figure, FigureSource source, FigureLayers layers, ArtFolder art)
    {
        (figure.bodySprite, figure.bodyPosition) = layers.Add("body", beside: "arm");
        if (layers.Named("body_") is [_, ..] poses)
            (figure.poseSprites, figure.posePosition) = layers.AddVariants(poses);
        figure.hand = layers.AddArm("hand");
        (figure.headSprite, figure.headPosition) = layers.Add("head");
        (figure.facialExpressionSprites, figure.facePosition) = layers.AddVariants([.. Faces, .. layers.Named("face_").Except(Faces)]);
        if (layers.Named("mouth_") is [_, ..] mouths)
            (figure.mouthSprites, figure.mouthPosition) = layers.AddVariants(mouths);
        (figure.lidsSprite, figure.lidsPosition) = layers.Add("lids");
        if (layers.Has("overlay"))
            (figure.specialOverlaySprite, figure.specialOverlayPosition) = layers.Add("overlay");
        if (source.hasAnimation)
            figure.skeletonData = SourceReader.Read<MotionSource>(art.PathOf("motion.json")).ToSkeleton(source.pivots);
    }
}
