using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>One picture of a figure, and the slot of its skeleton that moves it.</summary>
public readonly record struct FigureLayer(string Slot, Sprite Picture, Placement Place)
{
    public const string Body = "body";
    public const string Face = "face";

    /// <summary>Everything that is seen of somebody, from back to front, with the neutral face.</summary>
    public static List<FigureLayer> Of(CommonCharacterAsset character, PlayerOutfitAsset? outfit, PlayerHaircutAsset? haircut)
    {
        var layers = new List<FigureLayer>();
        var npc = character as NpcAsset;
        Add("hair_back", haircut?.backSprite ?? npc?.hairBackSprite, haircut?.backPosition ?? npc?.hairBackPosition);
        Add(Body, character.bodySprite, character.bodyPosition);
        Add("outfit", outfit?.fullbodySprite, outfit?.fullbodyPosition);
        Add("head", character.headSprite, character.headPosition);
        Add(Face, character.facialExpressionSprites.FirstOrDefault(), character.facePosition);
        Add("lids", character.lidsSprite, character.lidsPosition);
        Add("hair", haircut?.fullbodySprite ?? npc?.hairSprite, haircut?.fullbodyPosition ?? npc?.hairPosition);
        Add("overlay", character.specialOverlaySprite, character.specialOverlayPosition);
        Add("overlay", outfit?.specialOverlaySprite, outfit?.specialOverlayPosition);
        return layers;

        void Add(string slot, Sprite? picture, Placement? place)
        {
            if (picture != null)
                layers.Add(new FigureLayer(slot, picture, place!.Value));
        }
    }
}
