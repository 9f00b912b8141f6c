/*
 * Looks the facade up at the moment of a tap, so a row outside a game view does nothing, while
 * Refresh fills in what the settings have at hand.
 */
using Avalonia.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The settings' rows for what was paid elsewhere: in the web shop, or on another device.</summary>
public sealed partial class PurchasesRows : UserControl
{
    public PurchasesRows()
    {
        InitializeComponent();
        TopUpsRow.Click += (_, _) => facade?.host.Pages.Open(facade.GetTopUpsProxy().URL);
        TopUpIdRow.CopiesWhenTapped(() => facade?.GetQeltControllerMediator().GetCurrentUserId());
        RestoreRow.Click += (_, _) => facade?.SendNotification(RestorePurchasesCommand.Name, true);
    }

    private IFacade? facade => GameView.GetFacade(this);

    /// <summary>
    /// The two entries follow separate switches, so either can show without the other.
    /// </summary>
    public void Refresh(TopUpsProxy topUps, string userId)
    {
        TopUpsEntry.IsVisible = topUps.IsProfileButtonEnabled;
        TopUpIdEntry.IsVisible = topUps.Enabled;
        TopUpId.Text = "ID: " + userId;
    }
}
