using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>What a text tooltip is to say, and about what. Texts that begin with "#" are keys.</summary>
public sealed class TextTooltipVO(params string?[] texts)
{
    public required Control target { get; init; }

    public string?[] texts { get; } = texts;

    public TooltipLayout layout { get; init; } = TooltipLayout.Down;
}
