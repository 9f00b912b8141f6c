using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The page with the ways to help, and with what support asks for.</summary>
public sealed partial class HelpWindow : UserControl
{
    public HelpWindow()
    {
        InitializeComponent();
        SupportRow.Click += (_, _) => facade?.host.Pages.OpenOwn("support");
        TermsRow.Click += (_, _) => facade?.host.Pages.OpenOwn("terms");
        PlayerIdRow.CopiesWhenTapped(() => PlayerId.Text);
        DeviceIdRow.CopiesWhenTapped(() => DeviceId.Text);
        Presence.Watch(UiPanel, ShowIds, () => { });
    }

    public CommonClosableWindow uiPanel => UiPanel;

    public Button supportCodeButton => SupportCodeRow;

    private IFacade? facade => GameView.GetFacade(this);

    private void ShowIds()
    {
        // A game that has never reached its server has no account yet.
        PlayerId.Text = facade?.GetGameStateMetadataProxy().GetUserId();
        PlayerIdRow.IsVisible = !string.IsNullOrEmpty(PlayerId.Text);
        DeviceId.Text = facade?.host.Device.UniqueIdentifier;
    }
}
