namespace Storylamp.Game.Story;

/// <summary>A name that the player typed. It stands in the lines of the story, so it must not read as one of its commands.</summary>
internal static class EnteredName
{
    private const string Markup = "<>[]";

    private static readonly string[] Keywords = ["CMD", "PanToBG", "OpenFaceCloset", "PlayMusic"];

    /// <summary>The name as the story can take it; empty when nothing is left of it.</summary>
    public static string Clean(string typed)
    {
        var name = string.Concat(typed.Where(letter => !char.IsControl(letter) && !Markup.Contains(letter))).Trim();
        return Keywords.Any(name.Contains) ? "" : name;
    }
}
