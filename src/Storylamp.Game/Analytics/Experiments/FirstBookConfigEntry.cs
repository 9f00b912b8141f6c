namespace Storylamp.Game.Analytics;

public sealed class FirstBookConfigEntry
{
    public string[] languages = [];
    public string bookId = "";
    public bool isInTest;
}
