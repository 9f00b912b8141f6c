/*
 * Raises the usual click first, then hands the url to the host's pages; without an inherited
 * facade nothing is opened.
 */
using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Opens a page in the player's browser.</summary>
public sealed class UrlButton : Button
{
    public string url { get; set; } = "";

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnClick()
    {
        base.OnClick();
        GameView.GetFacade(this)?.host.Pages.Open(url);
    }
}
