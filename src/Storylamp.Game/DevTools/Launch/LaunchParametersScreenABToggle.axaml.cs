/*
 * Builds one labelled row of toggles and reports the index of the one that is on, or -1 once none
 * is. SetValues names the row and adds the toggles in order; each toggle's handler looks through
 * the shared list to tell a change of choice from a choice taken back.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>A row with toggles, of which one at most is on.</summary>
public sealed partial class LaunchParametersScreenABToggle : UserControl
{
    private readonly List<OptionalChoice> _toggles = [];

    public LaunchParametersScreenABToggle() => InitializeComponent();

    public Button infoButton => InfoButton;

    public void SetValues(string name, IReadOnlyList<string> parameterNames, int initialValue, Action<int> onChanged)
    {
        // Set before the toggles are added, since Add reads it back for their spoken names.
        NameText.Text = name;
        for (var i = 0; i < parameterNames.Count; i++)
            Add(parameterNames[i], i, isOn: i == initialValue, onChanged);
    }

    private void Add(string name, int index, bool isOn, Action<int> onChanged)
    {
        var toggle = new OptionalChoice { Content = name, Classes = { "tab" } };
        toggle.SetSpokenName($"{NameText.Text}: {name}");
        ButtonId.SetId(toggle, name);
        ButtonId.SetIgnoreAnalytics(toggle, true);
        _toggles.Add(toggle);
        Toggles.Children.Add(toggle);
        // Attached before the first value is set. Setting false on a new toggle changes nothing,
        // so a row that starts with -1 calls nobody.
        toggle.IsCheckedChanged += (_, _) =>
        {
            if (toggle.IsChecked == true)
                onChanged(index);
            else if (_toggles.TrueForAll(other => other.IsChecked != true))
                onChanged(-1);
        };
        // Whoever listens hears of the stored choice, too.
        toggle.IsChecked = isOn;
    }
}
