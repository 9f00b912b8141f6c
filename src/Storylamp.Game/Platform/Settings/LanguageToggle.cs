using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>One language of the list, by the name that it gives itself.</summary>
public sealed class LanguageToggle : RadioButton
{
    public LanguageToggle(string language)
    {
        Language = language;
        Content = NameOf(language);
        GroupName = "languages";
        Classes.Add("row");
        ButtonId.SetId(this, language);
    }

    /// <summary>The language's code.</summary>
    public string Language { get; }

    protected override Type StyleKeyOverride => typeof(RadioButton);

    /// <summary>"Español"; the code itself for a language that nobody knows.</summary>
    public static string NameOf(string code)
    {
        var culture = LocalizationUtililty.GetCultureInfoOrInvariant(code);
        return culture.Equals(CultureInfo.InvariantCulture)
            ? code.ToUpperInvariant()
            : culture.TextInfo.ToTitleCase(culture.NativeName);
    }
}
