using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Stands where more covers would, and says why there are none. A tap on it does nothing.</summary>
public sealed partial class LobbyHelpBubble : CommonBookCoverTemplate
{
    public LobbyHelpBubble() => InitializeComponent();

    public void Say(string titleKey, string descriptionKey, IFacade facade)
    {
        Title.SetText(titleKey.ToLocalized(facade));
        Description.SetText(descriptionKey.ToLocalized(facade));
    }
}
