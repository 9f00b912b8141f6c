/*
 * Keeps the chapter's haircuts in the list handed to the constructor and looks them up by id,
 * whatever the case; the fallback for an unknown id is whatever SetDefaultHaircut stored last, so
 * that call has to come before a lookup may rely on it.
 */
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

public sealed class LoadedPlayerHaircutsProxy : Proxy
{
    public const string Name = "LoadedPlayerHaircutsProxy";

    private PlayerHaircutAsset? _defaultHaircut;

    public LoadedPlayerHaircutsProxy(IReadOnlyList<PlayerHaircutAsset> haircuts, IFacade facade)
        : base(Name, facade)
    {
        data = haircuts;
    }

    public IReadOnlyList<PlayerHaircutAsset> GetAllHaircuts() => (IReadOnlyList<PlayerHaircutAsset>)data!;

    /// <summary>The haircut with the id, else the default one; null only when the book has no default.</summary>
    public PlayerHaircutAsset? GetHaircut(string haircutId)
    {
        // The list is searched in order, so the first of several matching ids wins.
        if (GetAllHaircuts().FirstOrDefault(haircut => haircut.id.IsId(haircutId)) is { } found)
            return found;
        Ovrix.LogError($"Haircut with id of {haircutId} not found");
        return _defaultHaircut;
    }

    public void SetDefaultHaircut(PlayerHaircutAsset? haircut) => _defaultHaircut = haircut;
}
