namespace Storylamp.Content.Sound;

/// <summary>A piece as written, ready to be played.</summary>
/// <param name="Loop">It is heard over and over, so its end rings on into its beginning.</param>
/// <param name="Loudness">Of the whole, in LUFS.</param>
/// <param name="Length">In seconds, without the ringing on of the last notes.</param>
internal sealed record Score(bool Loop, double Loudness, double Length, IReadOnlyList<Part> Parts);
