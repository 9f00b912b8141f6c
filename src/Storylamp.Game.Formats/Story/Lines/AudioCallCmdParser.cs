/*
 * Turns an AudioCall command into its record, starting from an empty one and replacing one
 * property for each pair. Null without a log entry means that the line is no such command; a
 * malformed one is logged first.
 */
namespace Storylamp.Game.Story;

/// <summary>Reads "CMD AudioCall Bundle b CharacterName c PriceTier 1", the pairs in any order.</summary>
public sealed class AudioCallCmdParser : ICmdParser
{
    public ICmdData? TryParse(string line, IReadOnlyList<string> tags)
    {
        if (!line.StartsWith("CMD AudioCall", StringComparison.Ordinal))
            return null;
        var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        // "CMD", "AudioCall" and three pairs of key and value make 8 words, so the loop below
        // always finds a value at i + 1.
        if (words.Length != 8)
        {
            Ovrix.LogError($"Incorrect number of parameters in command: «{string.Join(' ', words)}»");
            return null;
        }
        var call = new AudioCallCmdDataVO("", "", 0);
        for (var i = 2; i < words.Length; i += 2)
        {
            if (With(call, words[i], words[i + 1]) is not { } next)
            {
                Ovrix.LogError($"Undefined parameter «{words[i]}» in command: «{string.Join(' ', words)}»");
                return null;
            }
            call = next;
        }
        return call;
    }

    /// <summary>
    /// A price tier that is no number falls through to null, just as an unknown key does.
    /// </summary>
    private static AudioCallCmdDataVO? With(AudioCallCmdDataVO call, string key, string value) => key switch
    {
        "Bundle" => call with { bundleName = value },
        "CharacterName" => call with { characterName = value },
        "PriceTier" when Numbers.TryParse(value, out var tier) => call with { priceTier = tier },
        _ => null,
    };
}
