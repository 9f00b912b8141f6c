namespace Storylamp.Game.Localization;

/// <summary>The codes of the languages that are offered.</summary>
public sealed class AvailableLanguagesManifest
{
    public string[] languages = [];
}
