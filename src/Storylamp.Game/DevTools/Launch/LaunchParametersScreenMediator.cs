/*
 * Fills the launch screen with rows, applies each choice as it is made and stores its index in the
 * preferences. SetLaunchParameters gives each kind of entry its own action; a stored index comes
 * back through the same callback as a tap, so it is applied while its row is being built.
 * ShowUIAsync shows the window and waits for the flag that the start button sets.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Puts what the developer chose in place of the operator's values, and remembers it for the next start.</summary>
public sealed class LaunchParametersScreenMediator : UIWindowMediator
{
    public const string Name = "LaunchParametersScreenMediator";

    /// <summary>
    /// The preferences hold the index of a choice, not its value: if an entry's choices change
    /// their order, a stored index means another choice.
    /// </summary>
    private const string OverridePreference = "DEV_firebase_override_v2_";
    private const string SettingPreference = "DEV_launch_setting_";

    private readonly LaunchParametersScreen _window;
    /// <summary>
    /// Polled by ShowUIAsync. Nothing sets it back, so one mediator serves one showing.
    /// </summary>
    private bool _isSelected;

    public LaunchParametersScreenMediator(LaunchParametersScreen window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.StartButton.Click += (_, _) => StartButtonPressed();
    }

    /// <summary>Adds a row for each entry. What was chosen at the last start is applied at once.</summary>
    public void SetLaunchParameters(IEnumerable<LaunchParametersScreenConfig.Entry> entries)
    {
        foreach (var entry in entries)
        {
            switch (entry)
            {
                case LaunchParametersScreenConfig.RemoteConfigEntry value:
                    Add(value, value.remoteConfigKey, OverridePreference + value.remoteConfigKey, index => Override(value, index));
                    break;
                case LaunchParametersScreenConfig.CustomEntry custom:
                    // The preference goes by the label and not by the key, so a new label forgets
                    // the stored choice.
                    Add(custom, custom.key, SettingPreference + custom.name, index => custom.callback(facade.host, index));
                    break;
                default:
                    Ovrix.LogError("Unknown entry type");
                    break;
            }
        }
    }

    /// <summary>Shows the screen until the developer starts the game.</summary>
    public async Task ShowUIAsync()
    {
        Show();
        await facade.host.Loop.Until(() => _isSelected);
        Close();
    }

    public void StartButtonPressed() => _isSelected = true;

    public void Show() => _window.IsVisible = true;

    public override void Close(Action? onComplete = null) => _window.IsVisible = false;

    private void Add(LaunchParametersScreenConfig.Entry entry, string id, string preference, Action<int> apply)
    {
        var preferences = facade.host.Preferences;
        // Without a stored index, -1 matches no toggle and nothing is applied.
        _window.AddABToggle(entry.name, id, entry.parameterNames, preferences.GetInt(preference, -1), entry.info, index =>
        {
            // Applied before it is stored, so a choice whose action throws is not remembered.
            apply(index);
            preferences.Set(preference, index);
        });
    }

    /// <summary>
    /// An index of -1 removes the override, so that the operator's own value counts again.
    /// </summary>
    private void Override(LaunchParametersScreenConfig.RemoteConfigEntry entry, int index)
    {
        var remoteConfig = facade.GetRemoteConfigControllerMediator();
        if (index < 0)
            remoteConfig.RemoveOverride(entry.remoteConfigKey);
        else
            remoteConfig.SetOverride(entry.remoteConfigKey, entry.remoteConfigValues[index]);
    }
}
