namespace Storylamp.Game.Ui;

public static class RTLTextExtension
{
    private const char LeftToRightMark = '\u200E';

    /// <summary>Whether the text has Hebrew or Arabic letters, so that it is read from the right.</summary>
    public static bool IsRtl(string text) => text.Any(IsRtl);

    /// <summary>A price that follows other words. After Arabic ones its currency would else stand on the wrong side.</summary>
    public static string KeepLeftToRight(this string price) => LeftToRightMark + price;

    private static bool IsRtl(char letter) => letter
        is (>= '\u05D0' and <= '\u05EA')
        or (>= '\u0600' and <= '\u06FF')
        or (>= '\uFE70' and <= '\uFEFF');
}
