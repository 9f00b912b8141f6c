/*
 * Carries the length and product of a day pass, which SoldPass records when one begins.
 */
namespace Storylamp.Game.Economy;

public class DayPassConfig
{
    /// <summary>In hours.</summary>
    public int duration = 24;

    public string? sku;
}
