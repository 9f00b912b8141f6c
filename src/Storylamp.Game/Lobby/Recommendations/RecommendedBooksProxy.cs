namespace Storylamp.Game.Lobby;

[Inactive]
public sealed class RecommendedBooksProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "RecommendedBooksProxy";

    public bool IsRecommendedBook(string fullBookId) => false;
}
