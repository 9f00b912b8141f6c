namespace Storylamp.Game.Analytics;

/// <summary>Which book a new player lands in.</summary>
public sealed class FirstBookConfigVO
{
    public FirstBookConfigEntry[] config = [];
    public string? defaultBook;
}
