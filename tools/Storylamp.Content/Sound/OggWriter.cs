/*
 * Encodes a finished sound as an Ogg Vorbis file in memory. Samples go into the encoder in chunks;
 * after each chunk Drain moves the finished packets into the stream, and Write moves the finished
 * pages into the file. The end of the stream has to be announced before the last Drain, and the
 * last Write flushes the page that is not yet full.
 */
using OggVorbisEncoder;

namespace Storylamp.Content.Sound;

internal static class OggWriter
{
    private const float Quality = 0.4f;
    private const int Chunk = 1024;

    /// <summary>The encoder drops so many samples at the start.</summary>
    private const int LeadIn = 1024;

    public static byte[] Encode(Stereo sound, bool loop)
    {
        VorbisInfo info = VorbisInfo.InitVariableBitRate(2, Stereo.Rate, Quality);
        // A fixed serial number keeps the bytes the same from run to run.
        var stream = new OggStream(1);
        var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        // Vorbis wants the audio to begin on a fresh page, so the headers are flushed out first.
        Write(stream, file, flush: true);

        float[][] samples = [.. sound.Channels.Select(channel => WithLeadIn(channel, loop))];
        ProcessingState state = ProcessingState.Create(info);
        for (int at = 0; at < samples[0].Length; at += Chunk)
        {
            state.WriteData(samples, Math.Min(Chunk, samples[0].Length - at), at);
            Drain(state, stream, file);
        }
        state.WriteEndOfStream();
        Drain(state, stream, file);
        Write(stream, file, flush: true);
        return file.ToArray();
    }

    /// <summary>
    /// A loop is led in by its own last 1024 samples, so that the encoder comes to its beginning as
    /// if from its end; it must be at least that long.
    /// </summary>
    private static float[] WithLeadIn(float[] channel, bool loop) =>
        loop ? [.. channel.AsSpan(channel.Length - LeadIn), .. channel] : [.. new float[LeadIn], .. channel];

    private static void Drain(ProcessingState state, OggStream stream, MemoryStream file)
    {
        while (!stream.Finished && state.PacketOut(out OggPacket packet))
        {
            stream.PacketIn(packet);
            Write(stream, file, flush: false);
        }
    }

    private static void Write(OggStream stream, MemoryStream file, bool flush)
    {
        while (stream.PageOut(out OggPage page, flush))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
