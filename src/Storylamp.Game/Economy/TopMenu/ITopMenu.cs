namespace Storylamp.Game.Economy;

/// <summary>A bar that shows the player's currencies.</summary>
public interface ITopMenu
{
    void SetCurrencyActive(bool active, bool hasTickets);
}
