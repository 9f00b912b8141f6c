using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Gallery;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Tests;

public sealed partial class GalleryTests
{
    public static TheoryData<string> Scenes => [.. Scene.All.Select(scene => scene.Name)];

    [AvaloniaTheory]
    [MemberData(nameof(Scenes))]
    public void Every_scene_can_be_shown_and_sells_nothing_to_who_presses_keys_without_looking(string name)
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => Scene.All.Single(scene => scene.Name == name).Show(game.Facade));
        game.RunFor(0.5);
        AssertThatControlsHaveNames(game.Host.Canvas);
        AssertThatNamesTellApart(game, name);
        AssertThatNumbersSayOfWhat(game.Host.Canvas, name);
        AssertThatArabicLooksRight(game.Host.Canvas);
        AssertThatTextsCanBeRead(game.Host.Canvas);
        AssertThatTextsHaveRoom(game.Host.Canvas);
        Assert.DoesNotContain(game.Log, line => line.StartsWith("Error"));
        Assert.NotEmpty(game.Host.Canvas.uiRoot.Children.Concat(game.Host.Canvas.Children.Skip(1)));
        BlindPlayer.PressKeys(game);
    }

    [AvaloniaFact]
    public void Whoever_chooses_which_story_goes_on_reads_of_each_book_that_differs()
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => SyncScenes.Conflict(game.Facade));
        game.RunFor(0.5);
        Assert.Superset(new HashSet<string> { "Mooring Lights", "The Winter Boat, Berta, Chapter 1 of 3" }, game.Screen.Texts.ToHashSet());
    }

    [Theory]
    [InlineData("ml1", "99")]
    [InlineData("ml1", "two")]
    [InlineData("nobody1", "1")]
    public void A_chapter_that_does_not_exist_is_not_read(string book, string chapter) =>
        Assert.Equal(1, ChapterReader.Run(book, chapter, "", "first", "en", 0..0));

    /// <summary>They leave with the lobby's head, which Tab has long passed when it comes to what lies over the page.</summary>
    [AvaloniaFact]
    public void Tab_reaches_the_icons_over_the_lobby()
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => CalendarScenes.Icons(game.Facade));
        game.RunFor(0.5);
        var heard = new List<string?>();
        for (var step = 0; step < 40; step++)
        {
            game.Screen.Press(PhysicalKey.Tab, frameSeconds: 0.1);
            heard.Add(ControlAutomationPeer.CreatePeerForElement((Control)TopLevel.GetTopLevel(game.Host.Canvas)!.FocusManager!.GetFocusedElement()!).GetName());
        }
        Assert.Contains("A week of gifts", heard);
    }

    /// <summary>Who hears the screen does not see the picture beside a number.</summary>
    [AvaloniaTheory]
    [InlineData("Calendar.WeekBegins", "5 diamonds")]
    [InlineData("PiggyBank.Checkpoint", "30 diamonds")]
    [InlineData("PiggyBank.Checkpoint", "320 of 500 diamonds")]
    [InlineData("Calendar.DayToCome", "Next gift: 13 hours, 59 minutes")]
    [InlineData("Exclusive.ExclusiveGroup", "One Summer Before: 25 diamonds")]
    [InlineData("Exclusive.ExclusivePreview", "One Summer Before: Read: 25 diamonds")]
    [InlineData("Lobby.PreviewBelow", "Mooring Lights: Read on: 1 key")]
    public void An_amount_says_of_what(string scene, string amount)
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => Scene.All.Single(one => one.Name == scene).Show(game.Facade));
        game.RunFor(0.5);
        Assert.Contains(amount, game.Host.Canvas.GetVisualDescendants().OfType<Control>().Select(AutomationProperties.GetName));
    }

    /// <summary>Tab comes to buttons only: all else that they depend on is told with the page.</summary>
    [AvaloniaTheory]
    [InlineData("Subscription.Settings", "\nx2\nKeys come back faster\nx2\nRewards and free keys\nRenews each month until you end it in the store.\n")]
    [InlineData("Calendar.WeekEnds", "\nRomance\nUsually 40 diamonds\nYours for free")]
    [InlineData("Lobby.PreviewBelow", "Ask Mira who paid for her oven.")]
    [InlineData("Chapter.NextChapter", "Chapter 1\nYou come to Saltmere")]
    [InlineData("Offer.ProgressBought", "\nChapters read: 3/9")]
    [InlineData("Retention.RateUs", "How do you like Storylamp?\nYour story waits here.")]
    public void A_page_tells_what_stands_around_its_button(string scene, string words)
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => Scene.All.Single(one => one.Name == scene).Show(game.Facade));
        game.RunFor(0.5);
        game.Screen.ShowFrame();
        game.Screen.ShowFrame();
        game.RunFor(1);
        Assert.Contains(words, game.Screen.Announced);
    }

    /// <summary>
    /// Whoever hears "12" or "13:59:59" does not see the picture beside it: <see cref="SpokenAmount"/> tells of what it is.
    /// </summary>
    private static void AssertThatNumbersSayOfWhat(Control canvas, string scene)
    {
        if (scene.StartsWith("Theme.") || scene.StartsWith("Widget."))
            return;
        foreach (var control in SpokenParts.Of(canvas).Where(control => control.IsEffectivelyVisible))
        {
            var name = ControlAutomationPeer.CreatePeerForElement(control).GetName() ?? "";
            Assert.False(BareNumber().IsMatch(name) || (Countdown().IsMatch(name) && !scene.StartsWith("Developer.")),
                $"\"{name}\" ({control.Name} in {control.FindAncestorOfType<UserControl>()?.GetType().Name}) does not say of what.");
        }
    }

    [GeneratedRegex("^[-+×]?\\d+([.,/:]\\d+)?\\+?$")]
    private static partial Regex BareNumber();

    /// <summary>A time after a date, or in a developer's log, is one of the clock.</summary>
    [GeneratedRegex("(?<!\\d{4} +)\\b\\d+:\\d\\d:\\d\\d")]
    private static partial Regex Countdown();

    /// <summary>
    /// Who goes through the buttons one after the other hears nothing of what stands around them: two that do something else
    /// are called something else. A book may stand on a page twice.
    /// </summary>
    private static void AssertThatNamesTellApart(TestGame game, string scene)
    {
        if (scene.StartsWith("Theme.") || scene.StartsWith("Widget.") || scene.StartsWith("Developer."))
            return;
        var names = game.Screen.TappableButtons.Select(entry => entry.Button)
            .Where(button => button is { Focusable: true } and not CommonBookCoverTemplate)
            .Select(button => ControlAutomationPeer.CreatePeerForElement(button).GetName());
        Assert.Empty(names.GroupBy(name => name).Where(same => same.Count() > 1).Select(same => same.Key));
    }

    /// <summary>For who hears the screen: a number, a picture or the name of a class says nothing.</summary>
    private static void AssertThatControlsHaveNames(Control canvas)
    {
        var controls = canvas.GetVisualDescendants().OfType<Control>().Where(control =>
            control is Button or TextBox && control.IsEffectivelyVisible && control.FindAncestorOfType<UIWindow>() != null);
        foreach (var control in controls)
        {
            var name = ControlAutomationPeer.CreatePeerForElement(control).GetName() ?? "";
            Assert.True(
                name.Any(char.IsLetter) && !name.StartsWith("Avalonia.") && name != "Button",
                $"The control {control.Name} {ButtonId.GetId(control)} in {control.FindAncestorOfType<UIWindow>()!.GetType().Name} is called \"{name}\".");
            Assert.True(
                Price.Of(control) == null || Price.GetIsLoss(control) || name.Any(char.IsDigit), $"\"{name}\" does not say what it costs: {Price.Of(control)}");
            Assert.True(
                control is not ToggleButton || control.Focusable || control.FindAncestorOfType<Button>() == null,
                $"Nobody hears whether {name} is on: the button around it has the focus.");
        }
    }

    /// <summary>In a window of 360 x 640 pixels, three units of the stage are one pixel.</summary>
    private static void AssertThatTextsCanBeRead(Control canvas)
    {
        const double smallest = 11 * 3;
        foreach (var text in canvas.GetVisualDescendants().OfType<TextBlock>().Where(text => text.IsEffectivelyVisible && text.FindAncestorOfType<UIWindow>() != null))
        {
            var scale = text.GetVisualAncestors().OfType<Viewbox>().Select(box => box.Child!.RenderTransform?.Value.M11 ?? 1).Aggregate(1.0, (all, one) => all * one);
            var sizes = (text.Inlines ?? []).Select(inline => inline.FontSize).Append(text.FontSize);
            Assert.True(
                sizes.Min() * scale >= smallest,
                $"\"{text.Inlines?.Text ?? text.Text}\" in {text.FindAncestorOfType<UIWindow>()!.GetType().Name} has letters of {sizes.Min() * scale}.");
        }
    }

    /// <summary>A text that is wider than its room, by more than one sees, runs over the edge of what it stands on.</summary>
    private static void AssertThatTextsHaveRoom(Control canvas)
    {
        var texts = canvas.GetVisualDescendants().OfType<TextBlock>().Where(text => text.IsEffectivelyVisible && text.FindAncestorOfType<UIWindow>() != null);
        Assert.All(texts, text => Assert.True(
            text.TextLayout.Width <= text.Bounds.Width + 3,
            $"\"{text.Inlines?.Text ?? text.Text}\" in {text.FindAncestorOfType<UIWindow>()!.GetType().Name} needs {text.TextLayout.Width} and has {text.Bounds.Width}."));
    }

    /// <summary>
    /// A tick is no arrow: it stays as it is where all else is mirrored. And Arabic has no medium letters:
    /// once some were asked for, the bold ones would be thin as well until the game ends.
    /// </summary>
    private static void AssertThatArabicLooksRight(Control canvas)
    {
        var tick = Application.Current!.FindResource("CheckIcon");
        var controls = canvas.GetVisualDescendants().ToList();
        Assert.All(
            controls.OfType<PathIcon>().Where(icon => icon.Data == tick),
            icon => Assert.True(icon.IsSet(Visual.FlowDirectionProperty), $"The tick in {icon.FindAncestorOfType<UserControl>()} is mirrored."));
        Assert.DoesNotContain(controls.OfType<TextBlock>(), text => text.FontWeight == FontWeight.Medium);
    }
}
