using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Shows what the game keeps about the player, as it is at the moment of showing.</summary>
public sealed class GDPRDataText : TextBlock
{
    /// <summary>Tells analytics that the player looks at their data.</summary>
    public const string AnalyticsGDPRShowData = "AnalyticsGDPRShowData";

    public GDPRDataText() => Presence.Watch(this, Refresh, () => { });

    protected override Type StyleKeyOverride => typeof(TextBlock);

    private void Refresh()
    {
        if (GameView.GetFacade(this) is not { } facade)
            return;
        this.SetText(facade.GetGameStateProxy().GetGDPRData().TrimEnd());
        facade.SendNotification(AnalyticsGDPRShowData);
    }
}
