/*
 * Maps outdated look ids to current ones, for a single id or in place for a whole list.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>Follows looks whose ids were changed.</summary>
internal static class IdReplacement
{
    /// <summary>The id that holds now.</summary>
    public static string Renew(this IEnumerable<ReplaceIdMapping> replacements, string id)
    {
        // The loop goes on after a match, so replacements chain in list order: with a to b, then b
        // to c, "a" ends as "c"; in the reverse order it ends as "b".
        foreach (var replacement in replacements)
        {
            // Only the mapping's values are lowered, so an id with capitals matches nothing and
            // comes back unchanged.
            if (id == replacement.oldValue.ToLowerInvariant())
                id = replacement.newValue.ToLowerInvariant();
        }
        return id;
    }

    public static void Renew(this IEnumerable<ReplaceIdMapping> replacements, List<string> ids)
    {
        for (var i = 0; i < ids.Count; i++)
            ids[i] = replacements.Renew(ids[i]);
    }
}
