using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

internal static class ListRowExtensions
{
    private const double SecondsOfTick = 2;

    /// <summary>Lets a tap on the row put a text on the clipboard; a tick says so for a moment.</summary>
    public static void CopiesWhenTapped(this ListRow row, Func<string?> text) => row.Click += (_, _) =>
    {
        if (GameView.GetFacade(row)?.host.Loop is not { } loop)
            return;
        loop.Start(async () =>
        {
            if (!await row.CopyToClipboard(text()))
                return;
            row.Classes.Add("done");
            await loop.RealSeconds(SecondsOfTick);
            row.Classes.Remove("done");
        });
    };
}
