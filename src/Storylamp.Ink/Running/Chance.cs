namespace Storylamp.Ink.Running;

/// <summary>The chances of a story. The same seed always gives the same ones.</summary>
internal static class Chance
{
    private const int Modulus = int.MaxValue;
    private const long Multiplier = 48271;

    /// <summary>The next number of the story.</summary>
    public static int Next(ref Flow flow) => flow.LastRandom = Step(Start((long)flow.Seed + flow.LastRandom));

    /// <summary>The item that a shuffle shows next; within one round none comes twice.</summary>
    /// <param name="path">The place of the shuffle in the story.</param>
    /// <param name="shown">How many items it has shown before.</param>
    public static int Shuffle(int seed, string path, int shown, int count)
    {
        var (round, place) = Math.DivRem(shown, count);
        var state = Start((long)path.Sum(letter => letter) + round + seed);
        var left = Enumerable.Range(0, count).ToList();
        while (true)
        {
            state = Step(state);
            var picked = state % left.Count;
            if (place-- == 0)
                return left[picked];
            left.RemoveAt(picked);
        }
    }

    private static int Start(long seed)
    {
        seed %= Modulus;
        return (int)(seed > 0 ? seed : seed + Modulus - 1);
    }

    private static int Step(int state) => (int)(state * Multiplier % Modulus);
}
