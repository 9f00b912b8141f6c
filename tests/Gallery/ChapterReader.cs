using System.Globalization;
using Avalonia;
using Avalonia.Media.Imaging;
using Storylamp.Game.Books;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;

namespace Storylamp.Gallery;

/// <summary>
/// Reads a chapter to its end in the game's own windows, and saves a picture of each moment. "story.txt" beside the
/// pictures has their lines as the author wrote them.
/// </summary>
internal sealed class ChapterReader : IDisposable
{
    private static readonly Size Window = new(540, 960);
    private const double FrameSeconds = 1.0 / 20;

    /// <summary>What comes after the last line has arrived by then.</summary>
    private const double SecondsToEnd = 3;

    /// <summary>A moment that takes longer is one that the reader does not get past.</summary>
    private const double LongestMoment = 60;

    private readonly string _folder;
    private readonly DrawnGame _game;
    private readonly StoryAutoPlayer _reader;
    private readonly StreamWriter _text;
    private readonly Range _filmed;
    private string? _place;
    private int _moments;
    private int _frames;
    private double _since;

    private ChapterReader(string folder, string path, string language, Range filmed)
    {
        _folder = folder;
        _filmed = filmed;
        _game = new DrawnGame(language, Window);
        _reader = new StoryAutoPlayer(_game.Facade, new ReaderPath(path).Choose);
        _reader.Read += Keep;
        _text = File.CreateText(Path.Combine(folder, "story.txt"));
    }

    private IFacade Facade => _game.Facade;

    private bool HasEnded => Facade.GetStoryBlockedReasonOrNull() == ParseNextCmdAndContinueCommand.StoryEnded;

    /// <param name="book">The book's id in the lobby, such as "ml1".</param>
    /// <param name="chapter">The chapter's number; those before it are taken as read, on the same path.</param>
    /// <param name="folder">Where the pictures go.</param>
    /// <param name="path">As <see cref="ReaderPath"/> has it.</param>
    /// <param name="language">The code of the language to read in.</param>
    /// <param name="filmed">Which moments are filmed besides, with ten pictures a second.</param>
    public static int Run(string book, string chapter, string folder, string path, string language, Range filmed)
    {
        if (!int.TryParse(chapter, CultureInfo.InvariantCulture, out var number) || EarlierChapters.Load(book, number, language) == null)
        {
            Console.Error.WriteLine($"There is no chapter {chapter} of a book {book}. The first one of the example is: tea1 1");
            return 1;
        }
        HeadlessApp.Build().SetupWithoutStarting();
        Directory.CreateDirectory(folder);
        using var reader = new ChapterReader(folder, path, language, filmed);
        EarlierChapters.Read(reader.Facade, book, number, path, language);
        return reader.Read(book, number) ? 0 : 1;
    }

    public void Dispose()
    {
        _text.Dispose();
        _game.Dispose();
    }

    private bool Read(string book, int chapter)
    {
        Facade.host.Loop.Start(() => Open(book, chapter));
        while (_since < LongestMoment)
        {
            if (HasEnded)
            {
                Wait(SecondsToEnd);
                Keep(0);
                return true;
            }
            Wait(FrameSeconds);
            if (_reader.HasStory)
                _reader.Update(FrameSeconds);
        }
        Console.Error.WriteLine($"The story does not get past this: {Facade.GetStoryBlockedReasonOrNull()}");
        return false;
    }

    private void Wait(double seconds)
    {
        for (var end = _since + seconds; _since < end;)
        {
            _game.Step(FrameSeconds);
            _since += FrameSeconds;
            if (_moments >= _filmed.Start.Value && _moments < _filmed.End.Value && ++_frames % 2 == 0)
                _game.Save(Path.Combine(_folder, $"film{_moments:000}-{_frames / 2:0000}.jpg"), new JpegBitmapEncoderOptions());
        }
    }

    private async Task Open(string book, int chapter)
    {
        await PreparedStory.Register(Facade);
        await PreparedEconomy.LoadRewardWindow(Facade, RewardType.Diamonds);
        Facade.RegisterProxy(new LobbyBookListProxy(Facade));
        Facade.GetPlayerMonetaryDataProxy().proxyData.diamonds = 9000;
        // A book of the exclusive collection would only show its preview if it were bought now.
        var premium = Facade.GetPremiumContentSaveDataProxy();
        premium.InitializeForBook(book);
        premium.AddBoughtChapters(chapter);
        Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = book });
    }

    private void Keep(int answer)
    {
        var story = Facade.GetInkStoryProxy().story;
        if (Facade.GetInkStoryStateProxy().state.currentState == InkStoryStateVO.State.Init)
            return;
        _since = 0;
        if (Facade.GetStoryBackgrounds().GetCurrentBackgroundName() is { } place && place != _place)
            _text.WriteLine($"\n== {_place = place}");
        var name = $"{++_moments:000}.jpg";
        _game.Save(Path.Combine(_folder, name), new JpegBitmapEncoderOptions());
        var line = HasEnded ? "-> END" : story.CurrentText.Trim() + string.Concat(story.CurrentTags.Select(tag => " # " + tag));
        _text.WriteLine($"{name} {line}");
        foreach (var choice in story.CurrentChoices)
            _text.WriteLine($"    {(choice.Index == answer - 1 ? '>' : '*')} {choice.Text}");
    }
}
