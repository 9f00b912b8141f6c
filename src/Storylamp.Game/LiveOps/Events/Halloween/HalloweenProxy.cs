namespace Storylamp.Game.LiveOps.Events;

[Inactive]
public sealed class HalloweenProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "HalloweenProxy";

    public void OnBookFinished(string fullBookId)
    {
    }
}
