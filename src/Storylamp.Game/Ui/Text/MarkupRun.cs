using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>A piece of text that is written in one manner; what is null is as the label has it.</summary>
public sealed record MarkupRun(string Text, bool IsBold = false, bool IsItalic = false, double? Size = null, Color? Color = null);
