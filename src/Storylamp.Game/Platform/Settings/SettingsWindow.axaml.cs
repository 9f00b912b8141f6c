/*
 * Holds the settings' controls and the two behaviours that need no facade, the music row's tap and
 * the back button's fade, and leaves the rest to SettingsWindowMediator.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The settings behind the navigation bar's tab, with the pages that slide in over them.</summary>
[WindowTemplate("UISettings")]
public sealed partial class SettingsWindow : UIWindow
{
    private const double BackButtonFadeTime = 0.25;

    public SettingsWindow()
    {
        InitializeComponent();
        MusicRow.Click += (_, click) =>
        {
            // A tap on the toggle inside arrives here with another source; switching again would
            // undo it.
            if (click.Source == MusicRow)
                MusicToggle.IsChecked = MusicToggle.IsChecked != true;
        };
    }

    public override IMediator GetMediator(IFacade facade) => new SettingsWindowMediator(this, facade);

    public void SetBackButtonActive(bool active)
    {
        var tweens = this.Tweens();
        // An unfinished fade would work against the new one.
        tweens.Kill(BackButton);
        BackButton.IsHitTestVisible = active;
        tweens.FadeTo(BackButton, active ? 1 : 0, BackButtonFadeTime).Unscaled();
    }
}
