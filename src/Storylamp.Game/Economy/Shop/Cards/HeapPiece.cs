namespace Storylamp.Game.Economy;

/// <summary>One diamond or key of a heap: its middle, its size, and its angle in degrees.</summary>
public readonly record struct HeapPiece(double X, double Y, double Size, double Angle);
