using Avalonia.Controls;

namespace Storylamp.Game.DevTools;

/// <summary>One of several choices, which a second tap takes back.</summary>
public sealed class OptionalChoice : RadioButton
{
    protected override Type StyleKeyOverride => typeof(RadioButton);

    protected override void Toggle() => IsChecked = IsChecked != true;
}
