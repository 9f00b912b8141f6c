using System.Text.RegularExpressions;
using Storylamp.Ink;

namespace Storylamp.Game.Story;

/// <summary>
/// Reads the texts of choices: "FREE id answer" (whatever the first word), or "PRICE_TIER 2 ID id answer" for a premium
/// one. A text that is neither is shown as it stands, for free.
/// </summary>
public sealed partial class ChoicesV2Parser(IFacade facade)
{
    /// <summary>The tier of choices and looks that count as premium but are everybody's.</summary>
    public const int FreePremiumPriceTier = 100;

    public ChoicesCmdDataVO Parse(IReadOnlyList<Choice> storyChoices) =>
        new([.. storyChoices.Select((choice, index) => Parse(choice.Text) with { choiceIndex = index })]);

    private InkChoiceVO Parse(string text)
    {
        if (text.StartsWith("PRICE_TIER", StringComparison.Ordinal))
        {
            var parts = PremiumChoice().Match(text).Groups;
            if (Numbers.TryParse(parts[1].Value, out var tier))
                return ReadPremium(tier, parts[2].Value, parts[3].Value);
        }
        else if (text.Split(' ', 3) is [_, var id, { Length: > 0 } answer])
        {
            return new InkChoiceVO { id = id, answer = answer };
        }
        Ovrix.LogError("Cannot parse choice " + text);
        return new InkChoiceVO { id = "", answer = text };
    }

    private InkChoiceVO ReadPremium(int tier, string id, string answer) => new()
    {
        answer = answer,
        cost = facade.GetPriceConverterProxy().Convert(tier),
        priceTier = tier,
        id = id,
        alreadyBought = tier == FreePremiumPriceTier || facade.GetPremiumContentSaveDataProxy().IsChoiceAlreadyBought(id),
    };

    [GeneratedRegex("PRICE_TIER ([0-9]+) ID ([a-zA-Z0-9_]+) (.+)")]
    private static partial Regex PremiumChoice();
}
