namespace Storylamp.Content.Sound;

/// <summary>How loud a sound is to the ear, measured as broadcasters do (ITU-R BS.1770, in LUFS).</summary>
internal static class Loudness
{
    private const int Step = Stereo.Rate / 10;

    private static readonly Filter Head = new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
    private static readonly Filter Ear = new(1, -2, 1, -1.99004745483398, 0.99007225036621);

    /// <summary>Turns a sound up or down until it is so loud; silence stays silence.</summary>
    public static void Set(Stereo sound, double loudness)
    {
        double now = Of(sound);
        if (double.IsFinite(now)) sound.Scale(Math.Pow(10, (loudness - now) / 20));
    }

    /// <summary>Silence is minus infinity; a sound shorter than the 0.4 seconds of a block is measured as one.</summary>
    public static double Of(Stereo sound)
    {
        double[] steps = new double[Math.Max(4, (sound.Length + Step - 1) / Step)];
        foreach (float[] channel in sound.Channels)
        {
            Filter.Run head = new(Head), ear = new(Ear);
            for (int step = 0, i = 0; i < channel.Length; step++)
            {
                double sum = 0;
                for (int end = Math.Min(i + Step, channel.Length); i < end; i++)
                {
                    double heard = ear.Next(head.Next(channel[i]));
                    sum += heard * heard;
                }
                steps[step] += sum / Step;
            }
        }
        double[] blocks = [.. Enumerable.Range(0, steps.Length - 3).Select(i => steps.AsSpan(i, 4).ToArray().Average())];
        double[] audible = [.. blocks.Where(power => Decibels(power) > -70)];
        if (audible.Length == 0) return double.NegativeInfinity;
        double gate = Decibels(audible.Average()) - 10;
        return Decibels(audible.Where(power => Decibels(power) > gate).Average());
    }

    private static double Decibels(double power) => -0.691 + (10 * Math.Log10(power));
}
