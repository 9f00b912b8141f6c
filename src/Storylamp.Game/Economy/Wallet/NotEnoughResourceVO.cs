namespace Storylamp.Game.Economy;

/// <summary>The body of "NotEnoughResourceCommand", sent by whoever found that the wallet cannot pay.</summary>
public sealed class NotEnoughResourceVO
{
    public const string NotEnoughResource = "NotEnoughResourceCommand";

    public ResourceType type;

    /// <summary>How much is missing.</summary>
    public int amount;

    public bool showTopMenu;
    public string source = "";
}
