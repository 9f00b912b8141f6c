namespace Storylamp.Game.Ads;

/// <summary>Starts the advertising network, once the player was asked.</summary>
[Inactive]
public sealed class AdMediationMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "AdMediationMediator";
}
