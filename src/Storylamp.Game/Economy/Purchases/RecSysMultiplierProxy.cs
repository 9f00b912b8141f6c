namespace Storylamp.Game.Economy;

/// <summary>Raises or lowers the prices for a player, as a recommendation service would.</summary>
[Inactive]
public sealed class RecSysMultiplierProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "RecSysMultiplierProxy";

    public float Multiplier => 1;
}
