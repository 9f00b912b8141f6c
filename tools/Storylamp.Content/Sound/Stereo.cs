namespace Storylamp.Content.Sound;

/// <summary>A stretch of sound in two channels.</summary>
internal sealed class Stereo(int length)
{
    public const int Rate = 48000;

    public float[] Left { get; } = new float[length];

    public float[] Right { get; } = new float[length];

    public int Length => Left.Length;

    public float[][] Channels => [Left, Right];

    public static Stereo Seconds(double seconds) => new((int)(seconds * Rate));

    /// <summary>Adds another sound from a place on; in a loop, what goes past the end comes in at the beginning.</summary>
    public void Add(Stereo other, int start, double left, double right, bool loop)
    {
        for (int done = 0, at = start % Length; done < other.Length; at = 0)
        {
            int count = Math.Min(other.Length - done, Length - at);
            Add(other.Left.AsSpan(done, count), Left.AsSpan(at), (float)left);
            Add(other.Right.AsSpan(done, count), Right.AsSpan(at), (float)right);
            done = loop ? done + count : other.Length;
        }
    }

    public void Scale(double gain)
    {
        foreach (float[] channel in Channels)
            for (int i = 0; i < channel.Length; i++)
                channel[i] = (float)(channel[i] * gain);
    }

    private static void Add(ReadOnlySpan<float> from, Span<float> to, float gain)
    {
        for (int i = 0; i < from.Length; i++) to[i] += from[i] * gain;
    }
}
