/*
 * Finishes a mix in steps whose order counts: the gain comes first, because the knee is an
 * absolute level that has to meet the peaks at their final volume, and trimming comes last and
 * spares loops, whose length must stay as it is.
 */
namespace Storylamp.Content.Sound;

internal static class Mastering
{
    private const double Knee = 0.55;
    private const double Ceiling = 0.82;
    private const float Inaudible = 0.0004f;

    /// <summary>Brings a mix to its loudness, rounds off the highest peaks, and ends where nothing more is heard.</summary>
    public static Stereo Finish(Stereo mix, double loudness, bool loop)
    {
        Loudness.Set(mix, loudness);
        // Above 0.55 the excess is bent by tanh into the 0.27 left below 0.82, without a corner at
        // the knee: a peak of 1 becomes about 0.80.
        foreach (float[] channel in mix.Channels)
            for (int i = 0; i < channel.Length; i++)
                if (Math.Abs(channel[i]) is > (float)Knee and var over)
                    channel[i] = (float)Math.CopySign(Knee + ((Ceiling - Knee) * Math.Tanh((over - Knee) / (Ceiling - Knee))), channel[i]);
        return loop ? mix : Trim(mix);
    }

    private static Stereo Trim(Stereo mix)
    {
        int end = mix.Length;
        while (end > 1 && Math.Abs(mix.Left[end - 1]) < Inaudible && Math.Abs(mix.Right[end - 1]) < Inaudible) end--;
        var trimmed = new Stereo(end);
        // The last 20 ms, or the whole sound if it is shorter, fade out so that the cut makes no
        // click.
        int fade = Math.Min(end, Stereo.Rate / 50);
        for (int i = 0; i < end; i++)
        {
            float gain = Math.Min(1, (end - i) / (float)fade);
            trimmed.Left[i] = mix.Left[i] * gain;
            trimmed.Right[i] = mix.Right[i] * gain;
        }
        return trimmed;
    }
}
