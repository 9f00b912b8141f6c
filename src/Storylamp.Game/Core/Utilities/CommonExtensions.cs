using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

public static class CommonExtensions
{
    /// <summary>Picks the word that goes with a count: 1, 21, 101 take the first, 2 to 4 and 22 to 24 the second, all others the third.</summary>
    public static string GetNumeralDeclensionForm(this int day, string oneStringForm, string twoStringForm, string fiveStringForm)
    {
        if (day >= 10 && day / 10 % 10 == 1)
            return fiveStringForm;
        return (day % 10) switch
        {
            1 => oneStringForm,
            2 or 3 or 4 => twoStringForm,
            _ => fiveStringForm,
        };
    }

    public static string ToJson(this object obj) => RecordJson.Write(obj);

    /// <summary>Reads a record; text that is none is an error.</summary>
    public static T FromJson<T>(this string json) where T : class =>
        RecordJson.Read<T>(json) ?? throw new System.Text.Json.JsonException("The text holds no record.");
}
