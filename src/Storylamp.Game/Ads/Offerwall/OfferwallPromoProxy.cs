namespace Storylamp.Game.Ads;

/// <summary>The days on which the offer wall pays more.</summary>
[Inactive]
public sealed class OfferwallPromoProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "OfferwallPromoProxy";
}
