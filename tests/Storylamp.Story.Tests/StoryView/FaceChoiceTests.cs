using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class FaceChoiceTests
{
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
}
