using Avalonia.Controls;
using Avalonia.LogicalTree;
using Storylamp.Game.Content;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>A cover of the lobby, of whatever kind. A tap on it asks for its book.</summary>
public abstract class CommonBookCoverTemplate : Button
{
    /// <summary>The book that the cover shows now.</summary>
    public LocalizedBookManifest? manifest { get; set; }

    public CoverPicture? cover => this.GetLogicalDescendants().OfType<CoverPicture>().FirstOrDefault();

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnClick()
    {
        base.OnClick();
        if (manifest != null)
            OnLobbyBookPressedCommand.TapCover(GameView.GetFacade(this), manifest);
    }
}
