using System.Text;
using System.Text.Json;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Synchronization;

/// <summary>A state as JSON: texts by key.</summary>
internal static class StateText
{
    /// <summary>In bytes. The whole progress in nine books takes 27 KB.</summary>
    public const int LargestSize = 1024 * 1024;

    /// <exception cref="ApiException">It is larger than any player's.</exception>
    public static string Write(Dictionary<string, string> values)
    {
        var text = JsonSerializer.Serialize(values, ApiJson.Wire.DictionaryStringString);
        return Encoding.UTF8.GetByteCount(text) <= LargestSize ? text : throw WrongForm();
    }

    /// <summary>Null when the text is no state.</summary>
    public static Dictionary<string, string>? Read(ReadOnlySpan<byte> text)
    {
        try
        {
            var values = JsonSerializer.Deserialize(text, ApiJson.Wire.DictionaryStringString);
            return values?.ContainsValue(null!) == false ? values : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static ApiException WrongForm() =>
        new(ApiException.WrongParameters) { Error = { debugMessage = "state is not of the form of a state" } };
}
