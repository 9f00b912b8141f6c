namespace Storylamp.Game.LiveOps.Offers;

/// <summary>How many keys, choice, outfit and hairstyle tickets a pack under construction holds, in this order.</summary>
internal sealed class PackContents
{
    public const int Kinds = 4;

    private readonly int[] _amounts = new int[Kinds];

    public int Total => _amounts.Sum();

    public int KindsHeld => _amounts.Count(amount => amount > 0);

    public int this[int kind] { get => _amounts[kind]; set => _amounts[kind] = value; }

    public float ValueIn(NeverendingSaleConfigVO config) => config.keyValue * _amounts[0] + config.choiceTicketValue * _amounts[1]
        + config.outfitTicketValue * _amounts[2] + config.haircutTicketValue * _amounts[3];

    /// <summary>Moves one item of a kind that is drawn among those held here.</summary>
    public void GiveOneTo(PackContents receiver, Random random)
    {
        var kind = Enumerable.Range(0, Kinds).Where(kind => _amounts[kind] > 0).ElementAt(random.Next(KindsHeld));
        _amounts[kind]--;
        receiver[kind]++;
    }

    public NeverendingSalePackVO ToPack(string? sku = null) => new()
    {
        sku = sku, keys = _amounts[0], choiceTickets = _amounts[1], outfitTickets = _amounts[2], haircutTickets = _amounts[3],
    };
}
