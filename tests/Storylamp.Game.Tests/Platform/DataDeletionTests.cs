/*
 * Plays until the data folder holds traces of the player, deletes the data and then searches each
 * file for those traces. The search runs before the deletion as well, since finding nothing
 * afterwards would otherwise prove nothing.
 */
using System.Text;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Platform;

public sealed class DataDeletionTests
{
    [AvaloniaFact]
    public void Nothing_is_left_of_whoever_deletes_their_data()
    {
        using var game = new TestGame().LaunchAgain().ReachLobby();
        game.Play();
        game.Host.ReportFailure(new InvalidOperationException("A failure of hers."));
        // A damaged database that was put aside counts as player data too.
        File.WriteAllText(Path.Combine(game.Host.BackendFolder, "backend.db.bad"), "damaged once");
        string[] traces =
        [
            game.Facade.GetGameStateMetadataProxy().GetUserId()!, new DeviceIdStorage(game.Host.Preferences).GetDeviceId(),
            new DeviceIdStorage(game.Host.Preferences).GetSecret(), game.Host.Device.UniqueIdentifier, "A failure of hers.", "damaged once", "totalChaptersPlayed",
        ];
        Assert.All(traces, trace => Assert.NotEmpty(FindFilesWith(trace)));

        game.Facade.SendNotification(ResetUserProgressGDPRCommand.ResetUserProgressGDPR);
        game.RunUntil(() => game.Screen.Texts.Contains("It's all gone"));
        // What happens after the deletion, such as a failure, a changed preference or earned
        // diamonds, must not write the traces again.
        game.Host.ReportFailure(new InvalidOperationException("A failure of hers."));
        game.Host.Preferences.Set("window", game.Host.Device.UniqueIdentifier);
        game.EarnDiamonds(1);
        game.RunFor(20);
        Assert.All(traces, trace => Assert.Empty(FindFilesWith(trace)));

        IEnumerable<string> FindFilesWith(string text) => Directory.GetFiles(game.Data, "*", SearchOption.AllDirectories).Where(file =>
        {
            // The game is still running and may hold its files open, so the search shares them for
            // reading and writing.
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // Latin-1 turns each byte into one character, so plain text can also be found in
            // binary files.
            using var reader = new StreamReader(stream, Encoding.Latin1);
            return reader.ReadToEnd().Contains(text, StringComparison.Ordinal);
        });
    }
}
