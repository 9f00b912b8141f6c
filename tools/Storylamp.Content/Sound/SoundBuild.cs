namespace Storylamp.Content.Sound;

/// <summary>
/// Turns scores into sound files: <c>SoundBuild.RenderScore(text, open)</c> gives the bytes of an Ogg Vorbis file
/// (<see cref="Ending"/>). The same score always gives the same bytes. Several may be rendered at once.
/// </summary>
public static class SoundBuild
{
    public const string Ending = ".ogg";

    /// <param name="open">Gives the recordings, by file name, that a call's score may play; they lie beside the score.</param>
    /// <exception cref="ScoreException">The score cannot be read.</exception>
    public static byte[] RenderScore(string scoreText, Func<string, byte[]>? open = null)
    {
        Score score = ScoreReader.Read(scoreText);
        return OggWriter.Encode(new Performance(score, open).Play(), score.Loop);
    }
}
