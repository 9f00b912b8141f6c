/*
 * Builds a text of random characters, each drawn independently from the chosen character groups.
 */
namespace Storylamp.Game.Core;

public static class RandomString
{
    public static string Gen(int length, bool withLowercase, bool withUppercase, bool withNumbers)
    {
        var alphabet = (withLowercase ? "abcdefghijklmnopqrstuvwxyz" : "")
            + (withUppercase ? "ABCDEFGHIJKLMNOPQRSTUVWXYZ" : "")
            + (withNumbers ? "0123456789" : "");
        // Zero is answered first because GetItems throws on an empty alphabet.
        return length == 0 ? "" : new string(Random.Shared.GetItems<char>(alphabet, length));
    }
}
