/*
 * Checks which painted face goes with a spoken line: the plain one for loud words, the one ending
 * in _calmly for the rest if it is painted. The first test asks FaceChoice directly with an NPC's
 * sprites. The second tells PaintedFaces the line and the painted layers, and then asks which
 * mouth layer it lets through.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class FaceChoiceTests
{
    /// <summary>
    /// Length counts as well as the marks: the line about 20 years has 29 characters and stays
    /// loud, the one about 21 years has 30 and turns calm.
    /// </summary>
    [Theory]
    [InlineData("surprised", "Is that you, up there on the cape?", "surprised_calmly")]
    [InlineData("surprised", "There is somebody on the ladder!", "surprised")]
    [InlineData("surprised", "What?", "surprised")]
    [InlineData("sad", "It has been out for 20 years.", "sad")]
    [InlineData("sad", "It has been out for 21 years..", "sad_calmly")]
    [InlineData("shy", "I was eight when we left the island.", "shy")]
    public void A_face_is_loud_only_where_words_are(string expression, string words, string face)
    {
        var elias = new NpcAsset { facialExpressionSprites = [.. new[] { "face_surprised", "face_surprised_calmly", "face_sad", "face_sad_calmly", "face_shy" }.Select(Sprite.Named)] };

        Assert.Equal(face, FaceChoice.Of(elias, expression, words));
    }

    [Theory]
    [InlineData("sad", "They never found the boat.", "sad_calmly")]
    [InlineData("sad", "Ansel!", "sad")]
    [InlineData("happy", "You came all this way on foot.", "happy")]
    [InlineData("neutral", "The ferry leaves at nine.", "neutral_calmly")]
    [InlineData("angry", "I have counted the spoons.", "neutral")]
    public void People_of_full_pictures_are_calm_where_that_is_painted(string expression, string words, string face)
    {
        var faces = new PaintedFaces();
        var painted = new[] { "sad", "sad_calmly", "happy", "neutral_calmly" }
            .Select(feeling => new BackgroundLayer { kind = BackgroundLayer.Face, person = "elias", feeling = feeling }).ToList();

        faces.Say(new DialogueLineCmdData { characterName = "Elias", dialogueLine = words, facialExpression = expression }, new SpokenLine(words, expression), painted);

        // Exactly one feeling may pass, so two faces at once fail as well as none. Neutral is
        // joined on because it is not among the painted layers, yet angry ends there.
        Assert.Equal(face, Assert.Single(new[] { "neutral" }.Concat(painted.Select(layer => layer.feeling)), feeling => faces.MayShow(new BackgroundLayer { kind = BackgroundLayer.Mouth, person = "elias", feeling = feeling })));
    }
}
