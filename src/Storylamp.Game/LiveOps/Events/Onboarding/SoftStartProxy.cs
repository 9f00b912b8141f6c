namespace Storylamp.Game.LiveOps.Events;

/// <summary>The new player's first questions.</summary>
[Inactive]
public sealed class SoftStartProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "SoftStartProxy";

    public static string GetGenreKey(SoftStartGenre genre) => "#lobby_category_" + genre.ToString().ToLowerInvariant();

    public bool IsAvailable() => false;

    public bool IsCompleted() => false;

    public SoftStartGenre GetSelectedGenre() => SoftStartGenre.Other;

    public void SetSelectedGenre(SoftStartGenre genre)
    {
    }
}
