using Avalonia.Controls;
using Avalonia.Input;

namespace Storylamp.Game.Ui;

/// <summary>What had the focus.</summary>
/// <param name="Method">How it came there; only the keyboard brings the ring.</param>
/// <param name="Price">What the player read on it when they moved the ring there, if it costs something.</param>
internal readonly record struct FocusPlace(Control? Control, NavigationMethod Method, string? Price);
