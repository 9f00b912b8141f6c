using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The heroine's faces in this chapter; there is at least one.</summary>
public sealed class LoadedPlayerPhenotypesProxy : Proxy
{
    public const string Name = "LoadedPlayerPhenotypesProxy";

    public LoadedPlayerPhenotypesProxy(IReadOnlyList<FullPlayerAsset> phenotypes, IFacade facade)
        : base(Name, facade)
    {
        data = phenotypes;
    }

    public IReadOnlyList<FullPlayerAsset> phenotypes => (IReadOnlyList<FullPlayerAsset>)data!;

    /// <summary>The face with the id; the first one for a heroine who has not chosen hers yet.</summary>
    public FullPlayerAsset GetPhenotype(string id)
    {
        if (phenotypes.FirstOrDefault(phenotype => phenotype.id.IsId(id)) is { } found)
            return found;
        if (id.Length > 0)
            Ovrix.LogError($"Phenotype with id of {id} not found");
        return phenotypes[0];
    }
}
