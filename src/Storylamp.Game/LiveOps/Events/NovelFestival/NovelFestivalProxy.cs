namespace Storylamp.Game.LiveOps.Events;

[Inactive]
public sealed class NovelFestivalProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "NovelFestivalProxy";

    public void RefreshFestivalState()
    {
    }

    public bool IsFestivalDiscountBoughtForBook(string fullBookId) => false;
}
