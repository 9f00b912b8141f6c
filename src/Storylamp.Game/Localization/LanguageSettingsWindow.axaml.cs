using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Localization;

/// <summary>
/// The list of languages in the settings. When it slides out it tells whether another one was chosen; whoever shows it
/// asks the player whether to restart.
/// </summary>
public sealed partial class LanguageSettingsWindow : UserControl
{
    private IFacade? _facade;
    private string _currentLanguage = "";
    private string _selectedLanguage = "";

    public LanguageSettingsWindow()
    {
        InitializeComponent();
        DoneButton.Click += (_, _) => UiPanel.SlideOut(withAnimation: true);
        UiPanel.onSlideOutCustom = OnLanguageSelected;
    }

    /// <summary>Raised with the code of another language than the current one.</summary>
    public event Action<string>? LanguageChanged;

    /// <summary>Raised when the list was closed and nothing has changed.</summary>
    public event Action? ClosedUnchanged;

    public void Show(IFacade facade)
    {
        _facade = facade;
        if (Toggles.Children.Count == 0)
            InitializeLanguageToggles(facade.GetLocalizationProxy());
        ResetSelectedLanguage();
        UiPanel.SlideIn();
    }

    /// <summary>Marks the current language again, after the player has thought better of another one.</summary>
    public void ResetSelectedLanguage()
    {
        _currentLanguage = _selectedLanguage = _facade!.GetLocalizationProxy().GetCurrentLanguageCode();
        foreach (var toggle in Toggles.Children.OfType<LanguageToggle>())
            toggle.IsChecked = toggle.Language == _currentLanguage;
    }

    private void InitializeLanguageToggles(LocalizationProxy localization)
    {
        foreach (var code in (localization.GetAvailableLanguages() ?? []).Where(localization.IsLanguageAvailableToSwitchTo))
        {
            var toggle = new LanguageToggle(code);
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
        if (_selectedLanguage == _currentLanguage)
            ClosedUnchanged?.Invoke();
        else
            LanguageChanged?.Invoke(_selectedLanguage);
    }
}
