/*
 * Samples how a spoken line moves mouth, head and hands over time, without a window or a running
 * game. Each test builds a SpokenLine from words and a feeling and asks it about evenly spaced
 * moments or reads its NewThought. The samples must be taken in rising order, as a player would
 * live through them.
 */
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class SpokenLineTests
{
    [Fact]
    public void A_mouth_moves_with_the_words_rests_with_them_and_closes_at_the_end()
    {
        var line = new SpokenLine("Nobody comes over. Nobody at all.", "neutral");
        // 200 samples 0.02 apart cover the times 0 to 3.98, which reaches well past the end of
        // these words.
        var open = Enumerable.Range(0, 200).Select(step => !line.At(step * 0.02).IsClosed).ToList();
        // Open or closed, for how many steps.
        var parts = new List<(bool IsOpen, int Steps)>();
        // Folds the samples into runs: open, open, closed becomes (true, 2), (false, 1).
        // Neighbouring runs therefore always differ.
        foreach (var isOpen in open)
        {
            if (parts.Count > 0 && parts[^1].IsOpen == isOpen)
                parts[^1] = (isOpen, parts[^1].Steps + 1);
            else
                parts.Add((isOpen, 1));
        }
        Assert.InRange(parts.Count(part => part.IsOpen), 5, 12);
        // The first and last runs are cut off, so only rests between words count. Exactly one
        // lasts 12 steps (0.24) or more: the one between the two sentences.
        Assert.Single(parts[1..^1], part => !part.IsOpen && part.Steps >= 12);
        // A last run of 100 to 150 steps out of 200 means that the last change comes between step
        // 50 and step 100, at a time from 1 to 2.
        Assert.InRange(parts[^1].Steps, 100, 150);
        Assert.True(new SpokenLine("", "").At(0).IsClosed);
    }

    [Theory]
    [InlineData("I have been standing here for an hour, and where have you been?", "asks")]
    [InlineData("I have been standing here for an hour and nobody came.", "nods")]
    [InlineData("I have been standing here for an hour, and you say no", "denies")]
    public void Heads_go_along_with_what_is_said(string words, string gesture)
    {
        var line = new SpokenLine(words, "neutral");
        // Moments without a gesture give null, which OfType drops. If no gesture came at all, the
        // index from the end below would throw and fail the test.
        var gestures = Enumerable.Range(0, 300).Select(step => line.TakeGesture(step * 0.02)).OfType<(string Name, float Strength)>().ToList();
        Assert.Equal(gesture, gestures[^1].Name);
        Assert.All(gestures, one => Assert.InRange(one.Strength, 0.4, 1));
    }

    /// <summary>
    /// NewThought is finite only when the hands move on. "Two." is too short as a second sentence
    /// and "No." as a first, and a comma does not part sentences.
    /// </summary>
    [Theory]
    [InlineData("I own three coats and a key, Mira. Two of them were my grandmother's.", true)]
    [InlineData("I own three coats and a key, Mira, and two of them were my grandmother's.", false)]
    [InlineData("I own three coats and a key, Mira. Two.", false)]
    [InlineData("No. I own three coats and a key.", false)]
    public void Hands_move_on_with_a_new_sentence_if_both_take_their_time(string words, bool moveOn) =>
        Assert.Equal(moveOn, double.IsFinite(new SpokenLine(words, "neutral").NewThought));
}
