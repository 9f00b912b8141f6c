using Avalonia.Layout;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The second column, at the other edge of the stage.</summary>
[WindowTemplate("UIActivePromotionsPanelAlt")]
public sealed class ActivePromotionsPanelAlt() : ActivePromotionsPanel(
    PromoPanelLayout.Alternative, HorizontalAlignment.Right);
