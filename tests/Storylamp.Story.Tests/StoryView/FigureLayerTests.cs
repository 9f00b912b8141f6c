/*
 * Checks, without a screen, how a figure is put together from named pictures: in which order its
 * layers lie, whether its clothes let it hold a thing, and which gesture goes with a line. The
 * sprites need no picture data, because a shared word in their names, such as happy in arm_happy
 * and hand_happy, ties them to one gesture.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class FigureLayerTests
{
    /// <summary>
    /// Names are listed from the bottom layer up. The hand has no resting picture, so neutral lists
    /// none; happy finds an arm and a hand but no thing; letter finds all three.
    /// </summary>
    [Theory]
    [InlineData("neutral", "body coat arm scarf hair")]
    [InlineData("happy", "body coat arm_happy scarf hair hand_happy")]
    [InlineData("letter", "body coat arm_letter scarf hair hand_letter letter")]
    public void Arms_lie_over_the_clothes_hair_over_a_scarf_hands_over_the_hair_and_what_they_hold_over_the_hands(string expression, string expected)
    {
        var heroine = new FullPlayerAsset
        {
            bodySprite = Sprite.Named("body"),
            arm = new ArmPictures { restingSprite = Sprite.Named("arm"), gestureSprites = [Sprite.Named("arm_happy"), Sprite.Named("arm_letter")] },
            hand = new ArmPictures { gestureSprites = [Sprite.Named("hand_happy"), Sprite.Named("hand_letter")] },
            things = new ArmPictures { gestureSprites = [Sprite.Named("letter")] },
        };
        var outfit = new PlayerOutfitAsset { fullbodySprite = Sprite.Named("coat"), specialOverlaySprite = Sprite.Named("scarf") };
        // Layers without an Arm keep their picture whatever the expression is. ForArm may leave
        // the others with no picture, and those are dropped before the names are compared.
        var layers = FigureLayer.Of(heroine, outfit, new PlayerHaircutAsset { fullbodySprite = Sprite.Named("hair") })
            .Select(layer => layer.Arm == null ? layer : layer.ForArm(expression));
        Assert.Equal(expected, string.Join(' ', layers.Where(layer => layer.Picture != null).Select(layer => layer.Picture!.Name)));
    }

    [Theory]
    [InlineData("sleeve_letter", true)]
    [InlineData("sleeve_happy", false)]
    public void She_holds_only_what_her_clothes_are_painted_with(string sleeve, bool expected)
    {
        // The same pictures serve as arm and as thing, so both know the letter and the sleeve
        // alone decides.
        var letter = new ArmPictures { gestureSprites = [Sprite.Named("letter")] };
        var outfit = new PlayerOutfitAsset { sleeve = new ArmPictures { gestureSprites = [Sprite.Named(sleeve)] } };
        Assert.Equal(expected, new FullPlayerAsset { arm = letter, things = letter }.CanHold("letter", outfit));
    }

    /// <summary>
    /// Happy takes its second picture at an exclamation mark. Surprised takes it for the heroine as
    /// soon as there are words, even a quiet Oh. With the sleeve named other, the second pictures
    /// are painted for the arm alone, so the first ones stay.
    /// </summary>
    [Theory]
    [InlineData("again", true, "happy happy_again surprised surprised_again shy")]
    [InlineData("again", false, "happy happy_again surprised surprised shy")]
    [InlineData("other", true, "happy happy surprised surprised shy")]
    public void The_words_decide_between_two_gestures_if_the_sleeve_knows_both_and_no_hand_is_before_a_mouth_that_speaks(string sleeve, bool isHeroine, string expected)
    {
        Sprite[][] arms =
        [
            Pictures("arm_shy", "arm_happy", "arm_happy_again", "arm_surprised", "arm_surprised_again"),
            Pictures("sleeve_happy", "sleeve_happy_" + sleeve, "sleeve_surprised", "sleeve_surprised_" + sleeve),
        ];
        (string Feeling, string Words)[] said = [("happy", "Oh"), ("happy", "Oh!"), ("surprised", ""), ("surprised", "Oh"), ("shy", "Oh!")];
        Assert.Equal(expected, string.Join(' ', said.Select(line => GestureChoice.Of(arms, line.Feeling, line.Words, isHeroine: isHeroine))));
    }

    private static Sprite[] Pictures(params string[] names) => [.. names.Select(name => Sprite.Named(name))];
}
