/*
 * Makes echo from a dry sound with a network of delay lines. Apply feeds the sound through one
 * Reverb sample by sample; Next smears each side in three diffusers, reads the oldest sample of
 * all eight lines, darkens and weakens it, mixes the echoes and writes them back with the new
 * input. All state lives in the instance, so each sound needs a new one, and samples must come in
 * order.
 */
namespace Storylamp.Content.Sound;

/// <summary>A small, warm room: eight echoes that feed one another and lose their brightness as they go.</summary>
internal sealed class Reverb
{
    private const double Seconds = 2.3;
    private const int WarmUp = 5 * Stereo.Rate;
    private const double Dullness = 0.42;

    /// <summary>
    /// In samples, about 30 to 77 ms; no two share a factor, so their echoes rarely fall together.
    /// </summary>
    private static readonly int[] Lengths = [1447, 1699, 1973, 2251, 2591, 2939, 3323, 3719];

    private readonly Diffuser[] _leftIn = [new(211), new(557), new(811)];
    private readonly Diffuser[] _rightIn = [new(241), new(523), new(859)];
    private readonly float[][] _lines = [.. Lengths.Select(length => new float[length])];
    /// <summary>
    /// What a line keeps in one round, so that the echo falls by 60 dB in 2.3 seconds whatever the
    /// line's length: 1447 samples keep about 0.913.
    /// </summary>
    private readonly double[] _keep = [.. Lengths.Select(length => Math.Pow(0.001, length / (Seconds * Stereo.Rate)))];
    private readonly double[] _dull = new double[Lengths.Length];
    private readonly int[] _at = new int[Lengths.Length];

    /// <summary>Turns a dry sound into its echo alone.</summary>
    /// <param name="loop">The sound goes round: the room still rings with its end when it begins.</param>
    public static void Apply(Stereo sound, bool loop)
    {
        var room = new Reverb();
        var (left, right) = (sound.Left.ToArray(), sound.Right.ToArray());
        // In a loop the room first hears up to the last 5 seconds, at negative i, and nothing is
        // written until i is 0.
        for (int i = loop ? -Math.Min(WarmUp, sound.Length) : 0; i < sound.Length; i++)
        {
            int from = i < 0 ? i + sound.Length : i;
            var (wetLeft, wetRight) = room.Next(left[from], right[from]);
            if (i >= 0) (sound.Left[i], sound.Right[i]) = ((float)wetLeft, (float)wetRight);
        }
    }

    private (double Left, double Right) Next(double left, double right)
    {
        foreach (Diffuser diffuser in _leftIn) left = diffuser.Next(left);
        foreach (Diffuser diffuser in _rightIn) right = diffuser.Next(right);
        Span<double> echoes = stackalloc double[Lengths.Length];
        double sum = 0, wetLeft = 0, wetRight = 0;
        for (int i = 0; i < echoes.Length; i++)
        {
            // A low pass: the value goes 58% of the way to the new sample, so high tones fade
            // sooner with each round.
            _dull[i] += (1 - Dullness) * (_lines[i][_at[i]] - _dull[i]);
            echoes[i] = _dull[i] * _keep[i];
            sum += echoes[i];
            // Even lines go left and odd ones right, with signs changing by pairs, so that the two
            // sides differ.
            double sign = (i & 2) == 0 ? 1 : -1;
            if (i % 2 == 0) wetLeft += sign * echoes[i];
            else wetRight += sign * echoes[i];
        }
        // Taking a quarter of the sum from each echo spreads sound over all lines without changing
        // its energy: a lone 1 becomes 0.75 and seven times -0.25, whose squares add up to 1.
        double shared = sum * 2 / echoes.Length;
        for (int i = 0; i < echoes.Length; i++)
        {
            _lines[i][_at[i]] = (float)(echoes[i] - shared + (i % 2 == 0 ? left : right));
            _at[i] = (_at[i] + 1) % _lines[i].Length;
        }
        return (wetLeft * 0.5, wetRight * 0.5);
    }

    /// <summary>Smears a knock into a cluster, so that no single echo stands out.</summary>
    private sealed class Diffuser(int length)
    {
        private const double Gain = 0.6;
        private readonly double[] _line = new double[length];
        private int _at;

        public double Next(double input)
        {
            // An all-pass: it spreads a sound in time but leaves each frequency as loud as before.
            // A knock of 1 comes out as -0.6, then 0.64, then 0.384, one line length apart.
            double old = _line[_at], kept = input + (Gain * old);
            _line[_at] = kept;
            _at = (_at + 1) % _line.Length;
            return old - (Gain * kept);
        }
    }
}
