/*
 * Runs the content build on a small content tree and checks either the bundles, opened and loaded
 * as the game's own types, or the text of the errors and warnings. A test usually edits the
 * sources through SmallContent, calls Build, and then opens a bundle or searches the messages.
 * Build returns the errors as one text, which is empty when it succeeded, while warnings are read
 * from Warnings after a build. Edits pile up within a test, so a later build sees the earlier ones
 * too, and several tests depend on that order.
 */
using Storylamp.Engine.Audio;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;

namespace Storylamp.Content.Tests.Build;

public sealed class ContentBuildTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test and each row of a theory and disposes
    /// of it afterwards, so the edits of one case do not reach the next.
    /// </summary>
    private readonly SmallContent _content = new();

    public void Dispose() => _content.Dispose();

    [Fact]
    public void The_example_of_the_documentation_becomes_a_book_that_the_game_can_read()
    {
        // Comparing with an empty text, instead of only checking for success, puts the build's
        // errors into the message when the test fails.
        Assert.Equal("", _content.Build());

        var lists = _content.Open("lobby_book_lists/v2/de");
        // The German list shows a German title for a story that is told in English: the language
        // of the interface and storyLanguage are separate, and a book without a German story is
        // still listed for German players.
        var book = lists.Load<BookListManifest>("book_list.json")!.books.Single();
        Assert.Equal(("Noch eine Tasse", "en"), (book.previewBookName, book.storyLanguage));
        Assert.Equal("en", lists.Load<LocalizedChapterInfo>("tea_book1_chapter_info_1")!.language);
        Assert.Equal(["cafe"], lists.Load<ChapterManifest>("tea_book1_manifest_1")!.backgrounds);
        Assert.Equal("cafe_inside", _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!.views[0].name);
        Assert.Equal(["Narrator", "Mira"], _content.Open("tea/book1/localized/en/names/1").Load<ChapterDisplayNames>("names")!.names.Keys);
        Assert.Equal(2, _content.Open("tea/book1/outfits/of6_lantern.hd").Load<PlayerOutfitAsset>("asset")!.priceTier);
        Assert.NotNull(_content.Open("tea/music/warm_evening").Load<AudioClip>("warm_evening"));
        Assert.Equal("ตกลง", _content.Open("localization/th").Load<LocalizationLanguageAsset>("th")!.TryGetByKey("#button_ok"));
        Assert.Equal(["loading.png", "preview.png"], _content.Open("tea/book1/v2/cover.sd").AssetNames);
    }

    [Fact]
    public void A_chapter_knows_what_the_heroine_is_called_in_each_of_its_languages()
    {
        // Only a Thai story is added, yet the names are read from the German bundle. usualNames
        // gathers what she is called in the story languages, English first, whatever language the
        // interface has.
        _content.Translate("th", ("Nell", "เนลล์"));
        Assert.Equal("", _content.Build());
        Assert.Equal(["Nell", "เนลล์"], _content.Open("tea/book1/localized/de/names/1").Load<ChapterDisplayNames>("names")!.usualNames);
    }

    [Fact]
    public void Layers_of_a_figure_are_cut_to_what_is_painted_and_say_where_that_was()
    {
        Assert.Equal("", _content.Build());
        var mira = _content.Open("tea/characters/Mira.hd").Load<NpcAsset>("asset")!;

        // The ranges leave room for a few units of margin or rounding at the edge of the cut. The
        // width in bodyPosition must equal that of the sprite, or the layer would be stretched
        // when it is laid in its place.
        Assert.InRange(mira.bodyPosition.x, 240, 250);
        Assert.InRange(mira.bodyPosition.width, 400, 420);
        Assert.Equal(mira.bodyPosition.width, mira.bodySprite!.Size.Width);
        Assert.StartsWith("face_happy", mira.GetSpriteForFacialExpression("happy")!.Name);
        // The pose found for shy is body_sad_shy, so one pose can serve several expressions. For
        // neutral there is none, and the lookup gives null instead of some other pose.
        Assert.StartsWith("body_sad_shy", mira.FindPoseForFacialExpression("shy")!.Name);
        Assert.Null(mira.FindPoseForFacialExpression("neutral"));
    }

    [Fact]
    public void The_heroine_can_hold_what_is_painted_for_her()
    {
        Assert.Equal("", _content.Build());
        // Being empty at first proves that the gesture found later comes from the copied folder. A
        // haircut's drawings serve as the thing in her hand, which spares the test a drawing of
        // its own.
        Assert.Empty(Face().things.gestureSprites);
        _content.Copy("art/heroine/haircuts/hr1_loose", "art/heroine/things");
        Assert.Equal("", _content.Build());
        Assert.NotNull(Face().things.FindGesture("front"));

        // Opens the bundle anew on each call, so that the second look sees what the second build
        // wrote and not the asset loaded before it.
        FullPlayerAsset Face() => _content.Open("tea/phenotypes/face_ivory.hd").Load<FullPlayerAsset>("asset")!;
    }

    [Fact]
    public void People_and_places_stay_packed_until_they_are_seen()
    {
        Assert.Equal("", _content.Build());
        var mira = _content.Open("tea/characters/Mira.hd").Load<NpcAsset>("asset")!;
        var cafe = _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!;
        // Loading must leave the pixels packed: the assets are read just before, and nothing here
        // has drawn them. A loader that decoded even one of these pictures would fail the test.
        Assert.DoesNotContain([mira.bodySprite!, mira.headSprite!, .. mira.facialExpressionSprites, cafe.views[0].sprite!], picture => picture.IsDecoded);
    }

    [Fact]
    public void What_moves_in_a_place_is_painted_apart_from_it()
    {
        // The replacement ends with "views" again, so the new field lands in front of the views
        // and the JSON stays valid. No part of the drawing is called sun yet, and the error is
        // told at the drawing, not at set.json, which asks for it.
        _content.Change("art/backgrounds/cafe/set.json", "\"views\"", """
            "moving": [{ "picture": "evening.svg", "part": "sun", "motion": "turn", "duration": 4 }], "views"
            """);
        Assert.Contains("cafe/evening.svg(1): error CONTENT: nothing in this drawing has the id sun", _content.Build());

        _content.Change("art/backgrounds/cafe/evening.svg", "<circle", "<circle id=\"sun\"");
        Assert.Equal("", _content.Build());
        var sun = _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!.views[0].additionalSprites.Single();
        Assert.InRange(sun.place.width, 390, 420);
        // The second key of the turn lies at half its duration: 4 / 2 = 2.
        Assert.Equal(2, sun.movement.animations[0].bones[0].keys[1].time);
    }

    [Fact]
    public void A_full_picture_has_what_moves_in_the_place_behind_its_people_however_that_is_drawn()
    {
        // The sun needs its id before the build, because the moving entry written below looks it
        // up in evening.svg.
        _content.Change("art/backgrounds/cafe/evening.svg", "<circle", "<circle id=\"sun\"");
        // The guests' picture shows the evening as a pattern fill instead of a plain image. The
        // tile starts at -60 -60 and its content is shifted by 60 60, which cancel out, so what
        // remains is the path's own transform: a point x, y of the place lands at 100 + x / 2, y /
        // 2. The steam is a moving part of this picture itself, inside a group shifted by 800 900.
        _content.Write("art/backgrounds/cafe/guests.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1620 1920">
            <defs><pattern id="tile" patternUnits="userSpaceOnUse" x="-60" y="-60" width="1740" height="2040"><g transform="translate(60 60)"><use href="../cafe/evening.svg"/></g></pattern></defs>
            <g data-place=""><path d="M-60 -60h1740v2040h-1740Z" fill="url(#tile)" transform="translate(100 0) scale(0.5)"/></g>
            <g transform="translate(800 900)"><rect width="80" height="90"/><g id="steam" data-moves="swing 4 40 10"><rect x="30" y="-90" width="20" height="90"/></g></g>
            </svg>
            """);
        // The new view is put first in the list, so views[0] below is the one with the guests.
        _content.Change("art/backgrounds/cafe/set.json", "\"views\": [", """
            "moving": [{ "picture": "evening.svg", "part": "sun", "motion": "turn", "duration": 4, "x": 450, "y": 600 }],
            "views": [{ "name": "cafe_guests", "picture": "guests.svg" },
            """);
        _content.Change("art/backgrounds/cafe/set.json", "\"particles\": [", """
            "particles": [{ "picture": "evening.svg", "kind": "embers", "x": 200, "y": 400, "width": 300, "height": 100 },
            """);
        Assert.Equal("", _content.Build());
        var view = _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!.views[0];
        var sun = Assert.Single(view.additionalSprites);
        // The sun is 390 to 420 wide in its own place and is shown here at half that size. Its
        // turning point 450, 600 becomes 100 + 225 = 325 and 300.
        Assert.InRange(sun.place.width, 190, 215);
        Assert.Equal((325, 300), (sun.movement.bones[0].x, sun.movement.bones[0].y));
        var embers = view.particles.Single(some => some.kind == "embers");
        // The embers belong to the place behind the people, hence isBehind, and take the scale of
        // 0.5. Their area 200, 400, 300 by 100 becomes 100 + 100 = 200, 200, 150 by 50.
        Assert.Equal((true, 0.5f), (embers.isBehind, embers.scale));
        Assert.Equal((200, 200, 150, 50), (embers.place.x, embers.place.y, embers.place.width, embers.place.height));
        // The steam gets a layer of its own, whose bone stands at 800 + 40 = 840: the shift of its
        // group plus the 40 in data-moves. The layer before it does not move and so has no
        // movement at all.
        Assert.Equal([null, 840f], view.layers.Select(layer => layer.movement?.bones[0].x));
    }

    /// <summary>
    /// The evening shows street/rain and so takes over its wind of 0.8. In the second row it has an
    /// entry of its own with 0, and that must win: a wind of 0 is a value that was told, not a
    /// missing one.
    /// </summary>
    [Theory]
    [InlineData("", 0.8f)]
    [InlineData(", \"cafe/evening\": 0", 0)]
    public void The_wind_blows_in_a_picture_as_in_the_place_that_it_shows_unless_it_tells_another(string told, float wind)
    {
        _content.Write("art/backgrounds/wind.json", $"{{\"street/rain\": 0.8{told}}}");
        _content.Write("art/backgrounds/street/rain.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1620 1920"><circle r="900" fill="#445566"/></svg>""");
        _content.Change("art/backgrounds/cafe/evening.svg", "<circle", "<use href=\"../street/rain.svg\"/><circle");
        Assert.Equal("", _content.Build());
        Assert.Equal(wind, _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!.views[0].wind);
    }

    [Fact]
    public void A_view_says_what_stands_before_its_people_and_how_they_are_lit()
    {
        // The mistakes are mended one after the other: first the drawing in front is missing, then
        // the light is no colour, and only the third build succeeds. The later replacement of dark
        // relies on this edit having put it there.
        _content.Change("art/backgrounds/cafe/set.json", "\"cafe_inside\"", "\"cafe_inside\", \"front\": \"table.svg\", \"light\": \"dark\"");
        Assert.Contains("set.json(3): error CONTENT: table.svg is not drawn", _content.Build());

        _content.Write("art/backgrounds/cafe/table.svg",
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1620 1920"><rect y="1320" width="1620" height="600" /></svg>""");
        Assert.Contains("error CONTENT: dark is no colour", _content.Build());

        _content.Change("art/backgrounds/cafe/set.json", "dark", "#330066");
        Assert.Equal("", _content.Build());
        var view = _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!.views[0];
        // The table begins at 1320, and the cut may leave up to 20 units above it. The light
        // #330066 becomes parts of one: 51 / 255 = 0.2, 0 and 102 / 255 = 0.4.
        Assert.InRange(view.front!.place.y, 1300, 1320);
        Assert.Equal([0.2f, 0, 0.4f], view.light!.around);
    }

    [Fact]
    public void Hands_have_deeds_that_exist_where_they_are_seen()
    {
        // The picture of the baker is named only inside an XML comment, so nothing is painted from
        // it, yet that is enough for the build to connect this drawing with the entry cafe/baker
        // in faces.json.
        _content.Change("art/backgrounds/cafe/evening.svg", "<circle", "<!-- href=\"people/baker-mira.webp\" --><circle");
        _content.Write("art/backgrounds/faces.json", """{"cafe/baker": {"mira left": [900, 1100, 300, 850, 1000, 940, 1200, 900, 1220]}}""");
        // Two things are wrong with this deed: hands.json has no movement kneeds, and the drawing
        // shows only mira's left hand. The first build names the movement, and the second, once
        // that is mended, names the hand.
        _content.Change("art/backgrounds/cafe/set.json", "\"cafe_inside\"", "\"cafe_inside\", \"deeds\": [{\"who\": \"mira\", \"hand\": \"right\", \"does\": \"kneeds\"}]");
        Assert.Contains("set.json(3): error CONTENT: no hand kneeds: hands.json has rests, ", _content.Build());

        _content.Change("art/backgrounds/cafe/set.json", "kneeds", "wipes");
        Assert.Contains("set.json(3): error CONTENT: cafe_inside shows no hand of \"mira right\", only mira left", _content.Build());

        // Without a hand in the deed, the one that the drawing shows is taken. Its size of 300 is
        // the third number of the entry in faces.json.
        _content.Change("art/backgrounds/cafe/set.json", "\"hand\": \"right\", ", "");
        Assert.Equal("", _content.Build());
        var cafe = _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!;
        Assert.Equal(("mira", "wipes", 300), (cafe.views[0].hands.Single().person, cafe.views[0].hands[0].does, cafe.views[0].hands[0].size));
        Assert.Contains(cafe.handMotion!.animations, movement => movement.name == "wipes");
    }

    [Fact]
    public void Two_views_of_a_chapter_cannot_have_one_name()
    {
        // A story asks for a view by its name alone, without the place, so two views of one name
        // in a chapter would leave open which is meant. This holds even when both come from the
        // same set.json, as here.
        _content.Change("art/backgrounds/cafe/set.json", "\"views\": [", "\"views\": [{\"name\": \"cafe_inside\", \"picture\": \"evening.svg\", \"size\": 5},");
        Assert.Contains("set.json(2): error CONTENT: this chapter has a view cafe_inside already, from cafe", _content.Build());
    }

    [Fact]
    public void The_heroine_in_a_picture_is_painted_apart_in_each_of_her_looks()
    {
        // The two haircuts are drawn over the same spot in different sizes, and a plain rectangle
        // follows them. Each look must become a layer that can be shown alone, and what is painted
        // after them needs one too, to stay in front.
        _content.Change("art/backgrounds/cafe/evening.svg", "</svg>", """
            <g data-haircut="hr1_loose"><rect x="180" y="180" width="180" height="180" /></g>
            <g data-haircut="hr2_bob"><rect x="180" y="180" width="360" height="360" /></g>
            <rect x="1260" y="180" width="90" height="90" /></svg>
            """);
        Assert.Equal("", _content.Build());
        var layers = _content.Open("tea/backgrounds/cafe").Load<BackgroundSet>("cafe")!.views[0].layers;
        Assert.All(layers, layer => Assert.False(layer.sprite!.IsDecoded));
        // Dividing by 18, which is 1620 / 90, and dropping the fraction hides small margins of the
        // cut: 180 gives 10, 360 gives 20 and 90 gives 5. The last layer belongs to no look, so
        // its kind and look are empty.
        Assert.Equal([("haircut", "hr1_loose", 10), ("haircut", "hr2_bob", 20), ("", "", 5)],
            layers.Select(layer => (layer.kind, layer.look, (int)(layer.place.width * 90 / 1620))));
    }

    [Fact]
    public void A_picture_changes_with_the_drawing_that_it_shows()
    {
        _content.Change("art/backgrounds/cafe/evening.svg", "</svg>", "<use href=\"../street.svg\" /></svg>");
        Assert.Contains("cafe/evening.svg(1): error CONTENT: there is no drawing ../street.svg", _content.Build());

        // Between the two builds only street.svg changes, while the evening that refers to it
        // stays as it is. If the build looked just at the drawing named in set.json, the bundle
        // would keep its old time.
        Assert.NotEqual(WithStreet("red"), WithStreet("blue"));

        DateTime WithStreet(string colour)
        {
            _content.Write("art/backgrounds/street.svg",
                $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 90"><rect width="90" height="90" fill="{colour}" /></svg>""");
            Assert.Equal("", _content.Build());
            return _content.TimeOf("tea/backgrounds/cafe");
        }
    }

    [Fact]
    public void Only_what_has_changed_is_made_again()
    {
        Assert.Equal("", _content.Build());
        // Both times must be taken before the edit. Afterwards a new time for the texts shows that
        // the change was noticed, and an unchanged one for the picture shows that no more than
        // needed was made.
        var (texts, picture) = (_content.TimeOf("localization/en"), _content.TimeOf("tea/backgrounds/cafe"));
        _content.Change("texts/en.json", "\"OK\"", "\"Fine\"");

        Assert.Equal("", _content.Build());
        Assert.NotEqual(texts, _content.TimeOf("localization/en"));
        Assert.Equal(picture, _content.TimeOf("tea/backgrounds/cafe"));
    }

    [Fact]
    public void Bundles_that_were_deleted_are_made_again()
    {
        Assert.Equal("", _content.Build());
        // The sources are unchanged here, so a build that compared only those would find nothing
        // to do. It also has to notice that its results are gone.
        _content.DeleteBundles();
        Assert.Equal("", _content.Build());
        Assert.NotNull(_content.Open("localization/en"));
    }

    [Fact]
    public void A_second_program_shares_what_the_first_has_until_the_content_changes()
    {
        Assert.Equal("", _content.Build());
        var first = _content.Open("localization/en").Load<LocalizationLanguageAsset>("en")!.TryGetByKey("#button_ok");

        // Under another program name the build must give the same texts. After the edit only this
        // program is built again and reads "Fine".
        _content.Program = "tests";
        Assert.Equal("", _content.Build());
        Assert.Equal(first, _content.Open("localization/en").Load<LocalizationLanguageAsset>("en")!.TryGetByKey("#button_ok"));

        _content.Change("texts/en.json", "\"OK\"", "\"Fine\"");
        Assert.Equal("", _content.Build());
        Assert.Equal("Fine", _content.Open("localization/en").Load<LocalizationLanguageAsset>("en")!.TryGetByKey("#button_ok"));

        // There must be no build after switching back, as it would bring the new text here too.
        // The game still reads the text it had, so building for one program does not alter what
        // another one has open to it.
        _content.Program = "game";
        Assert.Equal(first, _content.Open("localization/en").Load<LocalizationLanguageAsset>("en")!.TryGetByKey("#button_ok"));
    }

    [Theory]
    [InlineData("chapters/1/en.json", "Mira: I can't", "Mora: I can't", "chapters/1/en.ink(19): error CONTENT: Mora is missing in characterStoryIdNames of chapter.json")]
    [InlineData("chapters/1/en.json", "Mira: I can't", ": I can't", "chapters/1/en.ink(19): error CONTENT: a name is missing in this line")]
    [InlineData("chapters/1/en.json", "CMD ShowItem brass_key", "CMD ShowItem", "chapters/1/en.ink(25): error CONTENT: a name is missing in this line")]
    [InlineData("chapters/1/en.json", "FREE t1_stay", "PRICE_TIER 101 ID t1_stay", "chapters/1/en.ink(20): error CONTENT: one of the choices must be free")]
    [InlineData("chapters/1/en.json", "cafe_inside", "attic", "chapters/1/en.ink(11): error CONTENT: no background of chapter.json has a view attic")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^FadeToBG attic", "chapters/1/en.ink(19): error CONTENT: no background of chapter.json has a view attic")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^allone", "chapters/1/en.ink(19): error CONTENT: no line can be marked \"# allone\"")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^milo holds cup", "chapters/1/en.ink(19): error CONTENT: nobody is called milo who could hold something")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^milo nods", "chapters/1/en.ink(19): error CONTENT: nobody is called milo who could move")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^mira dances", "chapters/1/en.ink(19): error CONTENT: no line can be marked \"# mira dances\"")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^without mira mora", "chapters/1/en.ink(19): error CONTENT: nobody is called mora who could be gone")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^with mira mora", "chapters/1/en.ink(19): error CONTENT: nobody is called mora who could listen")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^mora fe_shy", "chapters/1/en.ink(19): error CONTENT: nobody is called mora who could look like that")]
    [InlineData("chapters/1/en.json", "^fe_shy", "^player fe_bored", "chapters/1/en.ink(19): error CONTENT: nobody can look bored")]
    [InlineData("chapters/1/en.json", "FREE t1_stay Stay for the second cup", "FREE Stay", "chapters/1/en.ink(20): error CONTENT: a choice reads")]
    [InlineData("chapters/1/en.json", "CMD OpenFaceCloset", "Narrator: Hm.", "chapters/1/en.ink(17): error CONTENT: a closet opens before")]
    [InlineData("chapters/1/en.json", "CMD PlayMusic", "CMD PlaySong", "chapters/1/en.ink(12): error CONTENT: this is neither dialogue nor a command")]
    [InlineData("chapters/1/en.json", "CMD PlayMusic warm_evening", "CMD TimerStart 8 2", "chapters/1/en.ink(23): error CONTENT: TimerStart takes this answer when the time is up, and it has a price")]
    [InlineData("chapters/1/en.json", "CMD PlayMusic warm_evening", "CMD TimerStart 8 3", "chapters/1/en.ink(20): error CONTENT: TimerStart takes answer 3 when the time is up, and there are 2")]
    [InlineData("chapters/1/en.json", "CMD PlayMusic warm_evening", "CMD AudioCall Bundle mira_call CharacterName Mira PriceTier 2", "chapters/1/en.ink(11): error CONTENT: mira_call is missing in audioCalls of chapter.json, as {")]
    [InlineData("chapters/1/en.json", "Mira: I can't count after six.", "CMD TimerStart 8 1\",\"\\n\",\"^CMD StartChooseItem Which?", "chapters/1/en.ink(20): error CONTENT: TimerStart has no effect on")]
    [InlineData("chapters/1/en.json", "CMD ShowItem brass_key", "CMD TimerStart 8 2", "chapters/1/en.ink(11): error CONTENT: no choice comes after this")]
    [InlineData("chapters/1/en.json", "CMD ShowItem brass_key", "CMD StartChooseItem brass_key", "chapters/1/en.ink(25): error CONTENT: the choices must come right after this")]
    [InlineData("chapters/1/en.json", "CMD OpenFaceCloset", "CMD UnlockCloset", "chapters/1/en.ink(14): error CONTENT: a closet opens before")]
    [InlineData("chapters/1/en.json", "CMD OpenFaceCloset", "CMD ForceWearFormerOutfit", "chapters/1/en.ink(11): error CONTENT: ForceWearOutfit must come before this")]
    [InlineData("chapters/1/en.json", "CMD PlayMusic warm_evening", "CMD RandomReward tea Keys 1", "chapters/1/en.ink(11): error CONTENT: a reward bursts out of an answer")]
    [InlineData("chapters/1/en.json", "FREE t1_stay", "PRICE_TIER 103 ID t1_roof", "chapters/1/en.ink(23): error CONTENT: t1_roof is already the id of")]
    [InlineData("chapters/1/chapter.json", "\"musicTracks\"", "\"audioCalls\": [{ \"bundle\": \"mira_call\" }],\n\"musicTracks\"", "chapters/1/chapter.json(4): error CONTENT: the call mira_call needs its languages")]
    [InlineData("chapters/1/chapter.json", "\"cafe\"", "\"cafe\", \"palace\"", "chapters/1/chapter.json(3): error CONTENT: there is no place palace: art/backgrounds/palace/set.json is missing")]
    [InlineData("chapters/1/chapter.json", "\"warm_evening\"", "\"warm_evening\", \"first_evening\"", "chapters/1/chapter.json(4): error CONTENT: the story has no use for first_evening")]
    [InlineData("chapters/1/chapter.json", "of6_lantern", "of6_latern", "chapters/1/chapter.json(7): error CONTENT: book.json has no outfit of6_latern")]
    [InlineData("chapters/1/chapter.json", "hr1_loose", "hr1_lose", "chapters/1/chapter.json(6): error CONTENT: book.json has no haircut hr1_lose")]
    [InlineData("cover.json", "cafe/evening.svg", "cafe/morning.svg", "cover.json(2): error CONTENT: cafe/morning.svg cannot be painted: art/backgrounds/cafe/morning.svg is missing")]
    [InlineData("cover.json", "mira", "miraa", "cover.json(6): error CONTENT: miraa cannot be painted: art/characters/miraa is missing")]
    [InlineData("cover.json", "of1_ferry", "of1_fery", "cover.json(7): error CONTENT: face_honey cannot be painted: art/heroine/outfits/of1_fery is missing")]
    [InlineData("cover.json", "#2A1420", "dark", "cover.json(1): error CONTENT: this cannot be built: ")]
    [InlineData("book.json", "of6_lantern", "of6_latern", "book.json(19): error CONTENT: of6_latern is not drawn: there is no folder art/heroine/outfits/of6_latern")]
    [InlineData("book.json", "\"priceTier\": 2", "\"priceTier\": 99", "book.json(19): error CONTENT: priceTier 99 has no price")]
    [InlineData("book.json", "\"isDefault\": true, ", "", "book.json(17): error CONTENT: exactly one of the outfits")]
    [InlineData("book.json", "\"tea\"", "\"tea2\"", "book.json(2): error CONTENT: a book's id")]
    [InlineData("book.json", "keyTag", "keytag", "book.json(8): error CONTENT: there is no field of this name ($.keytag)")]
    [InlineData("book.json", "\"availableChapters\": 1", "\"availableChapters\": 2", "book.json(4): error CONTENT: chapter 2 has no story")]
    public void A_mistake_is_told_with_its_file_and_line(string file, string text, string mistake, string expected)
    {
        // Both the edited file and the expected message are given relative to the book. The
        // message names its own file because that can differ from the edited one, and it may stop
        // early, since only its beginning has to match.
        _content.Change("books/tea/book1/" + file, text, mistake);
        Assert.Contains("books/tea/book1/" + expected, _content.Build());
    }

    /// <summary>
    /// Putting "&gt;" for "/&gt;" leaves the circle open, so the XML parser's own words follow the
    /// build's. In the last row data-moves has only the kind of movement and none of the numbers
    /// that should follow it, and the build tells this at the drawing as well.
    /// </summary>
    [Theory]
    [InlineData("characters/mira/hair.svg", "/>", ">", "(1): error CONTENT: the drawing is not well-formed: The 'circle' start tag")]
    [InlineData("backgrounds/cafe/evening.svg", "/>", ">", "(1): error CONTENT: the drawing is not well-formed: The 'circle' start tag")]
    [InlineData("backgrounds/cafe/evening.svg", "0 0 1620 1920", "0 0 1920 1080", "(1): error CONTENT: the viewBox is \"0 0 1920 1080\"; all pictures of places have")]
    [InlineData("backgrounds/cafe/evening.svg", "<circle", "<circle data-moves=\"turn\"", "(1): error CONTENT: this cannot be built: ")]
    public void A_drawing_that_cannot_be_painted_is_told(string file, string text, string mistake, string expected)
    {
        _content.Change("art/" + file, text, mistake);
        Assert.Contains($"art/{file}{expected}", _content.Build());
    }

    [Fact]
    public void A_copied_book_needs_an_id_and_a_place_of_its_own()
    {
        // The copy still has the id and the place of the first book. The same id is an error, as
        // the two could not be told apart; the same place in a category only brings a warning, so
        // once the id is changed the build succeeds.
        _content.Copy("books/tea/book1", "books/coffee/book1");
        Assert.Contains("books/tea/book1/book.json(2): error CONTENT: books/coffee/book1/book.json has this bookId", _content.Build());

        _content.Change("books/coffee/book1/book.json", "\"tea\"", "\"coffee\"");
        Assert.Equal("", _content.Build());
        Assert.Contains("books/tea/book1/book.json(7): warning CONTENT: coffee1 has place 9 of #lobby_category_sweet, too", _content.Warnings);
    }

    [Fact]
    public void A_book_without_its_description_is_told()
    {
        // Only the case of the first letter changes. Where the file system ignores case, simply
        // opening book.json would still work, so the names have to be compared exactly for the
        // mistake to show on every machine.
        _content.Rename("books/tea/book1/book.json", "books/tea/book1/Book.json");
        Assert.Contains("books/tea/book1/book.json(1): error CONTENT: the file is missing; Book.json does not count", _content.Build());
    }

    [Fact]
    public void A_story_that_was_not_compiled_since_its_last_change_is_not_built()
    {
        _content.Change("books/tea/book1/chapters/1/en.ink", "It has opinions", "It has no opinions");
        Assert.Contains("chapters/1/en.ink(1): error CONTENT: this story has changed since it was compiled", _content.Build());

        _content.Delete("books/tea/book1/chapters/1/en.json");
        Assert.Contains("chapters/1/en.ink(1): error CONTENT: this story is not compiled yet", _content.Build());
    }

    [Fact]
    public void A_draft_needs_one_language_and_a_release_all_of_them()
    {
        // Renaming the key takes the German title away without breaking the JSON. In a draft the
        // gap is a warning and German players get the English title; in a release the same message
        // becomes an error, which is why its text is shared.
        _content.Change("books/tea/book1/book.json", "\"de\": {", "\"xx\": {");
        const string Missing = "CONTENT: the title is missing in de";

        Assert.Equal("", _content.Build());
        Assert.Contains($"book.json(10): warning {Missing}", _content.Warnings);
        Assert.Equal("A Second Cup", _content.Open("lobby_book_lists/v2/de").Load<BookListManifest>("book_list.json")!.books.Single().previewBookName);
        Assert.Contains($"book.json(10): error {Missing}", _content.Build(isRelease: true));
    }

    [Fact]
    public void A_view_that_does_not_say_what_it_shows_is_told()
    {
        _content.Translate("de");
        // Only the German text of cafe_inside is removed. That view falls back to English, while
        // cafe_day keeps its German one: the fallback is made for each view, not for the whole
        // language.
        _content.Change("art/backgrounds/cafe/set.json", "\"de\": \"Ein Café am Abend\",", "");
        Assert.Equal("", _content.Build());
        Assert.Contains("art/backgrounds/cafe/set.json(3): warning CONTENT: cafe_inside does not say in de what it shows", _content.Warnings);
        Assert.DoesNotContain("cafe_day", _content.Warnings);
        Assert.Equal("A café in the evening", ViewsIn("de")["cafe_inside"]);
        Assert.Equal("Ein Café bei Tag, auf der Theke eine Torte", ViewsIn("de")["cafe_day"]);

        Dictionary<string, string> ViewsIn(string language) =>
            _content.Open($"tea/book1/localized/{language}/names/1").Load<ChapterDisplayNames>("names")!.views;
    }

    [Theory]
    [InlineData("CMD ShowItem brass_key", "CMD PlayMusic warm_evening", "en.ink(23): warning CONTENT: whoever pays for this sees nothing")]
    [InlineData("^fe_shy", "^holds cup", "en.ink(19): warning CONTENT: mira is not painted with cup yet")]
    [InlineData("\"end\",[", "\"done\",[", "en.ink(27): warning CONTENT: after this the story stops without -> END")]
    public void A_weakness_of_a_story_is_told_with_its_line(string text, string weakness, string expected)
    {
        _content.Change("books/tea/book1/chapters/1/en.json", text, weakness);
        _content.Build();
        Assert.Contains(expected, _content.Warnings);
    }

    [Fact]
    public void A_thing_that_somebody_is_not_painted_with_is_told_once_in_a_book()
    {
        // The mark must be in the English story before it is translated, so that the German one
        // carries it too. Two languages then have the same gap in the paintings, and it is told
        // once, at the English line.
        _content.Change("books/tea/book1/chapters/1/en.json", "^fe_happy", "^mira holds cup");
        _content.Translate("de");
        _content.Build();
        var told = Assert.Single(_content.Warnings.Split('\n'), warning => warning.Contains("mira is not painted with cup"));
        Assert.Contains("en.ink(16)", told);
    }

    [Fact]
    public void Layers_that_would_not_fit_one_another_are_told()
    {
        // The layers of a figure are laid over one another by the coordinates of their viewBox, so
        // hair with a height of 1200 instead of 2040 would no longer sit where the head is.
        _content.Change("art/characters/mira/hair.svg", "0 0 900 2040", "0 0 900 1200");
        Assert.Contains("art/characters/mira/hair.svg(1): error CONTENT: the viewBox is \"0 0 900 1200\"", _content.Build());
    }

    [Fact]
    public void A_text_of_the_interface_that_one_language_lacks_is_told()
    {
        // Renaming a key makes a gap on both sides: German lacks #button_ok, and English lacks
        // #button_okay. Each language is compared with the keys of the others, so English is not
        // exempt.
        _content.Change("texts/de.json", "\"#button_ok\"", "\"#button_okay\"");
        _content.Build();
        Assert.Contains("texts/de.json(1): warning CONTENT: #button_ok is missing", _content.Warnings);
        Assert.Contains("texts/en.json(1): warning CONTENT: #button_okay is missing", _content.Warnings);
    }

    [Theory]
    [InlineData("'#a': 'A'\n'#b': 'B'", "(3): error CONTENT: '\"' is invalid after a value. Expected either ','")]
    [InlineData("'#a': 'A',\n'#b': 'B,", "(3): error CONTENT: the quotation mark at the end is missing ($.#b)")]
    [InlineData("'#a': 'A',\n'#a': 'B'", "(3): error CONTENT: this stands there twice ($.#a)")]
    [InlineData("'#a': 'A',\n'#b': 5", "(3): error CONTENT: a text must stand here ($.#b)")]
    [InlineData("'#a': 'A',\n'#b': null", "(3): error CONTENT: a text must stand here ($.#b)")]
    public void A_slip_of_the_pen_is_told_in_words(string texts, string expected)
    {
        _content.Write("texts/de.json", $"{{\n{texts.Replace('\'', '"')}\n}}");
        Assert.Contains("texts/de.json" + expected, _content.Build());
    }

    [Fact]
    public void A_line_that_was_left_untranslated_is_told()
    {
        _content.Translate("de", ("We're shut. Sit down.", "Wir haben zu. Setz dich."));
        Assert.Equal("", _content.Build());
        Assert.Contains("de.ink(19): warning CONTENT: this is not translated from en.ink", _content.Warnings);
        Assert.DoesNotContain("de.ink(16)", _content.Warnings);
    }

    [Fact]
    public void A_line_of_names_may_stay_as_it_is_in_another_language()
    {
        const string Line = "The chairs are up on the tables. One isn't.";
        const string Names = "Tomas Arden. Will Frost.";
        _content.Translate("de", (Line, Names));
        _content.Change("books/tea/book1/chapters/1/en.json", Line, Names);
        Assert.Equal("", _content.Build());
        Assert.DoesNotContain("de.ink(13)", _content.Warnings);
    }

    [Fact]
    public void A_chapter_that_asks_for_what_no_one_noted_is_told()
    {
        _content.Copy("books/tea/book1/chapters/1", "books/tea/book1/chapters/2");
        // The copied chapter now reads stayed but no longer sets it. In the compiled story "pop"
        // takes the place of the assignment, so the value already computed is still removed from
        // the stack. Chapter 1 still sets stayed, so there is nothing to tell.
        _content.Change("books/tea/book1/chapters/2/en.json", "{\"VAR?\":\"player_name\"}", "{\"VAR?\":\"stayed\"}");
        _content.Change("books/tea/book1/chapters/2/en.json", "{\"VAR=\":\"stayed\",\"re\":true}", "\"pop\"");
        _content.Build();
        Assert.DoesNotContain("stayed", _content.Warnings);

        // Now chapter 1 does not set it either, and the reading in chapter 2 is told at its line.
        _content.Change("books/tea/book1/chapters/1/en.json", "{\"VAR=\":\"stayed\",\"re\":true}", "\"pop\"");
        _content.Build();
        Assert.Contains("chapters/2/en.ink(21): warning CONTENT: stayed is read here", _content.Warnings);
    }

    [Fact]
    public void A_translation_that_changes_more_than_words_is_told_where_it_does()
    {
        _content.Translate("de", ("We're shut.", "Wir haben zu."), ("Mira: I can't count", "Player: Ich zähle nicht"));
        Assert.Contains("chapters/1/de.ink(19): error CONTENT: from here the story differs from en.ink, line 19,", _content.Build());
    }

    [Theory]
    [InlineData("art/backgrounds/cafe/day.svg", "art/backgrounds/cafe/set.json(11): error CONTENT: day.svg is not drawn")]
    [InlineData("art/characters/mira/lids.svg", "art/characters/mira/lids.svg(1): error CONTENT: the file is missing")]
    [InlineData("art/characters/mira/character.json", "art/characters/mira/character.json(1): error CONTENT: the file is missing")]
    [InlineData("music/warm_evening.score", "books/tea/book1/chapters/1/chapter.json(4): error CONTENT: there is no sound music/warm_evening.score")]
    public void A_missing_drawing_or_sound_is_missed_where_it_is_asked_for(string file, string expected)
    {
        _content.Delete(file);
        Assert.Contains(expected, _content.Build());
    }
}
