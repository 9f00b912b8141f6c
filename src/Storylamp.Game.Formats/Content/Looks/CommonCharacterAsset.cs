using Storylamp.Engine.Bundles;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.Content;

/// <summary>
/// A character as drawn in a scene, in layers from back to front: back hair, body, outfit, head, face, lids, hair,
/// overlay. A layer that a figure lacks is null.
/// </summary>
public class CommonCharacterAsset
{
    public CharacterType characterType;

    /// <summary>The name that the story calls the character; matched exactly.</summary>
    public string storyNameId = "";

    /// <summary>Whether they sit at something large, such as a piano: they neither turn nor walk, but one looks at them or away.</summary>
    public bool isSeated;

    /// <summary>What they hold where they stand in their usual way, and so in any other; empty for nothing.</summary>
    public string thing = "";

    public Sprite? bodySprite;
    public Placement bodyPosition;

    /// <summary>Other ways to stand there; each name contains the expressions that it goes with, or the thing that is held.</summary>
    public Sprite[] poseSprites = [];
    public Placement posePosition;

    public Sprite? headSprite;
    public Placement headPosition;

    /// <summary>Eyes, brows, mouth and blush; each name contains the expression that it shows, or the things that are looked at with it.</summary>
    public Sprite[] facialExpressionSprites = [];
    public Placement facePosition;

    /// <summary>The mouth in the middle of a word, laid over the face; each name contains the expression that it goes with.</summary>
    public Sprite[] mouthSprites = [];
    public Placement mouthPosition;

    /// <summary>Closed lids, laid over the face for a blink.</summary>
    public Sprite? lidsSprite;
    public Placement lidsPosition;

    /// <summary>What lies over the hair: a scarf, a hood.</summary>
    public Sprite? specialOverlaySprite;
    public Placement specialOverlayPosition;

    /// <summary>What hands do before face and hair.</summary>
    public ArmPictures hand = new();

    /// <summary>The portrait of a call.</summary>
    public Sprite? audioCallSprite;

    /// <summary>How the figure breathes, looks about and blinks, with a movement for each expression; null for one who stands still.</summary>
    public SkeletonData? skeletonData;

    /// <summary>How somebody stands while they look like that. Null for the usual way.</summary>
    public Sprite? FindPoseForFacialExpression(string expression) => poseSprites.FindNamed(expression);

    public Sprite? FindMouthForFacialExpression(string expression) => mouthSprites.FindNamed(expression);

    /// <summary>Whether there are pictures of them, in these clothes, with a thing in their hands.</summary>
    public virtual bool CanHold(string thing, PlayerOutfitAsset? outfit) => poseSprites.FindNamed(thing) != null;

    /// <summary>The first face whose name contains the expression.</summary>
    public Sprite? GetSpriteForFacialExpression(string expression)
    {
        var found = facialExpressionSprites.FindNamed(expression);
        if (found == null)
            Ovrix.LogError($"No facial expression {expression} found for character {storyNameId}");
        return found;
    }
}
