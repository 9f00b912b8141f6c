using NVorbis;

namespace Storylamp.Content.Sound;

internal static class OggReader
{
    /// <summary>The sound as it was recorded, at its own rate; one channel alone stands on both sides.</summary>
    public static (Stereo Sound, int Rate) Read(Stream ogg)
    {
        using var reader = new VorbisReader(ogg, closeOnDispose: false);
        var all = new float[reader.TotalSamples * reader.Channels];
        int done = 0;
        while (reader.ReadSamples(all, done, Math.Min(all.Length - done, 4096 * reader.Channels)) is > 0 and var got) done += got;
        var sound = new Stereo((int)reader.TotalSamples);
        for (int i = 0; i < sound.Length; i++)
            (sound.Left[i], sound.Right[i]) = (all[i * reader.Channels], all[((i + 1) * reader.Channels) - 1]);
        return (sound, reader.SampleRate);
    }
}
