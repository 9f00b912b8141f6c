/*
 * Holds what SoftStartProxy saves of the first evening.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class SoftStartProxyVO
{
    [SaveStateProperty]
    public bool softStartCompleted;

    [SaveStateProperty]
    public int softStartVersion;

    /// <summary>
    /// Index into softStartSteps; completing the last step leaves it equal to the length and sets
    /// softStartCompleted.
    /// </summary>
    [SaveStateProperty]
    public int softStartStepId;

    /// <summary>The last step that the player has seen in the lobby.</summary>
    [SaveStateProperty]
    public int softStartSeenStepId;

    [SaveStateProperty]
    public string? softStartSelectedBook;

    /// <summary>
    /// Other means that no genre is chosen, since zero is already a genre.
    /// </summary>
    [SaveStateProperty]
    public SoftStartGenre softStartSelectedGenre = SoftStartGenre.Other;

    [SaveStateProperty]
    public string? softStartOutfitShirt;

    [SaveStateProperty]
    public string? softStartOutfitPants;
}
