namespace Storylamp.Game.Ui;

public static class RTLTextExtension
{
    /// <summary>Whether the text has Hebrew or Arabic letters, so that it is read from the right.</summary>
    public static bool IsRtl(string text) => text.Any(IsRtl);

    private static bool IsRtl(char letter) => letter
        is (>= '\u05D0' and <= '\u05EA')
        or (>= '\u0600' and <= '\u06FF')
        or (>= '\uFE70' and <= '\uFEFF');
}
