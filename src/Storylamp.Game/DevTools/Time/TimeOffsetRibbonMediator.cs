using System.Globalization;
using Storylamp.Game.Server;

namespace Storylamp.Game.DevTools;

/// <summary>Looks each second whether the game's clock is ahead or behind, and by how much.</summary>
public sealed class TimeOffsetRibbonMediator : Mediator
{
    public const string Name = "TimeOffsetRibbonMediator";

    private readonly TimeOffsetRibbon _ui;

    public TimeOffsetRibbonMediator(TimeOffsetRibbon ui, IFacade facade)
        : base(Name, facade)
    {
        _ui = ui;
        On(TickerCommand.OneSecondHasPassed, Refresh);
    }

    private void Refresh()
    {
        var offset = facade.GetTimeServerProxy().debugTimeOffset;
        _ui.IsVisible = offset != TimeSpan.Zero;
        _ui.text.Text = (offset < TimeSpan.Zero ? "-" : "+") + offset.ToString("dd'd. 'hh\\:mm", CultureInfo.InvariantCulture);
    }
}
