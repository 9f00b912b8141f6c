namespace Storylamp.Game.Story;

public interface ICmdParser
{
    /// <summary>The command that the line stands for; null when it is not one of this parser's.</summary>
    ICmdData? TryParse(string line, IReadOnlyList<string> tags);
}
