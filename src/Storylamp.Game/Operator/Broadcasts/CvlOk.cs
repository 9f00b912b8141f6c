namespace Storylamp.Game.Operator;

/// <summary>The server did as it was asked, and has nothing to add.</summary>
public sealed class CvlOk;
