using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>What changes of somebody with an expression. The usual pose has no picture of its own.</summary>
internal readonly record struct FigureLook(CommonCharacterAsset Character, Sprite? Face, Sprite? Pose, string Expression)
{
    public FigureLayer Of(FigureLayer layer) => layer.Slot switch
    {
        FigureLayer.Face when Face != null => layer with { Picture = Face },
        FigureLayer.Body when Pose != null => layer with { Picture = Pose, Place = Character.posePosition },
        _ => layer.Arm == null ? layer : layer.ForArm(Expression),
    };
}
