using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>One of the heroine's faces, with the body that goes with it. Hair and outfit come from the other look assets.</summary>
public sealed class FullPlayerAsset : CommonCharacterAsset
{
    public string id = "";

    public ArmPictures arm = new();

    /// <summary>What she can hold, over hands and sleeves, which have a gesture for each of these things.</summary>
    public ArmPictures things = new();

    /// <summary>Small pictures for the closet's options, each drawn at the place of its large one.</summary>
    public Sprite? bodyClosetIconSprite;
    public Sprite? headClosetIconSprite;
    public Sprite? neutralFaceClosetIconSprite;
    public Sprite? happyFaceClosetIconSprite;

    public override bool CanHold(string thing, PlayerOutfitAsset? outfit) =>
        things.FindGesture(thing) != null && arm.FindGesture(thing) != null
        && (outfit == null || outfit.sleeve.gestureSprites.Length == 0 || outfit.sleeve.FindGesture(thing) != null);
}
