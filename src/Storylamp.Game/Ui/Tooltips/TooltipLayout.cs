namespace Storylamp.Game.Ui;

/// <summary>On which side of the explained element a tooltip stands.</summary>
public enum TooltipLayout
{
    /// <summary>As it stood last.</summary>
    None = -1,
    Down = 0,
    Up = 1,
}
