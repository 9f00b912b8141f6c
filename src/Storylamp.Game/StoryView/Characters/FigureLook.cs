using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>What changes of somebody with an expression. The usual pose has no picture of its own.</summary>
/// <param name="Character">Who it is.</param>
/// <param name="Face">Their face; null for the neutral one.</param>
/// <param name="Pose">How they stand.</param>
/// <param name="Expression">What their mouth goes with.</param>
/// <param name="Gesture">What the arms do: a gesture that goes with an expression, or the thing that they hold.</param>
internal readonly record struct FigureLook(CommonCharacterAsset Character, Sprite? Face, Sprite? Pose, string Expression, string Gesture)
{
    public FigureLayer Of(FigureLayer layer) => layer.Slot switch
    {
        FigureLayer.Face when Face != null => layer with { Picture = Face },
        FigureLayer.Body when Pose != null => layer with { Picture = Pose, Place = Character.posePosition },
        FigureLayer.Mouth => layer with { Picture = Character.FindMouthForFacialExpression(Expression) },
        _ => layer.Arm == null ? layer : layer.ForArm(Gesture),
    };
}
