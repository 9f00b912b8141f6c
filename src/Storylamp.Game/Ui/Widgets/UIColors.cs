using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>The colours that mark kinds of books and counts in texts set by code.</summary>
public static class UIColors
{
    public static readonly Color UiOrange = Color.Parse("#FFC966");
    public static readonly Color UiBlue = Color.Parse("#A38AFF");
    public static readonly Color UiGrey = Color.Parse("#C6C6C6");
    public static readonly Color ExclusiveOrange = Color.Parse("#FFAA87");
    public static readonly Color NovellBlue = Color.Parse("#61A0FF");
}
