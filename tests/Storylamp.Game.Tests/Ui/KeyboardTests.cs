/*
 * Checks where keys and taps go while windows open, close and come back, when a price may be paid,
 * and what a screen reader is told. Open builds a probe window, points the shared panel field at
 * its buttons and has their clicks write names into a list, which the tests compare as a whole.
 * Press and Tap are for a player who takes time, while the AtOnce forms follow directly on what
 * came before. The waits between steps are therefore part of what is tested.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Storylamp.Gallery;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class KeyboardTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly List<string> _clicked = [];
    /// <summary>
    /// Replaced by each call of Open, so it holds the buttons of the window opened last. A test
    /// that needs a button of an earlier window has to take it before opening the next.
    /// </summary>
    private WrapPanel _buttons = new();

    public KeyboardTests() => _game.Screen.Update();

    /// <summary>
    /// Nothing focused comes through as null in spite of the type, so a test that reads its classes
    /// then fails with an exception.
    /// </summary>
    private Control Focused => (Control)TopLevel.GetTopLevel(_game.Host.Canvas)!.FocusManager!.GetFocusedElement()!;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void The_window_in_front_has_the_keyboard_and_what_lies_behind_gets_it_back()
    {
        Open("page", "first", "second");
        Press(PhysicalKey.Tab, PhysicalKey.Tab, PhysicalKey.Enter);
        var question = Open("question", "yes");
        // With a single button, the second Tab has to stay inside the question. If it reached the
        // page behind, "yes" would not be clicked twice.
        Press(PhysicalKey.Tab, PhysicalKey.Tab, PhysicalKey.Enter, PhysicalKey.Space);
        question.Close();
        _game.RunFor(1);
        // No Tab comes before this Enter: the page must have given the focus back to "second" by
        // itself.
        Press(PhysicalKey.Enter);
        Assert.Equal(["second", "yes", "yes", "second"], _clicked);
    }

    [AvaloniaFact]
    public void Enter_presses_the_one_primary_button_but_not_at_once()
    {
        Open("page", "other");
        Open("question", "no", "*yes");
        // Only the 0.2 seconds inside Open have passed, so this Enter may still have been meant
        // for the page and is ignored.
        _game.Screen.PressAtOnce(PhysicalKey.Enter);
        Assert.Empty(_clicked);
        Press(PhysicalKey.Enter);
        Assert.Equal(["yes"], _clicked);
    }

    [AvaloniaFact]
    public void What_costs_something_is_pressed_only_where_the_player_has_moved_the_ring()
    {
        Open("offer", "no", "*buy");
        Price.SetIsOne(_buttons.Children[1], true);
        Press(PhysicalKey.Enter, PhysicalKey.Space);
        Assert.Empty(_clicked);
        // One Tab lands on "buy" although "no" stands before it. On a page without a primary
        // button, the first Tab goes to the first button instead.
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        Assert.Equal(["buy"], _clicked);
    }

    [AvaloniaFact]
    public void Nobody_pays_with_a_key_that_comes_with_the_ring_or_with_another_one()
    {
        Open("offer", "no", "*buy");
        Price.SetIsOne(_buttons.Children[1], true);
        Press(PhysicalKey.Tab);
        // The ring has come with the Tab just before, and nobody can have seen it yet, so Enter
        // does not pay. A second later the ring is old enough, but Enter with Control is another
        // key and is refused too.
        _game.Screen.PressAtOnce(PhysicalKey.Enter);
        _game.RunFor(1);
        _game.Screen.PressAtOnce(PhysicalKey.Enter, RawInputModifiers.Control);
        Assert.Empty(_clicked);
        Press(PhysicalKey.Enter);
        Assert.Equal(["buy"], _clicked);
    }

    [AvaloniaFact]
    public void On_a_page_that_the_player_opened_Enter_shows_the_ring_on_a_price_and_means_it_only_when_that_was_seen()
    {
        Open("page", "open");
        var opener = (Button)_buttons.Children[0];
        var offer = Open("offer", "no", "*buy").window;
        Price.SetIsOne(_buttons.Children[1], true);
        offer.IsVisible = false;
        _game.RunFor(1);
        // The offer comes back by itself here, not through anything the player pressed. Enter then
        // pays nothing, not even the second time after a pause.
        offer.IsVisible = true;
        _game.RunFor(1);
        Press(PhysicalKey.Enter);
        _game.RunFor(1.1);
        Press(PhysicalKey.Enter);
        Assert.Empty(_clicked);
        offer.IsVisible = false;
        // From here on the offer is opened by the player's own Enter on the page. That is the
        // difference from the part above, and it lets the next Enter bring the ring to the price.
        opener.Click += (_, _) => offer.IsVisible = true;
        _game.RunFor(1);
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        _game.RunFor(1);
        // Takes out the "open" that the opener has just recorded, so that the checks below see the
        // offer alone.
        _clicked.Clear();
        Press(PhysicalKey.Enter);
        Assert.Equal(_buttons.Children[1], Focused);
        Assert.Contains(":focus-visible", Focused.Classes);
        // Hammering on Enter must not pay, however often the key comes.
        for (var i = 0; i < 10; i++)
            Press(PhysicalKey.Enter);
        _game.RunFor(1.1);
        // The pause of 1.1 seconds would be enough by itself, but the other key in between starts
        // the wait again. Only after one more pause does Enter buy.
        Press(PhysicalKey.Digit9, PhysicalKey.Enter);
        Assert.Empty(_clicked);
        _game.RunFor(1.1);
        Press(PhysicalKey.Enter);
        Assert.Equal(["buy"], _clicked);
    }

    [AvaloniaFact]
    public void Between_equal_buttons_Enter_shows_the_ring_on_the_first_and_presses_it_only_when_that_was_seen()
    {
        Open("page", "open");
        var opener = (Button)_buttons.Children[0];
        // Two primary buttons mean that neither is the one that Enter stands for, so the first
        // Enter may only show where it would go.
        var choice = Open("choice", "*one", "*other").window;
        choice.IsVisible = false;
        opener.Click += (_, _) => choice.IsVisible = true;
        _game.RunFor(1);
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        _game.RunFor(2);
        _clicked.Clear();
        Press(PhysicalKey.Enter);
        Assert.Equal(_buttons.Children[0], Focused);
        Assert.Contains(":focus-visible", Focused.Classes);
        // Comes directly after the ring has appeared, and so presses nothing. The same key after
        // 1.1 seconds does.
        Press(PhysicalKey.Enter);
        Assert.Empty(_clicked);
        _game.RunFor(1.1);
        Press(PhysicalKey.Enter);
        Assert.Equal(["one"], _clicked);
    }

    /// <summary>Otherwise who cancels a purchase, and presses Enter again, buys something else.</summary>
    [AvaloniaTheory]
    [InlineData("*one", "*other")]
    [InlineData("*one", "other")]
    public void Enter_offers_the_price_that_the_focus_came_back_to(params string[] names)
    {
        var shop = OpenFrom("shop", names);
        foreach (var button in _buttons.Children)
            Price.SetIsOne(button, true);
        // Kept now, since opening the sheet replaces the panel field.
        var other = _buttons.Children[1];
        Press(PhysicalKey.Tab, PhysicalKey.Tab, PhysicalKey.Tab);
        // Where the Tabs begin depends on which buttons are primary, so the test goes on until the
        // focus is on the second button instead of counting steps. It would not end if that button
        // could not be reached.
        while (Focused != other)
            Press(PhysicalKey.Tab);
        var sheet = Open("sheet", "cancel");
        ((Button)_buttons.Children[0]).Click += (_, _) => sheet.window.IsVisible = false;
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        _game.RunFor(2);
        Assert.True(shop.IsVisible);
        _clicked.Clear();
        // The focus is back on the price from before the sheet, but this Enter only offers it.
        // Paying takes another Enter after the pause.
        Press(PhysicalKey.Enter);
        Assert.Equal(other, Focused);
        Assert.Empty(_clicked);
        _game.RunFor(1.1);
        Press(PhysicalKey.Enter);
        Assert.Equal(["other"], _clicked);
    }

    /// <summary>
    /// Three ways to have no button that a key may press directly: a question, even with one
    /// primary button; no primary button; and two of them. In each case the first key shows the
    /// ring and has "OK" spoken, and the second presses.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter, true, "*OK", "Cancel")]
    [InlineData(PhysicalKey.Enter, false, "OK", "Cancel")]
    [InlineData(PhysicalKey.Space, false, "*OK", "*Cancel")]
    public void Where_no_button_is_the_one_to_press_a_key_says_what_has_the_focus_and_the_next_one_presses_it(PhysicalKey key, bool isQuestion, params string[] names)
    {
        Open("question", names).window.isQuestion = isQuestion;
        _game.RunFor(3);
        Press(key);
        Assert.Contains(":focus-visible", Focused.Classes);
        _game.RunFor(0.5);
        Assert.Equal("OK", _game.Screen.Announced?.Trim());
        Assert.Empty(_clicked);
        _game.RunFor(1.1);
        Press(key);
        Assert.Equal(["OK"], _clicked);
    }

    /// <param name="secondsToMake">How long everything stands still while the page is made.</param>
    [AvaloniaTheory]
    [InlineData(0)]
    [InlineData(0.5)]
    public void What_a_tap_has_opened_takes_the_next_one_unless_that_is_a_double_tap_or_pays(double secondsToMake)
    {
        Open("page", "other", "open");
        var opener = (Button)_buttons.Children[1];
        var offer = Open("offer", "free", "under the finger", "buy").window;
        Price.SetIsOne(_buttons.Children[2], true);
        offer.IsVisible = false;
        opener.Click += (_, _) =>
        {
            // Moves the clock on inside the click, as if making the page had taken that long. The
            // time for a double tap must not run out while the player sees nothing new.
            _game.Clock.Advance(TimeSpan.FromSeconds(secondsToMake));
            offer.IsVisible = true;
        };
        _game.RunFor(1);
        _game.Screen.Tap(opener);
        _game.Step();
        // This button has the same place in its panel as the opener had, so a tap here could be
        // the second half of a double tap. The price is refused as well, but "free" lies
        // elsewhere, costs nothing and is taken at once.
        _game.Screen.TapAtOnce(_buttons.Children[1]);
        _game.Screen.TapAtOnce(_buttons.Children[2]);
        Assert.Equal(["open"], _clicked);
        _game.Screen.TapAtOnce(_buttons.Children[0]);
        Assert.Equal(["open", "free"], _clicked);
    }

    /// <summary>It gives way under the finger, and is smaller then than when it was pressed.</summary>
    [AvaloniaFact]
    public void A_slow_tap_on_the_edge_of_a_button_counts()
    {
        Open("page", "*wide");
        var button = _buttons.Children[0];
        (_buttons.Width, _buttons.ItemWidth) = (900, 900);
        _game.RunFor(1);
        // With a width of 900 this is 8 - 450 = -442 from the middle, only 8 units inside the left
        // edge. Once the button shrinks, the finger is outside what is drawn, and the click still
        // has to count.
        _game.Screen.Tap(button, new Vector(8 - button.Bounds.Width / 2, 0));
        Assert.Equal(["wide"], _clicked);
        _game.Screen.Drag(button, new Vector(1, 0), steps: 12, new Vector(8 - button.Bounds.Width / 2, 0));
        Assert.Equal(["wide", "wide"], _clicked);
    }

    /// <summary>Some tap again only half a second later, or go on tapping.</summary>
    [AvaloniaTheory]
    [InlineData(true, 0.5)]
    [InlineData(false, 0.5)]
    [InlineData(true, 0.3, 0.3, 0.3)]
    public void A_price_that_has_come_under_the_finger_is_not_paid_before_it_was_seen(bool comesWithWindow, params double[] pauses)
    {
        Open("page", "subscribe");
        var opener = (Button)_buttons.Children[0];
        var offer = Open("offer", "buy");
        // Either the price comes in a new window, or the tapped button itself turns into one. In
        // the second case it costs nothing at first, or the opening tap would be refused.
        var price = comesWithWindow ? (Button)_buttons.Children[0] : opener;
        Price.SetIsOne(price, comesWithWindow);
        offer.window.IsVisible = false;
        opener.Click += (_, _) =>
        {
            offer.window.IsVisible = comesWithWindow;
            Price.SetIsOne(price, true);
        };
        _game.RunFor(1);
        _game.Screen.Tap(opener);
        foreach (var pause in pauses)
        {
            // In the case with three pauses the last tap comes 0.9 seconds after the price and
            // still must not pay.
            _game.RunFor(pause);
            _game.Screen.TapAtOnce(price);
        }
        Assert.Equal(["subscribe"], _clicked);
        _game.RunFor(0.7);
        _game.Screen.TapAtOnce(price);
        // Only the count is compared, because the second name is "buy" or "subscribe" depending on
        // which button became the price.
        Assert.Equal(2, _clicked.Count);
    }

    /// <param name="words">What the page says itself, with its title or without.</param>
    /// <param name="wait">How much later than its words the page comes to the front.</param>
    [AvaloniaTheory]
    [InlineData("Really?\nIt costs a key.", 0)]
    [InlineData("Really?\nIt costs a key.", 1)]
    [InlineData("It costs a key.", 0)]
    [InlineData("It costs a key.", 1)]
    public void Who_hears_the_screen_is_told_which_page_has_come_but_not_when_it_comes_back(string words, double wait)
    {
        // The button's own text has the class of a title too. What is announced below must be the
        // title of the page, not this "60".
        Open("page", "open");
        ((Button)_buttons.Children[0]).Content = new TextBlock { Classes = { "title" }, Text = "60" };
        AddTitle("A week of gifts");
        Look();
        Assert.Equal("A week of gifts", _game.Screen.Announced);
        var question = Open("question", "yes");
        AddTitle("Really?");
        // The words may repeat the title or leave it out. Either way it has to be spoken once, in
        // front of the rest.
        _buttons.Announce(words);
        _game.RunFor(wait);
        Look();
        Assert.Equal("Really?\nIt costs a key.", _game.Screen.Announced);
        // The page behind is in front again but was already told, so the last announcement stays
        // as it was.
        question.Close();
        Look();
        Assert.Equal("Really?\nIt costs a key.", _game.Screen.Announced);

        void AddTitle(string title) => _buttons.Children.Add(new TextBlock { Classes = { "title" }, Text = title });
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_again_which_page_has_come_when_it_is_opened_again()
    {
        var told = new List<string?>();
        TopLevel.GetTopLevel(_game.Host.Canvas)!.PropertyChanged += (_, change) =>
        {
            // Avalonia reports a property only when its value changes, so the same title twice in
            // a row would be heard once if nothing told the two apart. Trim removes blanks around
            // the words before they are compared.
            if (change.Property == AutomationProperties.NameProperty)
                told.Add(_game.Screen.Announced?.Trim());
        };
        for (var time = 0; time < 2; time++)
        {
            var page = Open("page", "close");
            _buttons.Children.Add(new TextBlock { Classes = { "title" }, Text = "A week of gifts" });
            Look();
            _game.RunFor(3);
            page.Close();
            Look();
        }
        // Two entries also mean that closing the page announced nothing.
        Assert.Equal(["A week of gifts", "A week of gifts"], told);
    }

    /// <summary>Screen readers that hear of the focus first can take the words for old ones, and keep silent.</summary>
    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_which_page_has_come_before_the_focus_goes_there()
    {
        Open("page", "read on");
        Look();
        var window = TopLevel.GetTopLevel(_game.Host.Canvas)!;
        // Announcements and focus changes go into one list, since their order is what counts. The
        // first page is opened and looked at before the handlers are added, so it leaves nothing
        // here.
        var heard = new List<string?>();
        window.PropertyChanged += (_, change) =>
        {
            if (change.Property == AutomationProperties.NameProperty)
                heard.Add(_game.Screen.Announced);
        };
        // A focus on anything but a button with plain text would add null, and the comparison
        // would fail.
        window.AddHandler(InputElement.GotFocusEvent, (_, e) => heard.Add((e.Source as Button)?.Content as string));
        Open("question", "yes");
        _buttons.Children.Insert(0, new TextBlock { Classes = { "title" }, Text = "Really?" });
        Look();
        Assert.Equal(["Really?", "yes"], heard);
    }

    /// <summary>A reward comes by itself, and cuts off what is still being spoken.</summary>
    [AvaloniaTheory]
    [InlineData(false, "5 diamonds\nIt costs a key, and there is no way back from there.")]
    [InlineData(true, "5 diamonds")]
    public void What_was_cut_off_is_told_again_unless_its_window_has_closed(bool isClosed, string expected)
    {
        Open("page", "read on");
        // The reward is announced later by this page, which then lies behind the question, so it
        // has to be kept before Open replaces the field.
        var page = _buttons;
        Look();
        var question = Open("question", "yes");
        _buttons.Announce("It costs a key, and there is no way back from there.");
        _game.RunFor(0.5);
        if (isClosed)
            question.Close();
        _game.RunFor(0.5);
        // Comes one second after the long sentence began. While the question is open its sentence
        // is added again after the reward; once it has closed, the reward stands alone.
        page.AnnounceBesides("5 diamonds");
        _game.RunFor(0.5);
        Assert.Equal(expected, _game.Screen.Announced);
    }

    /// <summary>Whoever takes a gift from a long page knows what stands there, and can read it again.</summary>
    [AvaloniaFact]
    public void A_page_is_not_read_out_again_after_what_it_has_brought()
    {
        Open("week", "*take it");
        _buttons.Children.Insert(0, new TextBlock { Classes = { "title" }, Text = "A week of gifts" });
        _buttons.Children.Insert(1, new TextBlock { Text = "A key today, and each day until Sunday something else" });
        Look();
        Assert.StartsWith("A week of gifts\nA key today", _game.Screen.Announced);
        // The addition comes from the very page whose text was being read, so unlike the words of
        // another window that text is not repeated after it.
        _buttons.AnnounceBesides("1 key");
        _game.RunFor(0.5);
        Assert.Equal("1 key", _game.Screen.Announced);
    }

    /// <summary>
    /// Tab has no other button to go to, and Enter may not pay yet. In both cases the name is
    /// spoken, so that the player does not take the key for lost.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.Tab, false)]
    [InlineData(PhysicalKey.Enter, true)]
    public void A_key_that_leaves_the_focus_where_it_is_says_where_that_is(PhysicalKey key, bool isPrice)
    {
        Open("page", "*take it");
        Price.SetIsOne(_buttons.Children[0], isPrice);
        _game.RunFor(1);
        Press(key);
        _game.RunFor(0.5);
        Assert.Equal("take it", _game.Screen.Announced);
        Assert.Empty(_clicked);
    }

    [AvaloniaFact]
    public void The_ring_leaves_a_button_that_begins_to_cost_something_else()
    {
        Open("wheel", "spin");
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        // The ring was put there while the button cost nothing, so it no longer counts as consent.
        // Changing the text of a price has the same effect further down, and each time a new Tab
        // is needed.
        Price.SetIsOne(_buttons.Children[0], true);
        Press(PhysicalKey.Enter);
        Assert.Equal(["spin"], _clicked);
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        ((Button)_buttons.Children[0]).Content = "twice the price";
        Press(PhysicalKey.Enter);
        // The list still says "spin" after the text has changed, because the click handler
        // remembers the name given to Open.
        Assert.Equal(["spin", "spin"], _clicked);
    }

    [AvaloniaFact]
    public void What_was_paid_once_is_not_paid_again_when_its_window_returns_with_the_same_price()
    {
        var call = Open("call", "answer");
        Price.SetIsOne(_buttons.Children[0], true);
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        call.window.IsVisible = false;
        // Another window comes and goes in between, so that the call really returns to the front.
        // The ring from the first payment must not come back with it.
        Open("story", "read on").window.IsVisible = false;
        call.window.IsVisible = true;
        Press(PhysicalKey.Enter, PhysicalKey.Space);
        Assert.Equal(["answer"], _clicked);
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        Assert.Equal(["answer", "answer"], _clicked);
    }

    [AvaloniaFact]
    public void A_window_that_has_just_come_takes_nothing_that_was_meant_for_what_lay_there()
    {
        Open("page", "read on");
        _game.RunFor(1);
        var offer = Open("offer", "buy");
        // The window is 0.2 seconds old. Neither the tap nor Escape may have been meant for it, so
        // it neither sells nor closes, while an unhurried tap does buy.
        _game.Screen.TapAtOnce(_buttons.Children[0]);
        _game.Screen.PressAtOnce(PhysicalKey.Escape);
        Assert.True(offer.window.IsVisible);
        Assert.Empty(_clicked);
        _game.Screen.Tap(_buttons.Children[0]);
        Assert.Equal(["buy"], _clicked);
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_lay_under_a_window_takes_the_next_tap_only_if_the_player_has_closed_that(bool isClosedByPlayer)
    {
        Open("page", "book");
        Press(PhysicalKey.F1);
        var offer = Open("offer", "close").window;
        ((Button)_buttons.Children[0]).Click += (_, _) => offer.IsVisible = false;
        Press(PhysicalKey.F1);
        _game.RunFor(5);
        // Either the player's tap hides the offer, or the line below does it as the game would.
        // After a tap that line changes nothing.
        if (isClosedByPlayer)
            _game.Screen.Tap(_buttons.Children[0]);
        offer.IsVisible = false;
        _game.RunFor(0.15);
        // When the window went by itself, a tap now could still be meant for it, so the page
        // waits. Half a second later it takes taps in both cases.
        Assert.Equal(isClosedByPlayer, _game.Host.Canvas.TakesTaps);
        _game.RunFor(0.5);
        Assert.True(_game.Host.Canvas.TakesTaps);
    }

    [AvaloniaFact]
    public void A_button_that_was_only_tapped_does_not_keep_the_keys()
    {
        Open("page", "other", "*main");
        _game.Screen.Tap(_buttons.Children[0]);
        // The tap left no ring on "other", so Space goes to the primary button.
        Press(PhysicalKey.Space);
        Assert.Equal(["other", "main"], _clicked);
    }

    /// <summary>
    /// The panel is 400 wide with items of 200, which makes two rows: a b, then c d. Tab starts at
    /// a; to its left there is nothing, so it stays.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.ArrowRight, "b")]
    [InlineData(PhysicalKey.ArrowDown, "c")]
    [InlineData(PhysicalKey.ArrowLeft, "a")]
    public void Arrows_go_to_the_nearest_control_on_their_way(PhysicalKey arrow, string expected)
    {
        Open("page", "a", "b", "c", "d");
        Press(PhysicalKey.Tab, arrow, PhysicalKey.Enter);
        Assert.Equal([expected], _clicked);
    }

    [AvaloniaFact]
    public void Where_one_reads_from_the_right_the_arrows_still_go_where_they_point()
    {
        Open("page", "a", "b");
        _buttons.FlowDirection = FlowDirection.RightToLeft;
        // Read from the right, a stands on the right and b to its left. ArrowRight therefore finds
        // nothing and a is pressed, and ArrowLeft leads to b.
        Press(PhysicalKey.Tab, PhysicalKey.ArrowRight, PhysicalKey.Enter, PhysicalKey.ArrowLeft, PhysicalKey.Enter);
        Assert.Equal(["a", "b"], _clicked);
    }

    /// <summary>
    /// The large picture touches or surrounds much of what lies around it, so plain distance would
    /// choose it too often. From "lower" nothing else lies to the right, and only then is the
    /// picture the answer. "last" begins at 1010, 10 above the end of "all", and still counts as
    /// below it.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("right", PhysicalKey.ArrowLeft, "left")]
    [InlineData("left", PhysicalKey.ArrowRight, "right")]
    [InlineData("lower", PhysicalKey.ArrowRight, "picture")]
    [InlineData("lower", PhysicalKey.ArrowUp, "left")]
    [InlineData("play", PhysicalKey.ArrowDown, "below")]
    [InlineData("picture", PhysicalKey.ArrowDown, "play")]
    [InlineData("all", PhysicalKey.ArrowDown, "last")]
    public void Icons_over_a_large_picture_come_before_it(string from, PhysicalKey arrow, string expected)
    {
        Open("page");
        var (list, picture, icons) = (new Canvas { Height = 1100 }, new Canvas { Width = 1000, Height = 900 }, new Canvas());
        Put(list, "picture", new Rect(0, 0, 1000, 900)).Content = picture;
        Put(list, "below", new Rect(20, 920, 200, 50));
        Put(list, "all", new Rect(900, 980, 80, 40));
        Put(list, "last", new Rect(20, 1010, 200, 70));
        Put(picture, "play", new Rect(20, 780, 960, 100));
        // As in the lobby, one icon scrolls with the picture and the others lie over it.
        Put(picture, "right", new Rect(880, 20, 100, 100));
        Put(icons, "left", new Rect(20, 20, 100, 100));
        Put(icons, "lower", new Rect(20, 200, 100, 100));
        (_buttons.Width, _buttons.ItemWidth, _buttons.ItemHeight) = (1000, 1000, 1100);
        _buttons.Children.Add(new Panel { Children = { new ScrollViewer { Content = list }, icons } });
        // Goes by name, so that the cases do not depend on the order of Tab. A name that cannot be
        // reached would keep this loop running.
        do
            Press(PhysicalKey.Tab);
        while (Focused.Name != from);
        Press(arrow, PhysicalKey.Enter);
        Assert.Equal([expected], _clicked);
    }

    [AvaloniaFact]
    public void What_comes_back_later_than_its_page_still_gets_the_keyboard_back()
    {
        Open("page", "first", "icon");
        var icon = _buttons.Children[1];
        Press(PhysicalKey.Tab, PhysicalKey.Tab);
        var question = Open("question", "yes");
        Press(PhysicalKey.Tab);
        // Hidden before the question closes, so the focus cannot go straight back to it. A key is
        // pressed in the gap as well, and even then the icon, not "first", has to get the keyboard
        // once it is seen again.
        icon.IsVisible = false;
        question.Close();
        _game.RunFor(0.2);
        Press(PhysicalKey.F1);
        icon.IsVisible = true;
        Press(PhysicalKey.Enter);
        Assert.Equal(["icon"], _clicked);
    }

    [AvaloniaTheory]
    [InlineData("Pass.InPreview")]
    [InlineData("Offer.MissingDiamondsWithSubscription")]
    public void Tab_goes_to_all_that_can_be_tapped_and_brings_it_to_sight(string scene)
    {
        _game.Run(() => Scene.All.Single(one => one.Name == scene).Show(_game.Facade));
        _game.RunFor(1);
        var left = Tappable().ToHashSet();
        // Twenty steps have to be enough for all buttons of a scene, or some remain in the set.
        // What can be tapped is asked again after each step, because a control that was out of
        // sight must have been scrolled into view by then.
        for (var i = 0; i < 20; i++)
        {
            Press(PhysicalKey.Tab);
            _game.RunFor(1);
            Assert.Contains(Focused, Tappable());
            left.Remove(Focused);
        }
        Assert.Empty(left);
    }

    /// <summary>Some buttons hold nothing for now, such as a counter of tickets that the player has none of.</summary>
    [AvaloniaFact]
    public void Every_step_shows_the_ring_on_something_that_is_seen()
    {
        _game.Run(() => Scene.All.Single(one => one.Name == "Calendar.MissedDay").Show(_game.Facade));
        _game.RunFor(1);
        // Tab comes first to bring out the ring, and the arrows then go on from wherever the step
        // before has ended.
        foreach (var key in (PhysicalKey[])[PhysicalKey.Tab, PhysicalKey.ArrowUp, PhysicalKey.ArrowLeft, PhysicalKey.ArrowRight, PhysicalKey.ArrowDown])
        {
            Press(key);
            Assert.Contains(":focus-visible", Focused.Classes);
            Assert.Contains(Focused, Tappable());
        }
    }

    /// <summary>
    /// Read anew at each call, as scrolling and closing change the answer. A test that needs the
    /// state of one moment has to copy it.
    /// </summary>
    private IEnumerable<Control> Tappable() => _game.Screen.TappableButtons.Select(button => button.Button);

    /// <summary>Opens a window with buttons; a star marks the primary one.</summary>
    private ProbeWindowMediator Open(string name, params string[] buttons)
    {
        var window = new ProbeWindow();
        ((Border)window.closable.Child!).Child = _buttons = new WrapPanel { Width = 400, ItemWidth = 200, ItemHeight = 100 };
        foreach (var text in buttons)
        {
            var button = new Button { Content = text.TrimStart('*'), Classes = { text.StartsWith('*') ? "primary" : "text" } };
            // Added before any handler of a test, so the name is already recorded when such a
            // handler opens or hides a window.
            button.Click += (_, _) => _clicked.Add(text.TrimStart('*'));
            _buttons.Children.Add(button);
        }
        _game.Host.Canvas.uiRoot.Children.Add(window);
        var mediator = new ProbeWindowMediator(name, window, _game.Facade);
        mediator.Show();
        // Long enough for the window to be there, but short enough that it still counts as new for
        // the tests of hurried keys and taps.
        _game.RunFor(0.2);
        return mediator;
    }

    /// <summary>Opens a window as the player does, with a key.</summary>
    private UIWindow OpenFrom(string name, params string[] buttons)
    {
        Open("page", "open");
        var opener = (Button)_buttons.Children[0];
        var window = Open(name, buttons).window;
        // Hidden again at once, so that it really comes through the opener's click. That click
        // leaves "open" in the list, which the caller has to clear before comparing.
        window.IsVisible = false;
        opener.Click += (_, _) => window.IsVisible = true;
        _game.RunFor(1);
        Press(PhysicalKey.Tab, PhysicalKey.Enter);
        _game.RunFor(1);
        return window;
    }

    private Button Put(Canvas ground, string name, Rect place)
    {
        var button = new Button { Name = name, Width = place.Width, Height = place.Height, Padding = default };
        (button[Canvas.LeftProperty], button[Canvas.TopProperty]) = (place.X, place.Y);
        button.Click += (_, e) =>
        {
            // Clicks bubble up, and "play" and "right" lie inside the "picture" button. Without
            // this check a click on them would record "picture" too.
            if (e.Source == button)
                _clicked.Add(name);
        };
        ground.Children.Add(button);
        return button;
    }

    /// <summary>Lets the game find what lies in front, with a key that does nothing.</summary>
    private void Look()
    {
        Press(PhysicalKey.ShiftLeft);
        _game.RunFor(0.5);
    }

    private void Press(params PhysicalKey[] keys)
    {
        foreach (var key in keys)
            _game.Screen.Press(key);
    }
}
