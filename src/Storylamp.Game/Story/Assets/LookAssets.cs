namespace Storylamp.Game.Story;

/// <summary>Looks are found by their ids, whatever the case.</summary>
internal static class LookAssets
{
    public static bool IsId(this string id, string other) => string.Equals(id, other, StringComparison.InvariantCultureIgnoreCase);
}
