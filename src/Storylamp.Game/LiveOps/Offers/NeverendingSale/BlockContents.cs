namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Searches for what a block of packs may hold: its whole value lies a little above the price of the paid pack, which holds
/// its due share of it. Each step changes one item in the direction in which something is wrong.
/// </summary>
internal sealed class BlockContents(
    Random random, NeverendingSaleConfigVO config, NeverendingSaleBlockGenerationParametersVO parameters, float price)
{
    /// <summary>The diamonds come in steps of so many.</summary>
    private const int DiamondStep = 5;

    private const int MaxItemTypesPerPack = 3;

    public int Diamonds { get; private set; } = parameters.minDiamonds;

    /// <summary>What the free packs hold besides the diamonds.</summary>
    public PackContents Free { get; } = new();

    public PackContents Paid { get; } = new();

    /// <summary>Takes at most so many steps, and tells whether the contents are right then.</summary>
    public bool Search(int steps)
    {
        for (var step = 0; step < steps; step++)
        {
            // Each free pack gets something. One of them holds the diamonds.
            if (Free.Total < parameters.freePacksAmount - 1)
                Free[random.Next(PackContents.Kinds)]++;
            else if (!Improve())
                return true;
        }
        return false;
    }

    /// <summary>Contents that are always possible, for values between which nothing else is found.</summary>
    public void TakeSimplest()
    {
        for (var pack = 1; pack < parameters.freePacksAmount; pack++)
            Free[pack % PackContents.Kinds]++;
        Paid[0] = config.keyValue > 0 ? Math.Max(1, (int)Math.Min(price * config.minValueOfPaidPack / config.keyValue, 100)) : 1;
    }

    private bool Improve()
    {
        var free = config.diamondValue * Diamonds + Free.ValueIn(config);
        var paid = Paid.ValueIn(config);
        var ratio = free == 0 ? float.MaxValue : paid / free;
        var isLow = free + paid < price;
        var isHigh = free + paid > price + parameters.maxBlockValueIncrease;
        var isPaidLow = ratio < RatioOf(config.minValueOfPaidPack);
        var isPaidHigh = ratio > RatioOf(config.maxValueOfPaidPack);
        if (!isLow && !isHigh && !isPaidLow && !isPaidHigh)
            return false;
        Change(isLow, isHigh, isPaidLow, isPaidHigh);
        return true;
    }

    private void Change(bool isLow, bool isHigh, bool isPaidLow, bool isPaidHigh)
    {
        Action change = (isLow, isHigh, isPaidLow, isPaidHigh) switch
        {
            (true, _, true, _) => AddPaid,
            (_, true, true, _) => RemoveFree,
            (true, _, _, true) => AddFree,
            (_, true, _, true) => RemovePaid,
            (_, _, true, _) => Coin() ? AddPaid : RemoveFree,
            (_, _, _, true) => Coin() ? RemovePaid : AddFree,
            (true, _, _, _) => Coin() ? AddPaid : AddFree,
            _ => Coin() ? RemovePaid : RemoveFree,
        };
        change();
    }

    private void AddPaid()
    {
        var kind = random.Next(PackContents.Kinds);
        if (Paid.KindsHeld < MaxItemTypesPerPack || Paid[kind] > 0)
            Paid[kind]++;
    }

    private void RemovePaid()
    {
        var kind = random.Next(PackContents.Kinds);
        if (Paid[kind] > 0)
            Paid[kind]--;
    }

    private void AddFree()
    {
        var kind = random.Next(PackContents.Kinds + 1) - 1;
        if (kind < 0)
            Diamonds += DiamondStep;
        else
            Free[kind]++;
    }

    private void RemoveFree()
    {
        var kind = random.Next(PackContents.Kinds + 1) - 1;
        if (kind >= 0 && Free[kind] > 0)
            Free[kind]--;
        else if (kind < 0 && Diamonds >= parameters.minDiamonds + DiamondStep)
            Diamonds -= DiamondStep;
    }

    private bool Coin() => random.NextSingle() > 0.5f;

    /// <summary>From a share of the whole to the ratio of the paid pack to the free ones.</summary>
    private static float RatioOf(float share) => share / (1 - share);
}
