namespace Storylamp.Game.Economy;

/// <summary>Lets rewards fly to the counters.</summary>
[Inactive]
public sealed class RewardAnimationMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "RewardAnimationMediator";
}
