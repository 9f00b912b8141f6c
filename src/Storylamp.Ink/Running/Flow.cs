namespace Storylamp.Ink.Running;

/// <summary>Where the story stands: everything small that a step changes, so that a copy can bring it back.</summary>
internal struct Flow
{
    public const int Nowhere = -1;

    public Frame Top;
    /// <summary>The address of the next step, or <see cref="Nowhere"/>.</summary>
    public int Position;
    /// <summary>The address of the last step.</summary>
    public int Previous;
    /// <summary>Whether content is calculated with, not printed.</summary>
    public bool Calculates;
    /// <summary>What goes on when the running thread is done.</summary>
    public Strand? Waiting;

    /// <summary>The number of choices taken.</summary>
    public int Turn;
    public int Seed;
    public int LastRandom;
}
