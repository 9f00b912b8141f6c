namespace Storylamp.Ink.Running;

/// <summary>A stack of calls put aside, to go on with later.</summary>
/// <param name="Top">The innermost call. Its frames are shared, since more than one strand may go on from them.</param>
/// <param name="Position">The address to go on at.</param>
/// <param name="Previous">The address that was played last.</param>
/// <param name="Below">The strand that goes on when this one is done.</param>
internal sealed record Strand(Frame Top, int Position, int Previous, Strand? Below);
