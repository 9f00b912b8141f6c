namespace Storylamp.Game.Localization;

/// <summary>What loading screens tell in the meantime.</summary>
public sealed class LocalizationLanguageTips
{
    public string[] tips = [];
}
