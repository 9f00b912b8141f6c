namespace Storylamp.Game.LiveOps.Events;

public sealed class SoftStartProxyVO
{
    [SaveStateProperty]
    public bool softStartCompleted;

    [SaveStateProperty]
    public int softStartVersion;

    [SaveStateProperty]
    public int softStartStepId;

    [SaveStateProperty]
    public string? softStartSelectedBook;

    [SaveStateProperty]
    public SoftStartGenre softStartSelectedGenre = SoftStartGenre.Other;

    [SaveStateProperty]
    public string? softStartOutfitShirt;

    [SaveStateProperty]
    public string? softStartOutfitPants;
}
