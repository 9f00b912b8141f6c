using System.Globalization;

namespace Storylamp.Game.Localization;

/// <summary>
/// Texts that count something write each form that their language has, with a line between them: "1 key|${count} keys" for
/// one and several, or five forms, for 1, 2, 3 to 10, 11 to 99, and whole hundreds.
/// </summary>
public static class CountedTexts
{
    private const string Place = "${count}";

    /// <summary>The text of a key in the form that fits the number, and with the number in the place of "${count}".</summary>
    public static string ToCounted(this string key, IFacade facade, int count, string place = Place) =>
        Fill(key.ToLocalized(facade), count, place);

    /// <summary>So much of a reward, such as "12 diamonds".</summary>
    public static string ToAmount(this Enum kind, IFacade facade, int count) => $"{kind}".ToAmount(facade, count);

    /// <inheritdoc cref="ToAmount(Enum, IFacade, int)"/>
    /// <param name="kind">The name of a kind of rewards, "Tickets" or "Seconds".</param>
    /// <param name="facade">The game.</param>
    /// <param name="count">How much.</param>
    public static string ToAmount(this string kind, IFacade facade, int count) =>
        $"#amount_{kind.ToLowerInvariant()}".ToCounted(facade, count);

    public static string Fill(string text, int count, string place = Place)
    {
        var forms = text.Split('|');
        return forms[IndexOf(count, forms.Length)].Replace(place, count.ToString(CultureInfo.InvariantCulture));
    }

    private static int IndexOf(int count, int forms) => forms switch
    {
        1 => 0,
        < 5 => count == 1 ? 0 : 1,
        _ => (count, count % 100) switch
        {
            (1, _) => 0,
            (2, _) => 1,
            (_, >= 3 and <= 10) => 2,
            (_, > 10) => 3,
            _ => 4,
        },
    };
}
