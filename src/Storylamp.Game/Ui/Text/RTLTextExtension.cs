using Avalonia.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

public static class RTLTextExtension
{
    private const char LeftToRightMark = '\u200E';

    /// <summary>Whether the text has Hebrew or Arabic letters, so that it is read from the right.</summary>
    public static bool IsRtl(string text) => text.Any(IsRtl);

    /// <summary>
    /// The same for a text that is shown somewhere. Where both ways of writing meet, the game's language decides: a name may come
    /// from anywhere, and must not turn the line that it stands in.
    /// </summary>
    public static bool IsReadFromRight(this Control place, string text) => IsRtl(text)
        && (!text.Any(letter => char.IsLetter(letter) && !IsRtl(letter))
            || GameView.GetFacade(place)?.FindLocalizationProxy()?.IsCurrentLanguageRtl() != false);

    /// <summary>A price or a folder that follows other words. After Arabic ones its first sign would else stand on the wrong side.</summary>
    public static string KeepLeftToRight(this string text) => LeftToRightMark + text;

    private static bool IsRtl(char letter) => letter
        is (>= '\u05D0' and <= '\u05EA')
        or (>= '\u0600' and <= '\u06FF')
        or (>= '\uFE70' and <= '\uFEFF');
}
