namespace Storylamp.Game.Economy;

/// <summary>The body of "NotEnoughResourceCommand", sent by whoever found that the wallet cannot pay.</summary>
public sealed class NotEnoughResourceVO
{
    public const string NotEnoughResource = "NotEnoughResourceCommand";

    public ResourceType type;

    /// <summary>How much is missing, as of the last <see cref="IsSettled"/>.</summary>
    public int amount;

    public bool showTopMenu;
    public string source = "";

    private int? _enough;

    /// <summary>
    /// Counts anew what is missing, and tells whether nothing is any more. Keys grow back and gifts arrive while an offer is open:
    /// whoever makes one calls this when it opens, and whenever the wallet has changed.
    /// </summary>
    public bool IsSettled(PlayerMonetaryDataProxy wallet)
    {
        var balance = type == ResourceType.Keys ? wallet.keys : wallet.totalDiamonds;
        _enough ??= balance + amount;
        amount = _enough.Value - balance;
        return amount <= 0;
    }
}
