namespace Storylamp.Game.Analytics;

/// <summary>Tells a social network of purchases.</summary>
[Inactive]
public sealed class SocialNetworkMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "SocialNetworkMediator";

    public void Initialize()
    {
    }
}
