using Avalonia.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>
/// The list of languages, a page of the settings. When it slides out it tells whether another one was chosen; whoever
/// shows it asks the player whether to restart.
/// </summary>
public sealed partial class LanguageSettingsWindow : UserControl
{
    private string _currentLanguage = "";
    private string _selectedLanguage = "";

    public LanguageSettingsWindow()
    {
        InitializeComponent();
        DoneButton.Click += (_, _) => Done?.Invoke();
        UiPanel.onSlideOutCustom = OnLanguageSelected;
    }

    /// <summary>Raised when the player is done with the list, which whoever shows it then slides out.</summary>
    public event Action? Done;

    /// <summary>Raised with the code of another language than the current one.</summary>
    public event Action<string>? LanguageChanged;

    public CommonClosableWindow uiPanel => UiPanel;

    /// <summary>Lists the languages that can be chosen now, and marks the current one.</summary>
    public void ResetSelectedLanguage(LocalizationProxy localization)
    {
        _currentLanguage = _selectedLanguage = localization.GetCurrentLanguageCode();
        Toggles.Children.Clear();
        foreach (var code in localization.GetAvailableLanguages() ?? [])
        {
            var toggle = new LanguageToggle(code) { IsChecked = code == _currentLanguage };
            toggle.IsCheckedChanged += (_, _) =>
            {
                if (toggle.IsChecked == true)
                    _selectedLanguage = code;
            };
            Toggles.Children.Add(toggle);
        }
    }

    private void OnLanguageSelected()
    {
        if (_selectedLanguage != _currentLanguage)
            LanguageChanged?.Invoke(_selectedLanguage);
    }
}
