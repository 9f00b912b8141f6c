namespace Storylamp.Game.Lobby;

/// <summary>A book beside the others of its series.</summary>
public sealed partial class MoreBooksInSeriesCoverTemplate : CommonBookCoverTemplate
{
    public MoreBooksInSeriesCoverTemplate() => InitializeComponent();

    public void SetSelected(bool selected) => SelectedMark.IsVisible = selected;
}
