using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Analytics;

/// <summary>How many times as much new players get for their first purchase of a pack.</summary>
[OperatorValue("new_players_shop_multiplier", Form = typeof(int))]
public sealed class FirstPurchaseAmountMultiplierAbTest : ABTest
{
    public int multiplier { get; private set; }

    protected override void InitializeAbTest()
    {
        multiplier = remoteConfig.GetIntFromRemoteConfig("new_players_shop_multiplier") ?? 1;
        if (PurchaseMultiplierVO.FindSlip(multiplier) is not { } slip)
            return;
        Ovrix.LogError($"new_players_shop_multiplier: {slip}", "Remote config");
        multiplier = 1;
    }
}
