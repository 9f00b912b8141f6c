using System.Globalization;

namespace Storylamp.Game.Story;

/// <summary>Whole numbers as stories write them, whatever the player's language.</summary>
public static class Numbers
{
    public static bool TryParse(string text, out int number) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);
}
