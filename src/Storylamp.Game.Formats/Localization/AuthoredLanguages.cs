namespace Storylamp.Game.Localization;

/// <summary>The languages of the game as they are authored beside the texts.</summary>
public sealed class AuthoredLanguages
{
    /// <summary>The age of all text tables; raised when texts change that players of older versions should get, too.</summary>
    public long generationDate;

    /// <summary>The codes of the languages that are offered, in the order of the settings.</summary>
    public string[] languages = [];

    public ExcludedLanguagesVO excluded = new();
}
