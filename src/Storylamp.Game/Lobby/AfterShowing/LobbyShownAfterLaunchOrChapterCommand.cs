namespace Storylamp.Game.Lobby;

/// <summary>Lets rewards, offers and news have their turn when the lobby is shown after a start or a chapter.</summary>
public sealed class LobbyShownAfterLaunchOrChapterCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "LobbyShownAfterLaunchOrChapterCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification) => facade.host.Loop.Start(async () =>
    {
        var source = facade.GetLobbySourceProxy().currentSource;
        if (source == null)
            Ovrix.LogError("Unknown lobby source", Name);
        await facade.GetAfterShowingStepsProxy().Run(source);
    });
}
