namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSaleConfigVO
{
    public float durationHours;
    public int minDiamondsSpentForActivation;
    public float minValueOfPaidPack;
    public float maxValueOfPaidPack;
    public float diamondValue;
    public float keyValue;
    public float choiceTicketValue;
    public float outfitTicketValue;
    public float haircutTicketValue;
    public List<NeverendingSalePackVO> firstPacksPreset = [];
    public List<NeverendingSaleBlockGenerationParametersVO> blockGenerationParameters = [];

    /// <summary>Whether there is always something to show and to give.</summary>
    public bool IsPossible() => firstPacksPreset.Count >= NeverendingSaleProxy.VisiblePacks
        && firstPacksPreset.All(pack => pack.IsPossible())
        && blockGenerationParameters.Count > 0
        && blockGenerationParameters.All(block => block is { freePacksAmount: >= 2 and <= 100, minDiamonds: > 0 });
}
