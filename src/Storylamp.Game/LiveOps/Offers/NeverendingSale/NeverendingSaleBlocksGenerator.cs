using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Makes the blocks of packs that keep the sale going: one that is paid, and then several for nothing.</summary>
public sealed class NeverendingSaleBlocksGenerator(Random random)
{
    private const int MaxItemsGenerationSteps = 1000;
    private const int MaxRestarts = 20;
    private const int ItemsRedistributionSteps = 10;
    private const int MaxRedistributionDraws = 100;
    private const int MaxItemTypesPerPack = 3;

    /// <summary>Always comes to an end: where the values allow no block, it makes a simple one.</summary>
    public List<NeverendingSalePackVO> GenerateBlock(
        NeverendingSaleBlockGenerationParametersVO parameters, NeverendingSaleConfigVO config)
    {
        var contents = FindContents(parameters, config);
        var free = Distribute(contents.Free, parameters.freePacksAmount - 1).ConvertAll(pack => pack.ToPack());
        free.Insert(random.Next(2), new NeverendingSalePackVO { diamonds = contents.Diamonds });
        return [contents.Paid.ToPack(parameters.paidPackSku), .. free];
    }

    private BlockContents FindContents(NeverendingSaleBlockGenerationParametersVO parameters, NeverendingSaleConfigVO config)
    {
        var price = StoreProducts.PriceOf(parameters.paidPackSku ?? "") ?? 0;
        for (var i = 0; i < MaxRestarts; i++)
        {
            var contents = new BlockContents(random, config, parameters, price);
            if (contents.Search(MaxItemsGenerationSteps))
                return contents;
            Ovrix.LogWarning($"Failed to generate a block in {MaxItemsGenerationSteps} steps. Restarting generation process.");
        }
        var simplest = new BlockContents(random, config, parameters, price);
        simplest.TakeSimplest();
        return simplest;
    }

    /// <summary>Shares the items out among the packs, so that each has something and a few have several kinds.</summary>
    private List<PackContents> Distribute(PackContents items, int count)
    {
        var packs = Enumerable.Range(0, count).Select(_ => new PackContents()).ToList();
        for (var kind = 0; kind < PackContents.Kinds; kind++)
            packs[kind % count][kind] = items[kind];
        foreach (var empty in packs.Where(pack => pack.Total == 0).ToList())
            DrawDonor(packs)!.GiveOneTo(empty, random);
        var steps = 0;
        for (var draw = 0; draw < MaxRedistributionDraws && steps < ItemsRedistributionSteps && DrawDonor(packs) is { } donor; draw++)
        {
            var receiver = packs[random.Next(count)];
            if (receiver.KindsHeld < MaxItemTypesPerPack && receiver == donor)
                continue;
            steps++;
            if (receiver.KindsHeld < MaxItemTypesPerPack)
                donor.GiveOneTo(receiver, random);
        }
        return packs;
    }

    /// <summary>One of the packs that have something to spare.</summary>
    private PackContents? DrawDonor(List<PackContents> packs)
    {
        var donors = packs.FindAll(pack => pack.Total > 1);
        return donors.Count == 0 ? null : donors[random.Next(donors.Count)];
    }
}
