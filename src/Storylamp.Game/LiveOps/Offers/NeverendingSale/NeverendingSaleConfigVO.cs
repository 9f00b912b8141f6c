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
}
