using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What an operator says about the order of the icons; lower ones stand higher, and 0 is what the others have.</summary>
[OperatorValue("promotional_events_priorities", Form = typeof(PromotionsPriorityVO[]))]
public sealed class PromotionsPriorityVO
{
    public int priority;
    public string[] promotions = [];
}
