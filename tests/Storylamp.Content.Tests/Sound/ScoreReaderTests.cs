using Storylamp.Content.Sound;

namespace Storylamp.Content.Tests.Sound;

public sealed class ScoreReaderTests
{
    /// <summary>
    /// At tempo 60 a beat lasts one second, so a time reads the same in either unit. The closing
    /// line break matters: without it the case would run into the part line.
    /// </summary>
    private const string Head = "tempo 60\nmeter 4\npart harp harp\n";

    /// <summary>
    /// A length carries over to what follows, from rests too: in the second case the chord takes 2
    /// beats, the rest 1, and d4 starts at 3 with the 1 of the rest. A held note grows instead of
    /// sounding anew, so e4 gets 1 + 2 = 3.
    /// </summary>
    [Theory]
    [InlineData("harp c4:1.5 e4 g#4:1", "60@0+1.5 64@1.5+1.5 68@3+1")]
    [InlineData("harp c4+bb3:2 -:1 d4", "60@0+2 58@0+2 62@3+1")]
    [InlineData("harp c4:3 e4:1 | _:2 f4", "60@0+3 64@3+3 65@6+2")]
    [InlineData("harp c4:2 d4 | %", "60@0+2 62@2+2 60@4+2 62@6+2")]
    [InlineData("harp c4:4\nharp d4:4 // the second line goes on", "60@0+4 62@4+4")]
    [InlineData("section a\nharp c4:4\nsection b\nharp d4:4\nplay b a b", "62@0+4 60@4+4 62@8+4")]
    [InlineData("part harp harp pedal on\nharp c4:1 e4 g4:2", "60@0+4 64@1+3 67@2+2")]
    public void Notes_sound_when_and_as_long_as_they_are_written(string lines, string expected)
    {
        Score score = ScoreReader.Read(Head + lines);
        Assert.Equal(expected, string.Join(' ', score.Parts[0].Notes.Select(note =>
            FormattableString.Invariant($"{note.Pitch}@{note.Start}+{note.Length}"))));
    }

    /// <summary>
    /// Four beats at 120 a minute take 4 × 60 / 120 = 2 seconds.
    /// </summary>
    [Fact]
    public void Tempo_turns_beats_into_seconds() =>
        Assert.Equal(2, ScoreReader.Read("tempo 120\npart a harp\na c4:4").Length);

    [Theory]
    [InlineData("harp c4:3", "line 4: bar 1 of the section has 3 beats, not 4")]
    [InlineData("harp c4:4 | c4:4 d4", "line 4: bar 2 of the section has 8 beats, not 4")]
    [InlineData("harp h4:4", "line 4: \"h4\" is no note")]
    [InlineData("harp c4:x", "line 4: \"c4:x\" has no length that can be read")]
    [InlineData("harp c4:0", "line 4: \"c4:0\" has no length that can be read")]
    [InlineData("harp _:4", "line 4: \"_\" has no note before it to hold")]
    [InlineData("harp %", "line 4: \"%\" has no whole bar before it to repeat")]
    [InlineData("drum c4:4", "line 4: there is no part \"drum\"")]
    [InlineData("part drum drum louder 3", "line 4: \"louder\" is nothing that a part has")]
    [InlineData("part reed kazoo", "line 4: there is no instrument \"kazoo\"")]
    [InlineData("tempo", "line 4: something is missing after \"tempo\"")]
    [InlineData("tempo 0", "line 4: tempo must be above 0")]
    [InlineData("harp c4:4\nplay b", "line 5: there is no section \"b\"")]
    [InlineData("part drum drum\nharp c4:4 | %\ndrum c4:4", "line 6: in section \"\" the part \"drum\" has 1 bars, not 2")]
    [InlineData("", "line 4: there is nothing to play")]
    public void A_mistake_is_told_with_its_line(string lines, string expected) =>
        Assert.Equal(expected, Assert.Throws<ScoreException>(() => ScoreReader.Read(Head + lines)).Message);
}
