using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class FigureLayerTests
{
    [Theory]
    [InlineData("neutral", null, "arm body coat hair")]
    [InlineData("happy", null, "body coat arm_happy hair")]
    [InlineData("happy", "scarf", "body coat hair scarf arm_happy")]
    public void An_arm_with_a_gesture_lies_before_the_clothes(string expression, string? scarf, string expected)
    {
        var heroine = new FullPlayerAsset
        {
            bodySprite = Sprite.Named("body"),
            arm = new ArmPictures { restingSprite = Sprite.Named("arm"), gestureSprites = [Sprite.Named("arm_happy")] },
        };
        var outfit = new PlayerOutfitAsset { fullbodySprite = Sprite.Named("coat"), specialOverlaySprite = scarf == null ? null : Sprite.Named(scarf) };
        var layers = FigureLayer.Of(heroine, outfit, new PlayerHaircutAsset { fullbodySprite = Sprite.Named("hair") })
            .Select(layer => layer.Arm == null ? layer : layer.ForArm(expression));
        Assert.Equal(expected, string.Join(' ', layers.Where(layer => layer.Picture != null).Select(layer => layer.Picture!.Name)));
    }

    [Theory]
    [InlineData("sleeve_surprised_again", "surprised shy surprised_again shy surprised")]
    [InlineData("sleeve_happy", "surprised shy surprised shy surprised")]
    public void Two_gestures_take_turns_if_the_sleeve_knows_both(string sleeve, string expected)
    {
        ArmPictures[] arms =
        [
            new() { gestureSprites = [Sprite.Named("arm_shy"), Sprite.Named("arm_surprised"), Sprite.Named("arm_surprised_again")] },
            new() { gestureSprites = [Sprite.Named("sleeve_surprised"), Sprite.Named(sleeve)] },
        ];
        var turns = new GestureTurns();
        string[] felt = ["surprised", "shy", "surprised", "shy", "surprised"];
        Assert.Equal(expected, string.Join(' ', felt.Select(feeling => turns.Next(arms, feeling))));
    }
}
