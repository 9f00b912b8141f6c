using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The page with the ways to help, and with what support asks for.</summary>
public sealed partial class HelpWindow : UserControl
{
    private const double SecondsOfTick = 2;

    public HelpWindow()
    {
        InitializeComponent();
        SupportRow.Click += (_, _) => facade?.host.Pages.OpenOwn("support");
        TermsRow.Click += (_, _) => facade?.host.Pages.OpenOwn("terms");
        PlayerIdRow.Click += (_, _) => Copy(PlayerIdRow, PlayerId.Text);
        DeviceIdRow.Click += (_, _) => Copy(DeviceIdRow, DeviceId.Text);
        Presence.Watch(UiPanel, ShowIds, () => { });
    }

    public CommonClosableWindow uiPanel => UiPanel;

    private IFacade? facade => GameView.GetFacade(this);

    private void ShowIds()
    {
        // A game that has never reached its server has no account yet.
        PlayerId.Text = facade?.GetGameStateMetadataProxy().GetUserId();
        PlayerIdRow.IsVisible = !string.IsNullOrEmpty(PlayerId.Text);
        DeviceId.Text = facade?.host.Device.UniqueIdentifier;
    }

    /// <summary>Puts the id on the clipboard; a tick says so for a moment.</summary>
    private void Copy(ListRow row, string? id) => facade?.host.Loop.Start(async () =>
    {
        if (!await this.CopyToClipboard(id))
            return;
        row.Classes.Add("done");
        await facade.host.Loop.RealSeconds(SecondsOfTick);
        row.Classes.Remove("done");
    });
}
