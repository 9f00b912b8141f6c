using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>What the player sees of a state before choosing it.</summary>
public sealed partial class StateUIHolder : UserControl
{
    public StateUIHolder() => InitializeComponent();

    public Button chooseButton => ChooseButton;

    public void Show(string header, SyncPublicPlayerState state, TimeZoneInfo timeZone)
    {
        Header.SetText(header);
        var saved = TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(state.GetLastSaveDate(), DateTimeKind.Utc), timeZone);
        LastSave.Text = saved.ToString("dd.MM.yyyy", CultureInfo.InvariantCulture);
        Diamonds.Text = $"{state.GetDiamonds():D}";
        Keys.Text = $"{state.GetKeys():D}";
        Tickets.Text = $"{state.GetTickets():D}";
        TicketsPanel.IsVisible = state.GetTickets() > 0;
        ChaptersPlayed.Text = $"{state.GetTotalChaptersPlayed():D}";
    }
}
