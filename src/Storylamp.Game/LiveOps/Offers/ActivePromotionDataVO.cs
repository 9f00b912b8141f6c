using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>One icon of the promotions panel, or the window whose icons the panel shows.</summary>
public sealed class ActivePromotionDataVO
{
    /// <summary>Usually the name of the mediator that shows the icon.</summary>
    public string? promotionId;

    public Control? icon;

    /// <summary>The icon that began earlier stands higher.</summary>
    public DateTime startTime;

    /// <summary>Tells by a window's mediator name whether the icon is shown over that window.</summary>
    public Func<string, bool>? windowFilterPredicate;
}
