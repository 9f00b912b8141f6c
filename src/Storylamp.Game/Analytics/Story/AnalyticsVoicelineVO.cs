namespace Storylamp.Game.Analytics;

/// <summary>A call that was paid for or heard.</summary>
public sealed class AnalyticsVoicelineVO
{
    public string eventName = "";
    public string bookname = "";
    public int chapterNumber;
    public int price;
    public string id = "";
}
