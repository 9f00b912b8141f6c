using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>One picture of a figure, and the slot of its skeleton that moves it.</summary>
public readonly record struct FigureLayer(string Slot, Sprite? Picture, Placement Place)
{
    /// <summary>The arm or sleeve that the layer belongs to, if it is one.</summary>
    public ArmPictures? Arm { get; init; }

    /// <summary>Whether somebody ends where it does. Bare arms go on in the body.</summary>
    public bool HasEdges => Slot is not (Face or Lids or Mouth) && !IsBareArm;

    public bool IsBareArm { get; init; }

    /// <summary>Whether it turns with the head.</summary>
    public bool IsOfHead => Slot is "head" or "hair" or Face or Lids or Mouth;

    /// <summary>Whether it covers a shoulder that the body shows bare.</summary>
    public bool IsSleeve { get; init; }

    public const string Body = "body";
    public const string Outfit = "outfit";
    public const string Overlay = "overlay";
    public const string Face = "face";
    public const string Lids = "lids";

    /// <summary>Open, over the closed one; seen while somebody speaks.</summary>
    public const string Mouth = "mouth";

    /// <summary>Gloves and the top of a gown do not.</summary>
    public static bool CoversShoulders(PlayerOutfitAsset? outfit) => outfit?.sleeve.restingPosition.y < FigureBend.Sleeves;

    /// <summary>Everything that is seen of somebody, from back to front, with the neutral face.</summary>
    public static List<FigureLayer> Of(CommonCharacterAsset character, PlayerOutfitAsset? outfit, PlayerHaircutAsset? haircut)
    {
        var layers = new List<FigureLayer>();
        var npc = character as NpcAsset;
        Add("hair_back", haircut?.backSprite ?? npc?.hairBackSprite, haircut?.backPosition ?? npc?.hairBackPosition);
        Add(Body, character.bodySprite, character.bodyPosition);
        Add(Outfit, outfit?.fullbodySprite, outfit?.fullbodyPosition);
        AddArm((character as FullPlayerAsset)?.arm, isBare: true);
        AddArm(outfit?.sleeve, isSleeve: CoversShoulders(outfit));
        Add("head", character.headSprite, character.headPosition);
        Add(Face, character.facialExpressionSprites.FirstOrDefault(), character.facePosition);
        Add(Lids, character.lidsSprite, character.lidsPosition);
        // Hair falls over a scarf.
        Add(Overlay, outfit?.specialOverlaySprite, outfit?.specialOverlayPosition);
        Add("hair", haircut?.fullbodySprite ?? npc?.hairSprite, haircut?.fullbodyPosition ?? npc?.hairPosition);
        Add(Overlay, character.specialOverlaySprite, character.specialOverlayPosition);
        AddArm(character.hand);
        AddArm(outfit?.cuff);
        AddArm((character as FullPlayerAsset)?.things);
        if (character is { skeletonData: not null, mouthSprites: [var mouth, ..] })
            Add(Mouth, mouth, character.mouthPosition);
        return layers;

        void Add(string slot, Sprite? picture, Placement? place)
        {
            if (picture != null)
                layers.Add(new FigureLayer(slot, picture, place!.Value));
        }

        void AddArm(ArmPictures? arm, bool isBare = false, bool isSleeve = false)
        {
            if (arm?.restingSprite != null)
                layers.Add(new FigureLayer(Outfit, arm.restingSprite, arm.restingPosition) { Arm = arm, IsBareArm = isBare, IsSleeve = isSleeve });
            if (arm?.gestureSprites is [_, ..])
                layers.Add(new FigureLayer(Outfit, null, arm.gesturePosition) { Arm = arm, IsBareArm = isBare, IsSleeve = isSleeve });
        }
    }

    /// <summary>An arm's layer with an expression: either the one that rests shows something, or the one with a gesture.</summary>
    public FigureLayer ForArm(string expression)
    {
        var gesture = Arm!.FindGesture(expression);
        return Picture == null ? this with { Picture = gesture } : gesture == null ? this : this with { Picture = null };
    }
}
