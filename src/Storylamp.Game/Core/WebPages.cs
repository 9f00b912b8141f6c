namespace Storylamp.Game.Core;

/// <summary>
/// Opens pages in the player's browser: https ones, and those of the game's own server. Anything else could be a program
/// or a file.
/// </summary>
public sealed class WebPages
{
    /// <summary>Hands a page to the system; the window sets this.</summary>
    public Action<Uri>? Opener { get; set; }

    /// <summary>The address of the game's own server, whose pages may be opened though they are not https.</summary>
    public Uri? OwnServer { get; set; }

    /// <summary>Opens one of the game's own pages: such as "terms" or "privacy".</summary>
    public void OpenOwn(string name) => Open($"{OwnServer}pages/{name}.html");

    /// <summary>False when the address is none that may be opened.</summary>
    public bool Open(string? address)
    {
        if (Find(address) is not { } page)
            return false;
        Opener?.Invoke(page);
        return true;
    }

    public bool CanOpen(string? address) => Find(address) != null;

    private Uri? Find(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && MayOpen(page))
            return page;
        Ovrix.LogWarning($"The page '{address}' is not opened");
        return null;
    }

    private bool MayOpen(Uri page) => page.Scheme == Uri.UriSchemeHttps
        || (page.Scheme == Uri.UriSchemeHttp && page.Authority == OwnServer?.Authority);
}
