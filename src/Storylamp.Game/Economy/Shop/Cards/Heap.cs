namespace Storylamp.Game.Economy;

/// <summary>How a pack of the shop looks.</summary>
/// <param name="Picture">The resource that shows one piece.</param>
/// <param name="Holder">What it lies in: a pouch, a bowl, a chest; empty for none.</param>
/// <param name="Inside">The pieces in the holder, from back to front.</param>
/// <param name="Before">The pieces that have fallen out.</param>
public sealed record Heap(string Picture, string Holder, HeapPiece[] Inside, HeapPiece[] Before)
{
    private const string Diamond = "DiamondPicture";
    private const string Key = "KeyPicture";

    private static readonly Heap[] Diamonds =
    [
        new(Diamond, "", [new(44, 58, 40, -14), new(78, 60, 36, 16), new(60, 44, 44, 0)], []),
        new(Diamond, "", [.. Row(3, 60, 36, 32), .. Row(4, 60, 60, 36), .. Row(2, 60, 74, 38)], []),
        new(Diamond, "Pouch", [.. Row(3, 60, 24, 30), .. Row(4, 60, 40, 30), .. Row(3, 60, 50, 32)], []),
        new(Diamond, "Bowl", [.. Row(2, 60, 16, 30), .. Row(4, 60, 30, 30), .. Row(5, 60, 46, 32), .. Row(4, 60, 54, 32)], []),
        new(Diamond, "Chest", [.. Row(3, 60, 26, 28), .. Row(4, 60, 38, 30), .. Row(5, 60, 50, 30)], [new(12, 90, 24, -20), new(106, 92, 22, 14)]),
        new(Diamond, "Chest", [.. Row(3, 60, 14, 30), .. Row(5, 60, 28, 30), .. Row(6, 60, 42, 32), .. Row(5, 60, 52, 32)],
            [new(10, 76, 24, 24), new(110, 78, 24, -18), new(24, 90, 28, -16), new(98, 90, 28, 18), new(2, 92, 26, 8), new(118, 92, 24, -8)]),
    ];

    private static readonly Heap[] Keys =
    [
        new(Key, "", [new(52, 52, 74, -90), new(68, 52, 74, 0)], []),
        new(Key, "Pouch", [new(34, 36, 44, -50), new(50, 28, 46, -24), new(68, 26, 46, 4), new(84, 34, 44, 30), new(60, 38, 46, -10)], []),
        new(Key, "Chest",
            [new(34, 32, 44, -46), new(52, 24, 46, -20), new(72, 22, 46, 8), new(90, 34, 42, 36), new(44, 42, 44, -70), new(66, 40, 46, -6), new(82, 44, 42, 60)],
            [new(14, 84, 34, 70), new(104, 86, 32, -20)]),
    ];

    /// <param name="size">1 is the smallest pack of its kind.</param>
    public static Heap OfDiamonds(int size) => Diamonds[size - 1];

    /// <inheritdoc cref="OfDiamonds"/>
    public static Heap OfKeys(int size) => Keys[size - 1];

    /// <summary>The heap that fits an amount, in the same steps as in the shop; nothing for what comes in no heaps.</summary>
    public static Heap? Find(PurchaseItemVO item) => item.type switch
    {
        PurchaseItemVO.Type.Diamonds => OfDiamonds(item.amount switch { < 60 => 1, < 120 => 2, < 250 => 3, < 550 => 4, < 1500 => 5, _ => 6 }),
        PurchaseItemVO.Type.Keys => OfKeys(item.amount switch { < 30 => 1, < 150 => 2, _ => 3 }),
        _ => null,
    };

    /// <summary>Pieces side by side that lie as they fell.</summary>
    private static IEnumerable<HeapPiece> Row(int count, double middle, double y, double size)
    {
        for (var i = 0; i < count; i++)
        {
            var place = i - (count - 1) / 2.0;
            var chance = Math.Sin(count * 12.9 + i * 78.2 + y) * 43.7;
            chance -= Math.Floor(chance);
            yield return new HeapPiece(middle + place * size * 0.58, y + Math.Abs(place) * 2 + chance * 4, size, place * 10 + chance * 24 - 12);
        }
    }
}
