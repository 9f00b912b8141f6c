/*
 * Chooses the letter case that Localized gives a text after filling it.
 */
namespace Storylamp.Game.Ui;

public enum TextTransform
{
    None = 0,
    ToUpper = 1,
    ToLower = 2,
    FirstCapital = 3,
}
