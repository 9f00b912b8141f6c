namespace Storylamp.Content.Sources;

/// <summary>Somebody on a cover.</summary>
public sealed class CoverPerson
{
    /// <summary>A character's id, or the id of one of the heroine's faces.</summary>
    public string id = "";

    public string expression = "neutral";

    /// <summary>What the heroine wears.</summary>
    public string outfit = "";
    public string haircut = "";

    /// <summary>The middle of the head, from 0 at the left edge to 1 at the right one.</summary>
    public float x = 0.5f;

    /// <summary>The top of the head, from 0 at the upper edge to 1 at the lower one.</summary>
    public float y = 0.2f;

    /// <summary>How large the person is; 1 is a figure as wide as five sixths of the cover.</summary>
    public float size = 1;

    public bool isMirrored;
}
