namespace Storylamp.Content.Sound;

/// <summary>A filter of second order.</summary>
internal readonly record struct Filter(double B0, double B1, double B2, double A1, double A2)
{
    /// <summary>Far below hearing; numbers smaller yet would slow the machine down.</summary>
    private const double Nothing = 1e-30;

    public static Filter LowPass(double frequency) => Pass(frequency, low: true);

    public static Filter HighPass(double frequency) => Pass(frequency, low: false);

    /// <param name="loop">The samples go round: the filter starts as if it had just heard their end.</param>
    public void Apply(float[] samples, bool loop)
    {
        var run = new Run(this);
        if (loop)
            foreach (float sample in samples.AsSpan(Math.Max(0, samples.Length - Stereo.Rate))) run.Next(sample);
        foreach (ref float sample in samples.AsSpan()) sample = (float)run.Next(sample);
    }

    private static Filter Pass(double frequency, bool low)
    {
        double turn = Math.Tau * frequency / Stereo.Rate, cos = Math.Cos(turn), alpha = Math.Sin(turn) / Math.Sqrt(2), a0 = 1 + alpha;
        double edge = (low ? 1 - cos : 1 + cos) / 2 / a0;
        return new Filter(edge, (low ? 2 : -2) * edge, edge, -2 * cos / a0, (1 - alpha) / a0);
    }

    /// <summary>The filter on its way through a sound.</summary>
    public struct Run(Filter filter)
    {
        private double _z1;
        private double _z2;

        public double Next(double input)
        {
            double output = (filter.B0 * input) + _z1;
            _z1 = (filter.B1 * input) - (filter.A1 * output) + _z2;
            _z2 = (filter.B2 * input) - (filter.A2 * output);
            if (Math.Abs(_z1) < Nothing) _z1 = _z2 = 0;
            return output;
        }
    }
}
