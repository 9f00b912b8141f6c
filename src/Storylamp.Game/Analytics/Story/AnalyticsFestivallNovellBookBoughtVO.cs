namespace Storylamp.Game.Analytics;

public sealed class AnalyticsFestivallNovellBookBoughtVO
{
    public string bookId = "";

    /// <summary>The book cost less than usual.</summary>
    public bool specialPrice;
}
