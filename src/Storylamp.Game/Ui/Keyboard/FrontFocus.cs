using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>Knows what lies in front and since when, and moves the focus along when another page has come there.</summary>
internal sealed class FrontFocus
{
    /// <summary>So long is a key or a tap still meant for what lay there before.</summary>
    private const double SettleSeconds = 0.35;

    /// <summary>The same for what has come by itself: nobody sees it sooner, and takes back the finger.</summary>
    private const double SurpriseSeconds = 0.5;

    /// <summary>What had the focus may come back that much later than its page, as the icons of the lobby do.</summary>
    private const double ReturnSeconds = 1;

    /// <summary>What the player opens with a tap is there so soon after it.</summary>
    private const double OpenSeconds = 0.25;

    /// <summary>The same where frames are long, as when a window is made and drawn for the first time.</summary>
    private const int OpenFrames = 3;

    /// <summary>So long must a ring have been seen that came with Enter, Space or a digit, before a key pays.</summary>
    private const double OfferSeconds = 1;

    /// <summary>The same for one that the player has led there with an arrow or Tab.</summary>
    private const double StepSeconds = 0.4;

    /// <summary>Who presses Enter or Space again so soon only reads on, and has not looked at what has come.</summary>
    private const double ReadingSeconds = 1.5;

    /// <summary>The same for a reader whose chapter has just ended: Enter may still be meant for its next line.</summary>
    private const double ReaderOfferSeconds = 4;

    /// <summary>Who has gone on pressing for so long where that does not read on has noticed it.</summary>
    private const double InsistingSeconds = 5;

    /// <summary>So long after a key in a chapter has its reader just come to the lobby.</summary>
    private const double ChapterEndSeconds = 15;

    /// <summary>A window that leaves so soon after a tap or a key was closed by the player, who looks for what lay under it.</summary>
    private const double CloseSeconds = 1;

    private const double SecondsBetweenLooks = 0.1;

    private readonly CommonCanvas _canvas;
    private readonly FocusTrail _trail = new();
    private readonly LastTap _tap;
    private FrontPage _page;
    private double _since;
    private bool _isGoneBackTo;
    private double _nextLook;
    private FocusPlace _last;
    private FocusPlace _returning;
    private Matrix? _lastPlace;
    private bool _isLost;
    private (Control? Control, bool IsOffered) _next;
    private Control? _givenBack;
    private (double Time, long Frame) _pressed = (double.NegativeInfinity, long.MinValue / 2);
    private (Control? Window, (double Time, long Frame) Since) _opened;
    private (Control? Control, double Time, double Seconds) _offer;
    private (UIWindow? Window, double Since, bool IsIt) _lookedAt;
    private double _lastReadOn = double.NegativeInfinity;
    private double _lastInChapter = double.NegativeInfinity;
    private double _lastAct = double.NegativeInfinity;

    public FrontFocus(CommonCanvas canvas)
    {
        _canvas = canvas;
        _page = new FrontPage(canvas, null);
        _tap = new LastTap(canvas);
        canvas.EachFrame(Look);
    }

    public FrontPage Page
    {
        get
        {
            Follow();
            return _page;
        }
    }

    /// <summary>Whether what lies in front has been there long enough to be pressed by who does not look.</summary>
    public bool HasSettled
    {
        get
        {
            Follow();
            return Now - _since >= (IsAskedFor || _page.Window?.isHome == true ? SettleSeconds : SurpriseSeconds);
        }
    }

    /// <summary>
    /// Whether the player can have seen it. To a page that others have covered they go back by closing them; where those have
    /// left by themselves, the next tap is still meant for them.
    /// </summary>
    public bool IsKnown => (HasSettled || _isGoneBackTo || _page.Window == null) && !IsBeingCovered;

    /// <summary>Whether the player opened it: with a tap on a button, or with a key on the one with the ring.</summary>
    public bool IsAskedFor { get; private set; }

    /// <summary>Whether a tap is meant for what lies there, wherever that is.</summary>
    public bool TakesTaps => IsKnown && !_tap.IsPriceNew;

    /// <summary>
    /// Whether a tap is meant for what lies there. The player looks for what they have opened with a tap on a button; so there
    /// only the second tap of two quick ones is not, nor one that would pay at once.
    /// </summary>
    public bool TakesTap(Point place, Button? button)
    {
        var (isSecond, pays) = (_tap.IsNear(place), Price.Of(button) != null);
        var isMeant = IsKnown ? !(isSecond && pays && _tap.IsPriceNew) : IsAskedFor && !isSecond && !pays && !IsBeingCovered;
        _lastAct = Now;
        if (isMeant)
            _tap.Take(place);
        else
            _tap.Ignore();
        return isMeant;
    }

    /// <summary>What has the focus, or gets it as soon as it is told what has come.</summary>
    public Control? Focused => _next.Control ?? HasFocus;

    /// <summary>
    /// Whether the player had led the ring to what has the focus, and came back to it without the ring, since it costs something.
    /// </summary>
    public bool IsGivenBack => _givenBack != null && _givenBack == Focused;

    private Control? HasFocus => Manager?.GetFocusedElement() as Control;

    /// <summary>The control with the ring. It loses the ring when it begins to cost something, or something else.</summary>
    public Control? Ringed => Focused is { } control && control.Classes.Contains(":focus-visible")
        && (Price.Of(control) is not { } price || (_last.Control == control && _last.Price == price)) ? control : null;

    /// <summary>
    /// Whether a window has opened over what seems to lie in front, and was not drawn yet. Who left the page now would find it
    /// where they have gone.
    /// </summary>
    private bool IsBeingCovered => _opened.Window is { IsEffectivelyVisible: true } window
        and not CommonClosableWindow { IsLeaving: true }
        && _page.Window != window && _page.Window?.IsVisualAncestorOf(window) != true && IsJustAfter(_opened.Since);

    private FrameLoop Loop => _canvas.Tweens().Loop;

    private double Now => Loop.UnscaledTime;

    private IFocusManager? Manager => TopLevel.GetTopLevel(_canvas)?.FocusManager;

    /// <summary>Gives a control the ring, because the player went there.</summary>
    public void MoveTo(Control control)
    {
        _offer = Price.Of(control) == null ? default : (control, Now, StepSeconds);
        TellAgain(control);
        // What has the focus already must lose it, or no ring appears.
        if (control == HasFocus)
            Manager?.Focus(null);
        if (!control.Focus(NavigationMethod.Tab))
            return;
        _last = new FocusPlace(control, NavigationMethod.Tab, Price.Of(control));
        FocusView.ShowWhole(control);
    }

    /// <summary>
    /// Shows what the next key presses, for who may not know yet that there is a choice. What costs something gets no ring by that.
    /// </summary>
    public void Introduce(Control control)
    {
        if (Price.Of(control) != null)
        {
            Refuse(control);
            return;
        }
        MoveTo(control);
        _offer = (control, Now, StepSeconds);
    }

    /// <summary>Answers a key that may not press a control yet, because it has no ring.</summary>
    public void Refuse(Control control)
    {
        // It gets the ring in a moment.
        if (_next == (control, true))
            return;
        TellAgain(control);
        Prepare(control);
        control.Wobble(degrees: 2);
    }

    /// <summary>
    /// Notes a key, also one that is held, and tells whether it only reads on: whether the player has neither paused since the
    /// window got the keys nor pressed another one there, nor gone on for long.
    /// </summary>
    /// <param name="window">The one in which something is to be chosen for good, if there is one.</param>
    /// <param name="isFirst">Whether it is the first one there that does not only read on.</param>
    public bool IsReadOn(Key key, UIWindow? window, out bool isFirst)
    {
        Follow();
        if (window != _lookedAt.Window)
            _lookedAt = (window, Now, false);
        var readsOn = key is Key.Enter or Key.Space;
        isFirst = !_lookedAt.IsIt;
        // Nobody can have paused before what has come was told.
        var hasSeen = Now - _lastReadOn >= ReadingSeconds || Now - _lookedAt.Since >= InsistingSeconds;
        _lookedAt.IsIt |= !readsOn || (hasSeen && HasSettled && !_canvas.IsAnnouncing());
        isFirst &= _lookedAt.IsIt;
        if (readsOn)
            _lastReadOn = Now;
        _lastAct = Now;
        return !_lookedAt.IsIt;
    }

    /// <summary>Notes a key in a chapter.</summary>
    public void OnRead() => _lastInChapter = Now;

    /// <summary>Notes that a button was pressed, which may open something.</summary>
    public void OnPressed() => (_pressed, _lastAct) = ((Now, Loop.FrameCount), Now);

    /// <summary>Notes a window that opens.</summary>
    public void OnOpened(Control window) => _opened = (window, (Now, Loop.FrameCount));

    /// <summary>
    /// Shows the ring on what costs something, for who has pressed Enter, Space or its digit: Enter or Space then means yes, but
    /// neither at once nor after other keys.
    /// </summary>
    public void Offer(Control control)
    {
        MoveTo(control);
        var isReader = (_page.Window?.isHome == true || (_page.Window?.isQuestion == true && !IsAskedFor)) && Now - _lastInChapter < ChapterEndSeconds;
        _offer = (control, Now, isReader ? ReaderOfferSeconds : OfferSeconds);
    }

    /// <summary>
    /// Gives a control the focus when it is told what the player has chosen, and offers it if it costs something. What has just
    /// been shown has no words yet that tell.
    /// </summary>
    public void OfferSoon(Control control)
    {
        if (!_canvas.IsAnnouncing())
            TellAgain(control);
        Manager?.Focus(null);
        GiveSoon(control, isOffered: true);
    }

    /// <summary>Takes the ring away from whatever has it, because the player has chosen something without it.</summary>
    public void Release()
    {
        Manager?.Focus(null);
        (_next, _last, _offer) = (default, default, default);
    }

    /// <summary>Whether a key may press the control with the ring: one that was offered must have been seen there.</summary>
    public bool Accepts()
    {
        if (_offer.Control == null || _offer.Control != Focused)
            return true;
        if (Now - _offer.Time >= _offer.Seconds)
            return true;
        // Who presses on and on pays for nothing, but gets on where nothing is lost.
        if (Price.Of(_offer.Control) != null || (_page.Window?.isQuestion == true && _offer.Control != _page.FindWayOut(_canvas)))
            _offer.Time = Now;
        return false;
    }

    /// <summary>The player has pressed something else.</summary>
    public void WithdrawOffer()
    {
        if (_offer is { Control: { } control, Seconds: > StepSeconds } && control == Focused && control != _page.FindWayOut(_canvas))
            Prepare(control);
        _offer = default;
    }

    /// <summary>Gives a control the focus without the ring, so that the next step shows it there.</summary>
    public void Prepare(Control? control)
    {
        // What has it already must lose it for that.
        Manager?.Focus(null);
        GiveSoon(control);
    }

    public void OnGotFocus(object? sender, FocusChangedEventArgs e)
    {
        Follow();
        _next = default;
        // When the focused control is hidden, the focus goes somewhere by itself; that is not the player's doing.
        if (e.NavigationMethod != NavigationMethod.Unspecified)
            (_last, _returning, _givenBack) = (new FocusPlace(e.Source as Control, e.NavigationMethod, null), default, null);
    }

    private bool IsJustAfter((double Time, long Frame) moment) =>
        Now - moment.Time < OpenSeconds || Loop.FrameCount - moment.Frame <= OpenFrames;

    private void Look(FrameLoop loop)
    {
        if (loop.UnscaledTime < _nextLook)
            return;
        _nextLook = loop.UnscaledTime + SecondsBetweenLooks;
        Follow();
        AwaitReturning();
        Replace();
        GiveNext();
        if (Focused is { } focused && focused.Classes.Contains(":focus-visible") && Ringed == null)
            Prepare(focused);
        FollowMotion();
    }

    private void Follow()
    {
        var front = FrontPage.Find(_canvas);
        if (front == _page)
            return;
        var last = _last;
        // Between two pages there may be none for a moment.
        if (_page.Window != null)
            _trail.Leave(_page.Page, last.Control == null ? _returning : last);
        (_page, _since, _last, _returning, _next, _givenBack) = (front, Now, default, default, default, null);
        IsAskedFor = IsJustAfter(_pressed);
        _lookedAt = default;
        var returning = default(FocusPlace);
        var wasSeenBefore = front.Window != null && _trail.TryReturn(front.Page, out returning);
        _isGoneBackTo = wasSeenBefore && Now - _lastAct < CloseSeconds;
        if (!wasSeenBefore && front.Page is ClosableWindow)
            front.Page.AnnouncePage();
        var stops = front.GetStops(_canvas);
        if (IsAskedFor && last.Control is { } tab && tab == HasFocus && tab.Parent == returning.Control?.Parent && stops.Contains(tab))
        {
            // Who goes from tab to tab does not go back: the tab keeps the focus, and says which page has come.
            _last = last;
            tab.AnnounceName();
            return;
        }
        if (returning.Control != null && stops.Contains(returning.Control))
        {
            GiveBack(returning);
            return;
        }
        _returning = returning;
        // A page may take the focus while it is still on its way to the front, for a field or with the ring. A bar that nobody went to has neither.
        if (returning.Control == null && Focused is { } focused && stops.Contains(focused)
            && (last.Control == focused || focused is TextBox || focused.Classes.Contains(":focus-visible") || front.Page.IsVisualAncestorOf(focused)))
        {
            if (last.Control == focused)
                _last = last;
            return;
        }
        Manager!.Focus(null);
        // Between two pages, a bar may be all that there is. Who would hear of it has not gone there.
        if (front.Window == null)
            return;
        // Who has taken a gift in the shop, and presses Enter again, is not led on to what is for sale there.
        if (returning.Control is { } gone && stops.Exists(stop => Price.Of(stop) != null))
        {
            _givenBack = FocusStep.FindNearest(gone, stops.Where(stop => Price.Of(stop) == null && !stop.Classes.Contains("primary")));
            GiveSoon(_givenBack);
            return;
        }
        // What has to be filled in comes before the button that waits for it.
        if (front.Window?.mainButton is { IsEffectivelyEnabled: false } && stops.OfType<TextBox>().FirstOrDefault(field => string.IsNullOrEmpty(field.Text)) is { } empty)
        {
            GiveSoon(empty);
            return;
        }
        GiveSoon(front.Window?.mainButton ?? front.FindFirstOfEquals() ?? stops.Find(stop => front.Page.IsVisualAncestorOf(stop) && !FrontPage.IsText(stop)));
    }

    /// <summary>
    /// Moves the focus after what is about to be told. Screen readers that hear of the focus first may find the new words already
    /// there, and take them for old ones.
    /// </summary>
    private void GiveSoon(Control? control, bool isOffered = false)
    {
        _next = (control, isOffered);
        GiveNext();
    }

    /// <summary>Screen readers speak of a control when the focus comes there, and would leave a key without an answer that keeps it.</summary>
    private void TellAgain(Control control)
    {
        if (control == HasFocus)
            control.AnnounceNameAgain();
    }

    private void GiveNext()
    {
        if (_next is not { Control: { } control, IsOffered: var isOffered } || _canvas.IsAnnouncing())
            return;
        _next = default;
        if (isOffered && Price.Of(control) != null)
            Offer(control);
        else
            Manager?.Focus(control);
    }

    private void AwaitReturning()
    {
        if (Now - _since > ReturnSeconds)
            _returning = default;
        if (_returning.Control is not { } control || !_page.GetStops(_canvas).Contains(control))
            return;
        var place = _returning;
        _returning = default;
        GiveBack(place);
    }

    /// <summary>When what had the focus has gone, such as a button that another one has replaced, the page's main button gets it.</summary>
    private void Replace()
    {
        var wasLost = _isLost;
        _isLost = Focused is not { } focused || !_canvas.IsVisualAncestorOf(focused);
        if (_isLost && !wasLost && _page.Window?.mainButton is { } button && _page.GetStops(_canvas).Contains(button))
            GiveSoon(button);
    }

    private void GiveBack(FocusPlace place)
    {
        // What was paid a while ago is not paid again by who only reads on. And the list may stand elsewhere now.
        if (place.Method == NavigationMethod.Tab && Price.Of(place.Control) == null)
        {
            MoveTo(place.Control!);
            return;
        }
        place.Control!.Focus(place.Method == NavigationMethod.Tab ? NavigationMethod.Unspecified : place.Method);
        _givenBack = place.Method == NavigationMethod.Tab ? place.Control : null;
    }

    /// <summary>The ring moves along with its control, but what is cut off at its edges does not.</summary>
    private void FollowMotion()
    {
        var place = Focused is { } focused ? focused.TransformToVisual(_canvas) : null;
        if (place != _lastPlace)
            AdornerLayer.GetAdornerLayer(_canvas)?.InvalidateArrange();
        _lastPlace = place;
    }
}
