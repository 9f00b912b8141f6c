/*
 * Keeps the chosen genre and the completed flag in a save file that is loaded, or reset, on
 * construction.
 */
namespace Storylamp.Game.LiveOps.Events;

/// <summary>The new player's first questions.</summary>
[Inactive]
public sealed class SoftStartProxy : StorageFileProxy<SoftStartProxyVO>
{
    public const string Name = "SoftStartProxy";

    public SoftStartProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("sstrt");

    /// <summary>
    /// Builds the key from the enum member's name: one called Drama would give
    /// "#lobby_category_drama". Renaming a member therefore changes its text key.
    /// </summary>
    public static string GetGenreKey(SoftStartGenre genre) => "#lobby_category_" + genre.ToString().ToLowerInvariant();

    public bool IsAvailable() => false;

    public bool IsCompleted() => proxyData.softStartCompleted;

    public SoftStartGenre GetSelectedGenre() => proxyData.softStartSelectedGenre;

    /// <summary>
    /// Written to the file at once.
    /// </summary>
    public void SetSelectedGenre(SoftStartGenre genre)
    {
        proxyData.softStartSelectedGenre = genre;
        Save();
    }

    protected override SoftStartProxyVO GetDefault() => new();
}
