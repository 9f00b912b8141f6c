using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Says that a chapter needs a newer game, and leads to it.</summary>
public sealed class CriticalUpdateUIMediator : ClosableWindowMediator<UICriticalContentUpdatePanel>
{
    public const string Name = "CriticalUpdateUIMediator";

    public CriticalUpdateUIMediator(UICriticalContentUpdatePanel window, IFacade facade)
        : base(Name, window, facade)
    {
        window.StoreButton.Click += (_, _) =>
        {
            SendNotification(UpdateGameCommand.UpdateGame);
            Close();
        };
    }

    /// <param name="neededVersion">The version that can play the chapter.</param>
    public void ShowUI(Version neededVersion)
    {
        if (window.IsVisible)
            return;
        window.Message.SetText("#new_version_content".ToLocalized(facade).Replace("${version}", neededVersion.ToString()));
        Show();
    }
}
