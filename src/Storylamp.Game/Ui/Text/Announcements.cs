using Avalonia;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// Tells who hears the screen what happens without the keyboard's doing, such as a line that begins. The window itself is
/// the live region: its name is the one that screen readers speak on every system as soon as it changes.
/// </summary>
public static class Announcements
{
    /// <summary>Each announcement cuts off the one before it, so those of one moment are told together.</summary>
    private const double GatheringSeconds = 0.25;

    /// <summary>Where frames are long, what has just been made needs some of them until it has its words.</summary>
    private const int GatheringFrames = 4;

    /// <summary>How long what leads up to a line waits for it.</summary>
    private const double PatienceSeconds = 2;

    /// <summary>So long after it was told, a page's title is not told again.</summary>
    private const double FreshSeconds = 2;

    /// <summary>So long takes a letter that is spoken.</summary>
    private const double LetterSeconds = 0.08;

    /// <summary>The classes of what a page is called.</summary>
    private static readonly string[] Titles = ["display", "title", "heading"];

    private static readonly AttachedProperty<List<Announcement>?> GatheredProperty =
        AvaloniaProperty.RegisterAttached<Window, TopLevel, List<Announcement>?>("Gathered");

    private static readonly AttachedProperty<double> ToldAtProperty = AvaloniaProperty.RegisterAttached<Window, TopLevel, double>("ToldAt", double.NegativeInfinity);

    private static readonly AttachedProperty<List<Words>> ToldProperty = AvaloniaProperty.RegisterAttached<Window, TopLevel, List<Words>>("Told", []);

    /// <param name="control">Something on the stage.</param>
    /// <param name="text">What to say; may hold markup.</param>
    public static void Announce(this Control control, string text) => Announce(control, () => text, GatheringSeconds);

    /// <summary>Says what a control is called.</summary>
    public static void AnnounceName(this Control control) => Announce(control, NameOf(control));

    /// <summary>Says what a control is called that has the focus already, unless that would cut off what has just been said.</summary>
    public static void AnnounceNameAgain(this Control control) =>
        Announce(control, () => TopLevel.GetTopLevel(control) is not { } window || control.Tweens().Loop.UnscaledTime - window.GetValue(ToldAtProperty) < FreshSeconds
            ? "" : NameOf(control), GatheringSeconds);

    /// <summary>Whether something will be said in a moment.</summary>
    public static bool IsAnnouncing(this Control control) => TopLevel.GetTopLevel(control)?.GetValue(GatheredProperty) != null;

    /// <summary>Says what there is to choose from, with the digits that choose.</summary>
    public static void AnnounceChoices(this Control control, IEnumerable<Control> choices)
    {
        // What has just been made gets its words when it is on the stage.
        foreach (var (index, choice) in choices.Index())
            Announce(control, () => $"{index + 1}: {NameOf(choice)}", GatheringSeconds);
    }

    /// <summary>Says what a page is called that has come. Whoever announces more of it may begin with the title again.</summary>
    public static void AnnounceTitle(this Control page) => Announce(page, () => Read(page, isWhole: false), GatheringSeconds, isFirst: true);

    /// <summary>
    /// Says what a page is called that has come, and what stands on it, if nobody announces anything of it. Of a page without a
    /// button for the one thing to do there, which may be a long list, that is what stands above the first button below its title.
    /// </summary>
    public static void AnnouncePage(this Control page) => Announce(page, () => Read(page, isWhole: true), GatheringSeconds, isFirst: true);

    /// <summary>Says what would be cut off by what comes soon, such as a place before its first line: both are told together.</summary>
    /// <param name="control">Something on the stage.</param>
    /// <param name="text">What to say; may hold markup.</param>
    /// <param name="isTrue">Whether it may be told again; by default it may.</param>
    public static void AnnounceWithNext(this Control control, string text, Func<bool>? isTrue = null) =>
        Announce(control, () => text, PatienceSeconds, isTrue: isTrue);

    /// <summary>
    /// Says what comes by itself while the story goes on, such as a reward. It would cut off the line that is still being spoken;
    /// so that is told again after it, unless it has gone by then. A page is not read out again: whoever wants that finds it there.
    /// </summary>
    /// <param name="control">Something on the stage.</param>
    /// <param name="text">What to say.</param>
    /// <param name="isPatient">Whether it waits a while for the next line.</param>
    public static void AnnounceBesides(this Control control, string text, bool isPatient = false) =>
        Announce(control, () => text, isPatient ? PatienceSeconds : GatheringSeconds, isBesides: true);

    /// <summary>Whether a screen reader runs, and has not finished yet with what there is to tell. Nothing creates the window's peer but these.</summary>
    public static bool IsBeingSpoken(this Control control) => TopLevel.GetTopLevel(control) is { } window
        && ControlAutomationPeer.FromElement(window) != null && (control.IsAnnouncing() || IsUnfinished(window, control.Tweens().Loop.UnscaledTime));

    private static bool IsUnfinished(TopLevel window, double now) =>
        AutomationProperties.GetName(window) is { } last && now - window.GetValue(ToldAtProperty) < last.Length * LetterSeconds;

    /// <summary>
    /// What the page has just said would be cut off. So there is nothing to tell if that began with the title, and else it is told
    /// again, after the title.
    /// </summary>
    private static string Read(Control page, bool isWhole)
    {
        if (TopLevel.GetTopLevel(page) is not { } window)
            return "";
        var parts = SpokenParts.Of(page).Where(part => part.Name != "CloseButton").ToList();
        var label = parts.Find(part => part is TextBlock && Titles.Any(part.Classes.Contains));
        var title = label == null ? "" : string.Join('\n', LinesOf(NameOf(label)));
        if (page.Tweens().Loop.UnscaledTime - window.GetValue(ToldAtProperty) < FreshSeconds && AutomationProperties.GetName(window) is { } last)
        {
            if (last.StartsWith(title))
                return "";
            if (window.GetValue(ToldProperty).Exists(words => page.IsVisualAncestorOf(words.Source.Teller) || words.Source.Teller == page.FindAncestorOfType<UIWindow>()))
                return $"{title}\n{last}";
        }
        if (!isWhole || window.GetValue(GatheredProperty) is not [_])
            return title;
        var hasMain = page.FindAncestorOfType<UIWindow>(includeSelf: true)?.mainButton is { } main && parts.Contains(main);
        var end = hasMain ? -1 : parts.FindIndex(Math.Max(parts.IndexOf(label!), 0), part => part.Focusable);
        return string.Join('\n', parts.Take(end < 0 ? parts.Count : end).Where(part => !part.Focusable && part != label).Select(NameOf).Prepend(title));
    }

    private static string NameOf(Control control) => ControlAutomationPeer.CreatePeerForElement(control).GetName();

    private static void Announce(
        Control control, Func<string> text, double wait, bool isFirst = false, bool isBesides = false, Func<bool>? isTrue = null)
    {
        // What has never been seen yet, as a speaker's first line, does not stand in the window itself.
        if (GameView.GetFacade(control)?.host is not { } host || TopLevel.GetTopLevel(host.Canvas) is not { } window)
            return;
        var gathered = window.GetValue(GatheredProperty) ?? [];
        gathered.Insert(isFirst ? 0 : gathered.Count, new Announcement(control, text, isBesides, isTrue));
        window.SetValue(GatheredProperty, gathered);
        var due = host.Loop.UnscaledTime + wait;
        host.Loop.Start(async () =>
        {
            await host.Loop.Frames(GatheringFrames);
            await host.Loop.Until(() => host.Loop.UnscaledTime >= due);
            if (window.GetValue(GatheredProperty) != gathered)
                return;
            var words = Gather(gathered);
            if (gathered is [{ IsBesides: true }] && IsUnfinished(window, host.Loop.UnscaledTime))
                words.AddRange(window.GetValue(ToldProperty).Where(last => last.Source.CanBeToldAgain));
            Tell(window, words, host.Loop.UnscaledTime);
        });
    }

    /// <summary>A text leaves out what those before it have said, such as the title. But what it says twice itself is told twice.</summary>
    private static List<Words> Gather(List<Announcement> texts) => texts.Aggregate(new List<Words>(), (told, text) =>
        [.. told, .. LinesOf(text.Text()).Where(line => !told.Exists(words => words.Line == line)).Select(line => new Words(text, line))]);

    /// <summary>Labels keep their last two words together with a space that is none to other texts.</summary>
    private static IEnumerable<string> LinesOf(string text) =>
        Markup.Plain(text).Replace('\u00A0', ' ').Split('\n', StringSplitOptions.RemoveEmptyEntries);

    private static void Tell(TopLevel window, List<Words> words, double now)
    {
        var (last, text) = (AutomationProperties.GetName(window), string.Join('\n', words.Select(part => part.Line)));
        window.SetValue(GatheredProperty, null);
        if (string.IsNullOrWhiteSpace(text))
            return;
        window.SetValue(ToldAtProperty, now);
        window.SetValue(ToldProperty, words);
        // Who says the same thing twice is heard twice.
        if (text == last)
            text += " ";
        AutomationProperties.SetLiveSetting(window, AutomationLiveSetting.Assertive);
        AutomationProperties.SetName(window, text);
        ControlAutomationPeer.FromElement(window)?.RaisePropertyChangedEvent(AutomationElementIdentifiers.NameProperty, last, text);
    }

    /// <param name="Teller">What says it.</param>
    /// <param name="Text">Asked for only when it is told.</param>
    /// <param name="IsBesides">Whether it comes while something else may still be spoken.</param>
    /// <param name="IsTrue">Whether it still holds; null for what always does.</param>
    private sealed record Announcement(Control Teller, Func<string> Text, bool IsBesides, Func<bool>? IsTrue)
    {
        /// <summary>A page is not read out again, nor what has gone or has changed since.</summary>
        public bool CanBeToldAgain =>
            Teller is { IsEffectivelyVisible: true } and not ClosableWindow && Teller.IsAttachedToVisualTree() && IsTrue?.Invoke() != false;
    }

    /// <summary>A line that was told.</summary>
    private readonly record struct Words(Announcement Source, string Line);
}
