using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>Turns the background a little towards a new speaker.</summary>
public sealed class SmallPanBgCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "SmallPanBgCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification) =>
        facade.GetStoryBackgrounds().SmallPanWith((CharacterType)notification.body!);
}
