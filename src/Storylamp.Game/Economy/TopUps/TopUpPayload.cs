namespace Storylamp.Game.Economy;

/// <summary>What a payment from the web shop brings.</summary>
public sealed class TopUpPayload
{
    /// <summary>The lowest version of the game that can hand it over.</summary>
    public string? version;

    public List<PurchaseItemVO>? rewards;

    /// <summary>Null, with a line in the log, for what this game cannot read or give.</summary>
    public static TopUpPayload? Read(string json)
    {
        try
        {
            var payload = json.FromJson<TopUpPayload>();
            if (payload.rewards?.Exists(reward => !reward.CanBeGiven()) == true)
                throw new FormatException("A reward is none that can be given.");
            return payload;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Can't deserialize payload: {json}. Exception:\n{exception}");
            return null;
        }
    }
}
