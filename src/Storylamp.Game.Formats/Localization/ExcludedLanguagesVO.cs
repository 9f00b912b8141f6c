namespace Storylamp.Game.Localization;

/// <summary>The codes of the languages that are not offered on a platform.</summary>
public sealed class ExcludedLanguagesVO
{
    public string[] android = [];
    public string[] ios = [];
    public string[] unknownPlatform = [];
}
