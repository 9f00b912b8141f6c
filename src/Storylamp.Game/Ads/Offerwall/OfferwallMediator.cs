namespace Storylamp.Game.Ads;

/// <summary>The wall of tasks that pay diamonds.</summary>
[Inactive]
public sealed class OfferwallMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "OfferwallMediator";
}
