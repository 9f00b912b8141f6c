using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>A row of the lobby: the name of a group, and its books side by side.</summary>
public sealed partial class BookListTemplate : UserControl
{
    public BookListTemplate()
    {
        InitializeComponent();
        ViewAllButton.Click += (_, _) => GameView.GetFacade(this)?.SendNotification(ShowLobbyBooksGroupCommand.Name, groupName);
    }

    /// <summary>The text key of the group.</summary>
    public string groupName { get; set; } = "";
}
