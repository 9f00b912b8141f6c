/*
 * Holds the badge whose text and visibility its mediator sets each second.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Reminds the developer that the game's day is not today.</summary>
[WindowTemplate("UITimeOffsetRibbon")]
public sealed class TimeOffsetRibbon : UIWindow
{
    public TimeOffsetRibbon() => Content = new Border { Classes = { "badge", "amber" }, Child = text };

    public TextBlock text { get; } = new();

    /// <summary>
    /// Avalonia finds a control's theme by this type, so the ribbon is drawn with UserControl's.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(UserControl);

    public override IMediator GetMediator(IFacade facade) => new TimeOffsetRibbonMediator(this, facade);
}
