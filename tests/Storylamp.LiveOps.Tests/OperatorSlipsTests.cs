using Storylamp.Engine.Records;
using Storylamp.Game.DevTools;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class OperatorSlipsTests
{
    [Theory]
    [InlineData("starter_pack", "1_99_dollars", "9_99_dollars", "(fullPriceSku)", false)]
    [InlineData("starter_pack", "\"diamonds\":60,\"keys\":3", "\"diamonds\":6,\"keys\":0", "the shop gives at least as much", false)]
    [InlineData("lucky_offer", "\"sku\":\"app.storylamp.4_99_dollars\"", "\"sku\":\"app.storylamp.19_99_dollars\"", "(crossedSku)", false)]
    [InlineData("lucky_offer", "\"diamonds\":120", "\"diamonds\":12", "the shop gives at least as much", false)]
    [InlineData("neverending_sale", "\"minValueOfPaidPack\":0.4", "\"minValueOfPaidPack\":0.7", "(minValueOfPaidPack, ", false)]
    [InlineData("neverending_sale", "\"keyValue\":0.4", "\"keyValue\":-0.4", "(keyValue)", false)]
    [InlineData("neverending_sale", "\"maxBlockValueIncrease\":1.5", "\"maxBlockValueIncrease\":0", "(maxBlockValueIncrease)", true)]
    [InlineData("personalized_message", "\"action_arg\":\"50\"", "\"action_arg\":50", "action_arg: here belongs a text, in quotes", false)]
    [InlineData("premium_subscription", "0.25", "-0.25", "(value)", true)]
    [InlineData("progress_offer", "\"chaptersRequired\":9", "\"chaptersRequired\":5", "(checkpoints)", true)]
    [InlineData("top_ups_config", "https://", "", "(url)", true)]
    [InlineData("ad_banner_config", "AT", "UK", "\"UK\" (countries)", true)]
    [InlineData("target_bundles", "2_99_dollars", "99_99_dollars", "(packs)", true)]
    [InlineData("quick_time_ads_event", "\"minFrequency\":900", "\"minFrequency\":9000", "(minFrequency, ", true)]
    [InlineData("piggy_bank", "\"checkpointRewards\":[3,5]", "\"checkpointRewards\":[3]", "(checkpointRewards)", true)]
    [InlineData("novel_festival", "24.12.2026", "Christmas", "(releaseDateUtc)", true)]
    [InlineData("calendar", "Winter", "Wintre", "\"Wintre\" (name)", true)]
    [InlineData("calendar", "{\"day\":7,", "{\"day\":8,", "nothing on these days: 7 (rewards)", true)]
    public void A_slip_in_an_example_is_told_and_hurts_nobody(string name, string right, string wrong, string told, bool isUsed)
    {
        var example = SettingsExamples.RemoteConfig[name] ?? SettingsExamples.Broadcasts.First(one => $"{one["type"]}" == name)["payload"]!;
        var form = SettingsForms.RemoteConfig.GetValueOrDefault(name)?.Form
            ?? SettingsForms.Broadcasts.GetValueOrDefault(name) ?? SettingsForms.Messages[name];
        List<string> slips = [];
        Assert.NotNull(new RecordCheck(slips.Add).CheckAll(example.ToJsonString(), name, form));
        Assert.Empty(slips);

        var read = new RecordCheck(slips.Add).CheckAll(example.ToJsonString().Replace(right, wrong), name, form);
        // Of a list with a place for each group, the wrong one is empty.
        Assert.Equal(isUsed, read != null && !RecordJson.Write(read).Contains("null"));
        Assert.StartsWith(name, slips[0]);
        Assert.Contains(told, slips[0]);
    }

    [Fact]
    public void The_bonus_of_the_progress_offer_is_what_it_gives_more_than_the_shop() => Assert.Equal(250, OfferSamples.ProgressOffer.Bonus);
}
