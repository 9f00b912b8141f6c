namespace Storylamp.Game.Story;

/// <summary>Registered while the player's own closet is open; the story stands still meanwhile.</summary>
[DontGenerateFacadeExtension]
public sealed class UserClosetIsOpenedMetaProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "UserClosetIsOpenedMetaProxy";
}
