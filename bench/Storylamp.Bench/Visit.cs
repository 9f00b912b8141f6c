/*
 * Plays the game from inside its own frame loop: it accepts the agreement, measures a story and
 * the lobby, reads ten chapters, measures notifications and quits. It follows the game through an
 * observer that puts the name of each notification it receives into a set; Hear empties the set
 * and waits for one name. The steps run strictly one after another, because they share that set
 * and the frame measurements. Results leave as lines on standard output.
 */
using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Gallery;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;

namespace Storylamp.Bench;

/// <summary>Somebody inside the running game who plays it and reports what it costs.</summary>
internal sealed class Visit(Facade facade)
{
    private const int Chapters = 10;
    private const double UnitsPerSecond = 3000;

    private readonly HashSet<string> _heard = [];
    private readonly FrameTimes _frames = new(facade.host.Loop);
    private double _direction = 1;

    /// <summary>
    /// The startup hook calls this from a pool thread; Post hands the visit over to the game's
    /// loop.
    /// </summary>
    public void Begin() => facade.host.Loop.Post(() => facade.host.Loop.Start(async () =>
    {
        var observer = new NotificationObserver(facade, LobbyWindowMediator.OnLobbyLoadedEvent, LoadChapterContentsCommand.OnChapterLoadingCompleted);
        observer.onNotificationReceived += notification => _heard.Add(notification.name);
        await PlayThrough();
        // Ending the game also closes its output, which ends the reading loop in MeasuredGame.
        facade.host.Quit!();
    }));

    private async Task PlayThrough()
    {
        await facade.host.Loop.Until(() => facade.host.Buttons.GetButtonById("agreement/ok") != null);
        facade.host.Buttons.GetButtonById("agreement/ok")!.control.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        await Hear(LoadChapterContentsCommand.OnChapterLoadingCompleted);
        var reader = new StoryAutoPlayer(facade);
        // Reported like the others, but the final table has no row for "warming up", so these
        // frames stay out of the printed figures.
        await _frames.Measure("warming up", 8, reader.Update);
        await _frames.Measure("story", 25, reader.Update);
        await Leave();
        await CloseWindows();
        await _frames.Measure("warming up", 5, Scroll);
        await _frames.Measure("lobby", 6, Scroll);
        await ReadManyChapters(reader);
        MeasureNotifications();
    }

    private async Task ReadManyChapters(StoryAutoPlayer reader)
    {
        for (var i = 0; i < Chapters; i++)
        {
            // Fetched anew for each chapter. The index below goes round: with four books, the
            // tenth chapter (i = 9) is of book 1.
            var books = facade.GetLoadedLobbyBooksProxy().books.Where(book => !book.bookManifest.isExclusiveCollectionBook).ToList();
            await Timed("chapter", () =>
            {
                facade.SendNotification(TryPlayingBookCommand.Name,
                    new TryPlayingBookCommand.Config { fullBookId = books[i % books.Count].GetFullId() });
                return Hear(LoadChapterContentsCommand.OnChapterLoadingCompleted);
            });
            await _frames.Measure("warming up", 3, reader.Update);
            await Timed("return", Leave);
            // After the first and the last chapter. The names become "1 chapters" and "10
            // chapters", which is how the table looks them up.
            if (i is 0 or Chapters - 1)
                MeasureMemory($"{i + 1} chapters");
        }
    }

    private static void MeasureMemory(string name)
    {
        // The forced collection comes before the working set is read, so garbage does not count as
        // managed memory.
        var managed = GC.GetTotalMemory(forceFullCollection: true);
        using var process = Process.GetCurrentProcess();
        Figures.Report(name + " managed", managed / 1e6);
        Figures.Report(name, process.WorkingSet64 / 1e6);
    }

    /// <summary>What every message within the game costs, with ten listeners.</summary>
    private void MeasureNotifications()
    {
        const string Name = "Measured";
        const int Count = 1_000_000;
        var received = 0;
        var observers = Enumerable.Range(0, 10).Select(_ => new NotificationObserver(facade, Name)).ToList();
        observers.ForEach(observer => observer.onNotificationReceived += _ => received++);
        var start = TimeProvider.System.GetTimestamp();
        for (var i = 0; i < Count; i++)
            facade.SendNotification(Name);
        // Counts what was sent, not what was received: a million in half a second is 2 million a
        // second, though each has ten listeners.
        Figures.Report("notifications", Count / TimeProvider.System.GetElapsedTime(start).TotalSeconds);
        observers.ForEach(observer => observer.Dispose());
    }

    private async Task Leave()
    {
        facade.SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        facade.SendNotification(EndChapterCommand.UnloadStoryAndGoToLobby, false);
        await Hear(LobbyWindowMediator.OnLobbyLoadedEvent);
    }

    /// <summary>Closes what opened by itself; behind it nobody would scroll.</summary>
    private async Task CloseWindows()
    {
        // Goes back at least once, even if no window is known yet. The two seconds before each
        // check give the next window time to open.
        do
        {
            await facade.host.Loop.Seconds(2);
            facade.SendNotification(ApplicationEvents.BackAreaPressed);
        }
        while (facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
        await facade.host.Loop.Seconds(1);
    }

    private async Task Hear(string notification)
    {
        // An earlier notification of the same name must not end the wait. One that came between
        // the caller's request and this line is forgotten too, so the awaited one has to arrive
        // later.
        _heard.Clear();
        await facade.host.Loop.Until(() => _heard.Contains(notification));
        // It is drawn with the frame that follows.
        await facade.host.Loop.Frames(2);
    }

    private async Task Timed(string name, Func<Task> work)
    {
        // Where the work ends with Hear, the two frames it waits for drawing are part of the time.
        var start = TimeProvider.System.GetTimestamp();
        await work();
        Figures.Report(name, TimeProvider.System.GetElapsedTime(start).TotalSeconds);
    }

    /// <summary>Up and down, as fast as a player flings the page.</summary>
    private void Scroll(double seconds)
    {
        // Looked up on each frame, so no reference to a page that was replaced is kept.
        var page = facade.GetLobbyWindowMediator().window.GetVisualDescendants().OfType<ScrollViewer>().First();
        var end = page.Extent.Height - page.Viewport.Height;
        // A frame of 20 ms moves the page by 60 units. Past either end the direction turns and the
        // offset is clamped, so the next frame moves back.
        var offset = page.Offset.Y + _direction * UnitsPerSecond * seconds;
        if (offset < 0 || offset > end)
            _direction = -_direction;
        page.Offset = new Vector(page.Offset.X, Math.Clamp(offset, 0, end));
    }
}
