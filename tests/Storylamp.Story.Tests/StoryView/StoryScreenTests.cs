/*
 * Plays lines and changes of place on a story stage and checks who is seen, where they stand, what
 * the camera does and what is drawn. A test usually says a line with tags, lets game time pass and
 * then reads the people, the shot, the backdrop or the rendered picture. Lines build on each
 * other, so their order within a test matters. Where an object's state does not prove what is
 * drawn, a sprite is made plain green and green pixels are counted in the frame, with the helpers
 * at the end of the class.
 */
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Headless.XUnit;
using Avalonia.LogicalTree;
using Avalonia.Media;
using Avalonia.VisualTree;
using SkiaSharp;
using Storylamp.Engine.Skeletons;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using TextWriter = Storylamp.Game.StoryView.TextWriter;

namespace Storylamp.Game.Tests.StoryView;

public class StoryScreenTests
{
    [AvaloniaFact]
    public void A_tap_on_the_hint_to_tap_lets_the_story_go_on()
    {
        using var game = OpenChapter.Start();
        game.RunFor(8);
        // Listening starts only after the wait, so that whatever is heard comes from the tap.
        game.Listen(ParseNextCmdAndContinueCommand.Name);
        var hint = game.Host.Canvas.GetVisualDescendants().OfType<TapToContinuePanel>().Single().GetVisualDescendants().OfType<Ellipse>().First();
        // The hint must be fully shown before it is tapped, or the test would prove nothing about
        // a hint that a player can see.
        Assert.Equal(1, hint.FindAncestorOfType<Panel>()!.Opacity);
        game.Screen.Tap(hint);
        game.RunFor(0.2);
        Assert.NotEmpty(game.Heard);
    }

    /// <summary>
    /// Each check for movement also lets the stage run, which is why no other time passes here.
    /// "show_as_player" puts Elias on the other side, so he has to come in again although he was
    /// the last to speak.
    /// </summary>
    [AvaloniaFact]
    public void Who_speaks_again_on_the_same_side_stays_and_who_changes_sides_comes_in_anew()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "One.");
        Assert.True(stage.DoesAnybodyMove(2));
        stage.Say("Elias", "Two.");
        Assert.False(stage.DoesAnybodyMove(2));
        stage.Say("Elias", "Three.", "show_as_player");
        Assert.True(stage.DoesAnybodyMove(2));
        stage.Say("Mira", "Four.");
        Assert.True(stage.DoesAnybodyMove(2));
        // Four lines give four endings, so the line for which nobody moves reports its end as
        // well. Without that the story would wait there for ever.
        Assert.Equal(4, stage.Game.Heard.Count(name => name == TextWriter.TypingOrMotionEnded));
        Assert.Contains("Four.", stage.Game.Screen.Texts);
        Assert.DoesNotContain("Three.", stage.Game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Who_has_spoken_stays_in_the_picture_until_they_leave_or_the_story_does_something_else()
    {
        using var stage = new StoryStage();
        Assert.Equal(["Player"], After("Player"));
        Assert.Equal(["Player", "Elias"], After("Elias"));
        Assert.Equal(["Player", "Elias"], After("Narrator"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Mira"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Elias"));
        Assert.Equal(["Player", "Elias"], After("Narrator", "without mira"));
        // "aside" empties the picture but forgets nobody: Mira's next line brings all three back.
        // "without" and "alone" take people out until they speak or are called again.
        Assert.Equal([], After("Narrator", "aside"));
        Assert.Equal([], After("Narrator", "aside"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Mira"));
        // Parts of a tag line are divided by "#" and all of them count. Elias leaves for good
        // while the others only step aside, so Mira's line brings back the player and not him.
        Assert.Equal([], After("Narrator", "without elias # aside"));
        Assert.Equal(["Player", "Mira"], After("Mira"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Elias"));
        Assert.Equal(["Elias", "Mira"], After("Mira", "without player"));
        Assert.Equal(["Elias"], After("Elias", "alone"));
        Assert.Equal([], After("Narrator", "alone"));
        Assert.Equal(["Player"], After("Player"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Narrator", "with elias mira"));
        // The tags name Mira before the player, yet the player stands first. The order in the
        // picture comes from the sides people have and not from the order of the words.
        Assert.Equal(["Player", "Mira"], After("Narrator", "alone # with mira player"));
        // Hiding works like "aside" unless it is for good. After the first call the player's line
        // brings Mira back too, after the second only the player comes.
        stage.Story.HideCurrentCharacterIfPresent();
        stage.Game.RunFor(1);
        Assert.Empty(stage.People);
        Assert.Equal(["Player", "Mira"], After("Player"));
        stage.Story.HideCurrentCharacterIfPresent(isForGood: true);
        stage.Game.RunFor(1);
        Assert.Equal(["Player"], After("Player"));
        // Whoever speaks first, everybody has their side.
        Assert.Equal(["Player", "Mira"], After("Mira"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Elias"));

        // Two seconds are enough for everybody to come or go, so the list holds those who stay and
        // nobody on the way out.
        IEnumerable<string> After(string speaker, string tags = "")
        {
            stage.Say(speaker, "Yes.", tags);
            stage.Game.RunFor(2);
            return stage.People;
        }
    }

    /// <summary>
    /// The shot depends on the lines before as much as on the line itself. "fe_sad" gives Group,
    /// Close, Answer and Pair in turn, so a line that is added, taken out or moved changes what the
    /// later ones must expect.
    /// </summary>
    [AvaloniaFact]
    public void The_camera_rests_while_two_talk_and_moves_when_somebody_comes_or_is_struck_and_when_a_place_is_told_of()
    {
        using var stage = new StoryStage();
        Assert.Equal((Shot.Group, "Player"), After("Player", "fe_sad"));
        Assert.Equal((Shot.Group, "Player Elias"), After("Elias", "fe_sad"));
        // With both in the picture a plain line moves nothing, and neither does the narrator's
        // first one. Only then does a feeling take the camera to one face.
        stage.Say("Player", "Yes.");
        Assert.False(stage.DoesAnybodyMove(2));
        stage.Say("Narrator", "It rains.");
        Assert.False(stage.DoesAnybodyMove(2));
        Assert.Equal((Shot.Close, "Elias"), After("Elias", "fe_sad"));
        Assert.Equal((Shot.Close, "Elias"), After("Elias"));
        Assert.Equal((Shot.Answer, "Player"), After("Player", "fe_sad"));
        Assert.Equal((Shot.Pair, "Player Elias"), After("Elias", "fe_sad"));
        Assert.Equal((Shot.Pair, "Player Elias"), After("Narrator"));
        // The narrator's first line keeps the Pair and the second opens it to Wide: the camera
        // goes to the place only when it is told of for more than one line.
        Assert.Equal((Shot.Wide, "Player Elias"), After("Narrator"));
        // "instant_emotion" goes Close at once, even straight from a Wide shot, while Mira's
        // arrival right after it opens the picture to a Group for three.
        Assert.Equal((Shot.Close, "Player"), After("Player", "instant_emotion"));
        Assert.Equal((Shot.Group, "Player Elias Mira"), After("Mira"));
        // Nobody is left out who stands between them.
        Assert.Equal((Shot.Group, "Player Elias Mira"), After("Mira", "player fe_sad"));
        Assert.Equal((Shot.Close, "Player"), After("Player", "instant_emotion"));
        // Nor who is answered, when another one makes a face at it.
        Assert.Equal((Shot.Group, "Player Elias Mira"), After("Elias", "mira fe_sad"));
        // The result is not looked at. The line only takes Mira out, so that her next one is an
        // arrival.
        After("Narrator", "without mira");
        Assert.Equal((Shot.Close, "Player"), After("Player", "instant_emotion"));
        // Nobody stands where another one has just been.
        Assert.Equal((Shot.Close, "Mira"), After("Mira", "without elias"));

        (Shot Shot, string Seen) After(string speaker, string tags = "")
        {
            stage.Say(speaker, "Yes.", tags);
            stage.Game.RunFor(2);
            return (stage.Shot, string.Join(' ', stage.Seen));
        }
    }

    /// <summary>
    /// The same look by Mira gives two pictures. If Elias holds something, he is seen with her,
    /// otherwise she is seen alone.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("holds letter", Shot.Group, "Mira Elias")]
    [InlineData("", Shot.Close, "Mira")]
    public void Who_looks_at_what_somebody_else_holds_is_seen_with_them(string tags, Shot shot, string seen)
    {
        using var stage = new StoryStage();
        for (var lines = 0; lines < 2; lines++)
        {
            // Without a letter the tags are "with mira # ", which ends in an empty part. Such a
            // part has to be passed over.
            stage.Say("Elias", "Here.", "with mira # " + tags);
            stage.Game.RunFor(2);
        }
        stage.Say("Narrator", "She looks at it.", "mira fe_reads");
        stage.Game.RunFor(2);
        Assert.Equal((shot, seen), (stage.Shot, string.Join(' ', stage.Seen)));
    }

    /// <summary>
    /// Four lines lead the camera to where another sad line gives an Answer. The second stage is
    /// given only the people and no shot, so what the camera needs for its choice has to be saved
    /// with them.
    /// </summary>
    [AvaloniaFact]
    public void A_chapter_that_is_taken_up_again_shows_the_next_line_as_if_it_had_been_read_on()
    {
        using var before = new StoryStage();
        foreach (var (speaker, tags) in new[] { ("Player", ""), ("Elias", ""), ("Player", ""), ("Elias", "fe_sad") })
        {
            before.Say(speaker, "Yes.", tags);
            before.Game.RunFor(2);
        }
        using var stage = new StoryStage();
        stage.Story.people = before.Story.people;
        Assert.Equal((Shot.Answer, "Player"), Next(before));
        Assert.Equal((Shot.Answer, "Player"), Next(stage));

        // Both stages get the same line through this one function, so a difference can come only
        // from what happened before.
        static (Shot Shot, string Seen) Next(StoryStage stage)
        {
            stage.Say("Player", "No.", "fe_sad");
            stage.Game.RunFor(2);
            return (stage.Shot, string.Join(' ', stage.Seen));
        }
    }

    [AvaloniaFact]
    public void Whoever_speaks_comes_or_is_not_needed_nobody_slides_past_another_or_turns_round_in_sight()
    {
        using var stage = new StoryStage();
        // Two more people join the usual cast. With five there is not always room, and the company
        // has to choose who is left out of the picture.
        stage.Story.characters.AddRange(from name in (string[])["Tilda", "Jonah"] select new NpcAsset
        {
            storyNameId = name, characterType = CharacterType.Npc, bodySprite = Square("body", SKColors.Red), bodyPosition = new Placement(0, 0, 4, 4),
        });
        var company = stage.Story.uiStory.GetLogicalDescendants().OfType<Company>().Single();
        // The pairs are collected over the whole test, while the directions are replaced with
        // every frame. Changing places is thus forbidden for good, and turning round only from one
        // frame to the next.
        var (beside, facing) = (new HashSet<(string Left, string Right)>(), new Dictionary<FigureView, bool>());
        foreach (var (speaker, tags) in (IEnumerable<(string, string)>)
            [
                ("Player", "with mira"), ("Mira", ""), ("Jonah", ""), ("Player", "fe_sad"), ("Mira", ""), ("Jonah", "fe_happy"), ("Tilda", ""), ("Narrator", ""), ("Mira", ""),
                ("Narrator", "aside"), ("Player", "with jonah"), ("Mira", ""), ("Elias", "without mira"), ("Tilda", "mira fe_happy"), ("Mira", "fe_angry"), ("Jonah", ""), ("Mira", ""),
            ])
        {
            // Taken before the line is said, so that the places can be compared when it has been
            // played.
            var places = company.Views.Where(view => view.IsSeen).ToDictionary(view => view, view => view.Place.X);
            stage.Say(speaker, "Yes.", tags);
            for (var frame = 0; frame < 120; frame++)
            {
                stage.Game.Step();
                var seen = stage.Seen.ToList();
                // Player, Elias, Mira from left to right adds (Player, Elias), (Player, Mira) and
                // (Elias, Mira). If Mira is ever seen left of Elias, (Mira, Elias) joins its
                // opposite and the next assertion fails.
                beside.UnionWith(seen.SelectMany((left, index) => seen.Skip(index + 1).Select(right => (left, right))));
                Assert.DoesNotContain(beside, pair => beside.Contains((pair.Right, pair.Left)));
                var now = company.GetLogicalDescendants().OfType<FigureView>().Where(figure => figure.IsEffectivelyVisible).ToDictionary(figure => figure, figure => figure.IsMirrored);
                // A figure that was not visible in the frame before is compared with itself, so it
                // may appear facing either way. A cut excuses a turn, because nobody sees it
                // happen.
                Assert.True(company.IsCut || now.All(one => facing.GetValueOrDefault(one.Key, one.Value) == one.Value));
                facing = now;
            }
            // Who was there and still is has moved with the others, as the camera does, or has made room.
            var ways = places.Where(one => one.Key.IsSeen).Select(one => one.Key.Place.X - one.Value).DefaultIfEmpty().ToList();
            // Only differences between the ways count. If all move by -300 the result is 0, and if
            // one stays while another moves by 300 the test fails. With nobody left from before, a
            // single 0 stands in, so that Max and Min do not throw.
            Assert.True(company.IsCut || ways.Max() - ways.Min() < 250);
        }
        // People are listed in the order in which they first came. Mira was sent away and came
        // back later, and she still is second.
        Assert.Equal(["Player", "Mira", "Jonah", "Tilda", "Elias"], company.Present.Select(person => person.name));
    }

    [AvaloniaFact]
    public void Who_stays_makes_room_in_sight_while_others_come_and_go()
    {
        using var stage = new StoryStage();
        stage.Say("Player", "Good evening.", "with elias");
        stage.Game.RunFor(2);
        // The moving parts are collected once, before others come and go, and are followed as
        // objects. Those that are not in use yet are filtered out frame by frame.
        var people = stage.Story.uiStory.GetLogicalDescendants().OfType<Panel>().Where(panel => panel.Name == "MainMovingPart").ToList();
        foreach (var (speaker, tags) in (IEnumerable<(string, string)>)[("Mira", ""), ("Narrator", "without elias")])
        {
            stage.Say(speaker, "Yes.", tags);
            for (var frame = 0; frame < 120; frame++)
            {
                // The lists are filled at once, before the step, so every place is the one of the
                // frame before.
                var places = people.FindAll(person => person.IsAttachedToVisualTree() && person.IsEffectivelyVisible).ConvertAll(person => (Person: person, Pose.Of(person).X));
                stage.Game.Step();
                // A jump of more than 50 in one frame would be seen as a cut.
                Assert.All(places, place => Assert.InRange(Pose.Of(place.Person).X - place.X, -50, 50));
                // Whoever disappears in a frame must have been more than 500 from the middle just
                // before, so nobody vanishes in the midst of the picture.
                Assert.All(places, place => Assert.True(place.Person.IsEffectivelyVisible || Math.Abs(place.X) > 500));
            }
        }
        Assert.Equal(["Player", "Mira"], stage.Seen);
    }

    [AvaloniaFact]
    public void Who_stands_between_two_others_turns_to_whom_they_answer()
    {
        using var stage = new StoryStage();
        foreach (var speaker in (string[])["Player", "Elias", "Mira"])
            Say(speaker);
        // Mira spoke last, so Elias turns right to her. After the player's line he turns left.
        Assert.True(LooksRight());
        Say("Player");
        Assert.False(LooksRight());

        void Say(string speaker)
        {
            stage.Say(speaker, "Yes.");
            stage.Game.RunFor(2);
        }

        // This does more than look: Elias speaks first, because he turns when he answers. Each
        // call therefore adds a line to the story.
        bool LooksRight()
        {
            Say("Elias");
            return stage.Story.uiStory.GetLogicalDescendants().OfType<CommonSceneCharacterBehaviour>().First(view => view.character?.storyNameId == "Elias").Place.LooksRight;
        }
    }

    [AvaloniaFact]
    public void The_light_of_a_feeling_goes_with_who_feels_it()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "Yes!", "fe_happy");
        stage.Game.RunFor(2);
        Assert.True(IsLit());
        stage.Say("Narrator", "He goes.", "alone");
        stage.Game.RunFor(2);
        Assert.False(IsLit());

        // A light that is still there but has faded to nothing counts as off.
        bool IsLit() => stage.Story.uiStory.GetLogicalDescendants().OfType<ExpressionBackground>().Any(mood => mood.Children.Any(light => light is { IsVisible: true, Opacity: > 0 }));
    }

    [AvaloniaFact]
    public void What_somebody_holds_is_seen_until_they_speak_without_it_or_leave()
    {
        using var stage = new StoryStage();
        // The letter is the only thing in lime, and the face is a black point, so green pixels can
        // come from nothing but the letter.
        var elias = stage.Story.characters[0];
        (elias.facialExpressionSprites, elias.facePosition) = ([Square("face_neutral", SKColors.Black)], new Placement(450, 300, 1, 1));
        (elias.poseSprites, elias.posePosition) = ([Square("body_letter", SKColors.Lime)], new Placement(350, 400, 200, 200));

        Assert.False(IsLetterSeenAfter("Elias"));
        Assert.True(IsLetterSeenAfter("Elias", "holds letter"));
        Assert.True(IsLetterSeenAfter("Mira"));
        // The tag belongs to Mira here. Elias speaks without one of his own and so puts his letter
        // away.
        Assert.False(IsLetterSeenAfter("Elias", "mira holds letter"));
        // There is no pose for a moon. Such a line shows no object at all and does not fall back
        // on the letter.
        Assert.False(IsLetterSeenAfter("Elias", "holds moon"));
        Assert.True(IsLetterSeenAfter("Narrator", "elias holds letter"));
        stage.Story.HideCurrentCharacterIfPresent();
        stage.Game.RunFor(1);
        // Hiding for a moment keeps what people hold, so the letter returns with Elias. After
        // hiding for good he comes back with empty hands, as the next check shows.
        Assert.True(IsLetterSeenAfter("Mira"));
        stage.Story.HideCurrentCharacterIfPresent(isForGood: true);
        stage.Game.RunFor(1);
        Assert.False(IsLetterSeenAfter("Mira", "with elias"));
        // "alone" clears the picture, and the parts after it still call Elias in and give him the
        // letter, so the parts take effect in the order in which they are written.
        Assert.True(IsLetterSeenAfter("Mira", "alone # with elias # elias holds letter"));

        bool IsLetterSeenAfter(string speaker, string tags = "") => IsGreenSeenAfter(stage, speaker, tags);
    }

    [AvaloniaFact]
    public void A_listener_looks_as_the_story_says_until_they_speak_or_leave()
    {
        using var stage = new StoryStage();
        // Only the sad face is lime, so neutral and happy look the same to this test: green means
        // sad and nothing else.
        var elias = stage.Story.characters[0];
        (elias.facialExpressionSprites, elias.facePosition) =
            ([Square("face_neutral", SKColors.Black), Square("face_happy", SKColors.Black), Square("face_sad", SKColors.Lime)], new Placement(350, 300, 200, 200));

        Assert.True(IsSadAfter("Narrator", "with elias # elias fe_sad"));
        Assert.True(IsSadAfter("Mira"));
        Assert.False(IsSadAfter("Mira", "elias fe_happy"));
        Assert.True(IsSadAfter("Player", "elias fe_sad"));
        // A speaker without a tag goes back to neutral. A listener without one keeps the face they
        // have, as Mira's line above shows.
        Assert.False(IsSadAfter("Elias"));
        Assert.True(IsSadAfter("Mira", "elias fe_sad"));
        Assert.False(IsSadAfter("Mira", "without elias"));
        // Elias left with the line before, and his sadness went with him. Calling him back gives
        // him a neutral face.
        Assert.False(IsSadAfter("Mira", "with elias"));

        bool IsSadAfter(string speaker, string tags = "") => IsGreenSeenAfter(stage, speaker, tags);
    }

    [AvaloniaFact]
    public void Who_listens_makes_a_face_when_the_words_come_to_it_and_at_the_latest_with_the_next_line()
    {
        using var stage = new StoryStage();
        var elias = stage.Story.characters[0];
        (elias.facialExpressionSprites, elias.facePosition) =
            ([Square("face_neutral", SKColors.Black), Square("face_sad", SKColors.Black), Square("face_happy", SKColors.Black)], new Placement(350, 300, 200, 200));
        stage.Say("Player", "Good evening.", "with elias");
        stage.Game.RunFor(2);
        // The line is long on purpose: after 0.5 seconds it has not yet come to what touches
        // Elias, after 2 seconds it has.
        stage.Say("Player", "Your boat has gone. I saw it from up on the hill, and it was quite small by then.", "elias fe_sad");
        stage.Game.RunFor(0.5);
        Assert.Equal("neutral", Face());
        stage.Game.RunFor(1.5);
        Assert.Equal("sad", Face());
        stage.Say("Player", "No, wait, that was the moon.", "elias fe_happy");
        stage.Game.RunFor(0.1);
        // What is seen and what is saved may differ for a moment. The face still waits for the
        // words, while the saved person is already happy, so a chapter left at this point goes on
        // with the right face.
        Assert.Equal(("sad", "happy"), (Face(), stage.Story.people.Single(person => person.name == "Elias").face));
        stage.Say("Player", "It is new.");
        // No time passes between the new line and this check, so a face that is still waiting has
        // to be put on as the next line begins.
        Assert.Equal("happy", Face());

        string Face() => stage.Story.uiStory.GetLogicalDescendants().OfType<FigureView>().Single(figure => figure.Character == elias).Expression;
    }

    [AvaloniaFact]
    public void Where_somebody_has_stood_all_stand_whose_faces_a_line_tells_of_but_none_before_a_picture_of_things()
    {
        using var stage = new StoryStage();
        // Elias has never stood here, so telling of his face does not bring him in. The last line
        // of the test does the same with Mira, who has been there, and she appears.
        Assert.Empty(After("Narrator", "elias fe_sad"));
        Assert.Equal(["Elias", "Mira"], After("Mira", "elias fe_sad"));
        Assert.Equal(["Player", "Elias", "Mira"], After("Narrator", "player fe_sad"));
        // "alone" is stronger than a face that is told of: the player stays out even though the
        // same line names them.
        Assert.Equal(["Elias"], After("Elias", "alone # player fe_sad"));
        Assert.Empty(After("Narrator", "alone"));
        Assert.Equal(["Mira"], After("Narrator", "mira fe_sad"));

        IEnumerable<string> After(string speaker, string tags)
        {
            stage.Say(speaker, "Yes.", tags);
            stage.Game.RunFor(2);
            return stage.People;
        }
    }

    /// <summary>
    /// The face for looking down is the lime one. It answers to "fe_reads" although its sprite is
    /// called "face_reads_letter" and nobody holds a letter.
    /// </summary>
    [AvaloniaFact]
    public void Eyes_go_down_until_their_owner_speaks_or_gets_another_face()
    {
        using var stage = new StoryStage();
        var elias = stage.Story.characters[0];
        (elias.facialExpressionSprites, elias.facePosition) = ([Square("face_neutral", SKColors.Black), Square("face_reads_letter", SKColors.Lime)], new Placement(350, 300, 200, 200));

        Assert.True(LooksDownAfter("Narrator", "with elias # elias fe_reads"));
        Assert.True(LooksDownAfter("Mira"));
        Assert.False(LooksDownAfter("Elias"));
        // A speaker's own tag keeps the eyes down while they talk. Without it, as in the line
        // before, speaking lifts them.
        Assert.True(LooksDownAfter("Elias", "fe_reads"));
        Assert.True(LooksDownAfter("Narrator"));
        Assert.False(LooksDownAfter("Mira", "elias fe_neutral"));

        bool LooksDownAfter(string speaker, string tags = "") => IsGreenSeenAfter(stage, speaker, tags);
    }

    [AvaloniaFact]
    public void A_chapter_that_is_taken_up_again_has_the_same_people_in_the_same_places()
    {
        List<PersonVO> people;
        // The first stage is closed before the second one starts, as when a player leaves the
        // game, so only the list of people links the two.
        using (var before = new StoryStage())
        {
            foreach (var speaker in new[] { "Player", "Elias", "Mira" })
            {
                before.Say(speaker, "Yes.");
                before.Game.RunFor(2);
            }
            people = before.Story.people;
        }
        using var stage = new StoryStage();
        stage.Story.people = people;
        Assert.Equal(people, stage.Story.people);
        // Elias is the only one to speak on the new stage, yet the other two stand there as well,
        // in their old order.
        stage.Say("Elias", "No.");
        stage.Game.RunFor(2);
        Assert.Equal(["Player", "Elias", "Mira"], stage.People);
        stage.Story.people = people;
        // Hiding for good also clears people who came from a saved list. Otherwise they would all
        // return with the next line.
        stage.Story.HideCurrentCharacterIfPresent(isForGood: true);
        stage.Say("Elias", "No.");
        stage.Game.RunFor(2);
        Assert.Equal(["Elias"], stage.People);
    }

    /// <summary>
    /// The last column names who speaks after the chapter is taken up again, one line for each
    /// name. Elias is never among them, since his own line would change what he holds or feels.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("Elias", "holds letter", "Mira")]
    [InlineData("Mira", "with elias # elias holds letter", "Mira Player")]
    [InlineData("Elias", "fe_sad", "Mira")]
    [InlineData("Elias", "fe_sad", "Narrator Narrator")]
    [InlineData("Mira", "with elias # elias fe_sad", "Mira Player")]
    public void Who_listens_in_a_chapter_that_is_taken_up_again_holds_and_feels_the_same(string speaker, string tags, string next)
    {
        List<PersonVO> people;
        using (var before = new StoryStage())
        {
            ShowGreen(before.Story.characters[0]);
            before.Say(speaker, "Yes.", tags);
            before.Game.RunFor(2);
            people = before.Story.people;
        }
        using var stage = new StoryStage();
        ShowGreen(stage.Story.characters[0]);
        stage.Story.people = people;
        Assert.All(next.Split(' '), other => Assert.True(IsGreenSeenAfter(stage, other, "")));

        // Letter and sad face are both lime, so one check serves every row. The face reaches from
        // 200 to 400 and the letter begins at 400, so neither covers the other.
        static void ShowGreen(CommonCharacterAsset elias)
        {
            (elias.facialExpressionSprites, elias.facePosition) = ([Square("face_neutral", SKColors.Black), Square("face_sad", SKColors.Lime)], new Placement(350, 200, 200, 200));
            (elias.poseSprites, elias.posePosition) = ([Square("body_letter", SKColors.Lime)], new Placement(350, 400, 200, 200));
        }
    }

    /// <summary>
    /// The times fall at different points of leaving and coming in. The first part calls back the
    /// same person, the second interrupts Mira's arrival with another one.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0.02)]
    [InlineData(0.1)]
    [InlineData(0.2)]
    [InlineData(0.3)]
    [InlineData(0.4)]
    [InlineData(0.6)]
    public void Who_is_called_back_on_the_way_out_and_who_gets_another_line_on_the_way_in_is_seen_and_says_it(double seconds)
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "One.");
        stage.Game.RunFor(2);
        stage.Say("Narrator", "Two.", "alone");
        stage.Game.RunFor(seconds);
        stage.Say("Elias", "Three.");
        stage.Game.RunFor(seconds);
        stage.Say("Elias", "Four.");
        stage.Game.RunFor(2);
        Assert.Equal(["Elias"], stage.People);
        Assert.Contains("Four.", stage.Game.Screen.Texts);
        stage.Story.HideCurrentCharacterIfPresent();
        stage.Game.RunFor(seconds);
        stage.Say("Mira", "Five.");
        stage.Game.RunFor(seconds);
        stage.Say("Elias", "Six.");
        stage.Game.RunFor(2);
        // Only Elias has to be there. Mira was called in between and may well stand beside him, so
        // the whole list is not compared.
        Assert.Contains("Elias", stage.People);
        // The whole list of texts is compared, so nothing of Mira's interrupted line may be left.
        // The name is shown in capitals.
        Assert.Equal(["ELIAS", "Six."], stage.Game.Screen.Texts);
    }

    [AvaloniaTheory]
    [InlineData(0.1)]       // the last speaker stops
    [InlineData(0.25)]      // and leaves
    [InlineData(0.45)]      // the new one comes in
    [InlineData(0.6)]       // the words unfold
    [InlineData(0.85)]      // and are being written
    public void Who_is_sent_away_in_the_middle_of_a_line_says_it_after_all(double seconds)
    {
        using var stage = new StoryStage();
        stage.Say("Mira", "Oh.");
        stage.Game.RunFor(2);
        stage.Say("Elias", "Where are you going, at this time of night?");
        // The choices may come only after the line has been said, which is why the last assertion
        // looks for one of them.
        stage.Offer("A", "B");
        stage.Game.RunFor(seconds);
        stage.Story.uiStory.TemporarilyFadeOut();
        stage.Game.RunFor(2);
        // The one ending heard is Mira's. Elias's line must not report its end while the story is
        // faded out, or the game would go on past words that nobody has read.
        Assert.Single(stage.Game.Heard);
        stage.Story.uiStory.FadeInAfterTemporaryFadeOut();
        stage.Game.RunFor(2);
        // After the fade the line is finished and reports its end once: not twice, and not never.
        Assert.Equal(2, stage.Game.Heard.Count);
        Assert.True(stage.Game.IsShown("story/choice1"));
    }

    [AvaloniaFact]
    public void A_pan_right_after_a_fade_leaves_the_place_bright()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var picture = stage.Story.characters[0].bodySprite;
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views = [new BackgroundView { name = "quay", sprite = picture }, new BackgroundView { name = "boat", sprite = picture, size = 4 }],
        });
        // The pan starts in the fade's own callback, while the new place is still coming out of
        // the dark. It may not stop that, so in the end the size is the boat's and the darkness is
        // 0.
        places.FadeTo("quay", () => places.PanTo("boat"));
        stage.Game.RunFor(4);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        Assert.Equal((4, 0), (backdrop.Size, backdrop.Darkness));
    }

    [AvaloniaFact]
    public void A_place_stays_in_the_dark_until_the_story_stays_there()
    {
        using var stage = new StoryStage();
        var (places, story) = (stage.Game.Facade.GetStoryBackgrounds(), new DelayedContinueProxy(stage.Game.Facade));
        // The stage does not bring this proxy along, so it is registered by hand before the
        // backgrounds look for a pending step.
        stage.Game.Facade.RegisterProxy(story);
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [new BackgroundView { name = "booth", sprite = stage.Story.characters[0].bodySprite }] });
        // The fade's callback says that the story goes on at once. While that is pending the place
        // stays black, so a player does not see a picture flash up that is left again directly.
        places.FadeTo("booth", () => story.SetContinuePending(true));
        stage.Game.RunFor(2);
        Assert.Equal(1, places.Darkness);
        story.SetContinuePending(false);
        stage.Game.RunFor(2);
        Assert.Equal(0, places.Darkness);
    }

    [AvaloniaFact]
    public void A_place_that_is_not_drawn_yet_stays_in_the_dark_and_then_comes_out_of_it()
    {
        using var stage = new StoryStage();
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        backdrop.Picture = stage.Story.characters[0].bodySprite;
        // A new picture is fully dark in its first drawn frame, even though nobody has asked for a
        // fade.
        Assert.Equal(1, DarknessInPicture());
        // A value between 0 and 1 has to be seen on the way, so the picture cannot simply jump
        // from black to bright.
        stage.Game.RunUntil(() => DarknessInPicture() is > 0 and < 1);
        stage.Game.RunUntil(() => DarknessInPicture() == 0);

        double DarknessInPicture()
        {
            // The picture is asked for only to have a frame drawn, since SeenDarkness tells what
            // was last drawn. Each check while waiting thus draws one frame.
            _ = stage.Game.Screen.Picture;
            return backdrop.SeenDarkness;
        }
    }

    [AvaloniaFact]
    public void What_strikes_somebody_is_looked_at_more_closely_until_the_next_line()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views = [new BackgroundView { name = "quay", sprite = stage.Story.characters[0].bodySprite }],
        });
        places.FadeTo("quay");
        // A new place may still be moving at first. The long wait makes sure that the values noted
        // next are those at rest.
        stage.Game.RunFor(20);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        var atRest = (backdrop.Size, backdrop.Y);
        places.MoveCloser();
        places.Shake();
        stage.Game.RunFor(0.2);
        Assert.NotEqual(0, backdrop.Jolt);
        stage.Game.RunFor(3);
        // After 3 seconds the shaking is over, but the camera stays close. Only the next movement
        // brings it back.
        Assert.Equal((0, null), (backdrop.Jolt, backdrop.ClosestSize));
        var closer = backdrop.Size;
        // A smaller size shows less of the place and so means a closer camera. It has to come
        // closer by at least 0.2, but never below 4.
        Assert.InRange(closer, 4, atRest.Size - 0.2);
        places.SmallPanWith(CharacterType.Npc);
        stage.Game.RunFor(0.5);
        // Half a second after the next line the size lies strictly between close and at rest, so
        // the camera glides back and does not jump.
        Assert.InRange(backdrop.Size, closer + 0.01, atRest.Size - 0.01);
        stage.Game.RunFor(3);
        Assert.Equal(atRest, (backdrop.Size, backdrop.Y));
    }

    [AvaloniaFact]
    public void Who_speaks_in_a_full_picture_stands_nowhere_else_and_the_camera_goes_to_their_face_and_back()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var picture = stage.Story.characters[0].bodySprite;
        // The middle of a picture is at x = 810, so Elias at 600 is to the left and the player at
        // 1000 to the right. The camera's X must become negative for him and positive for her.
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views =
            [
                new BackgroundView
                {
                    name = "tea", sprite = picture, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }],
                    faces = [new PaintedFace { person = "elias", x = 600, y = 500, height = 140 }, new PaintedFace { person = "player", x = 1000, y = 500, height = 140 }],
                },
                new BackgroundView
                {
                    name = "cups", sprite = picture, x = 100, size = 4, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }],
                    faces = [new PaintedFace { person = "elias", x = 600, y = 500, height = 140 }],
                },
            ],
        });
        stage.Say("Elias", "Come in.");
        stage.Game.RunFor(3);
        Assert.Equal(["Elias"], stage.Seen);
        // Elias still stands on the stage as a figure. He has to leave for good before a picture
        // in which he is painted, or he would be there twice.
        stage.Story.HideCurrentCharacterIfPresent(isForGood: true);
        places.FadeTo("tea");
        stage.Game.RunFor(20);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        var whole = LookAfter("Narrator", "There are two cups.");
        Assert.Equal(0, whole.X);
        // Elias's first line after the narrator's leaves the whole picture in sight. The camera
        // goes to a face only with the player's answer.
        Assert.Equal(whole, LookAfter("Elias", "Sugar?"));
        var face = LookAfter("Player", "Two.");
        Assert.True(face.X > 10 && face.Size < whole.Size - 0.5, $"The camera is at {face.X} and sees {face.Size}.");
        Assert.Equal(whole, LookAfter("Narrator", "He looks into the tin."));
        // "instant_emotion" takes the camera to Elias straight from the whole picture, without a
        // line before it.
        var (x, size) = LookAfter("Elias", "There is none!", "instant_emotion");
        Assert.True(x < -10 && size < whole.Size - 0.2, $"The camera is at {x} and sees {size}.");
        // Mira is not painted in this picture, so there is no face to go to and the camera shows
        // everything.
        Assert.Equal(whole, LookAfter("Mira", "The cow is in the garden."));
        // Nobody waits there for who has no way to go.
        stage.Game.Heard.Clear();
        stage.Say("Player", "No.");
        stage.Game.RunFor(0.6);
        // After only 0.6 seconds the short line is over. The list was cleared just before, so this
        // is the one and only ending heard.
        Assert.Equal([TextWriter.TypingOrMotionEnded], stage.Game.Heard);
        // While much is told of somebody it drifts a little.
        for (var lines = 0; lines < 5; lines++)
            LookAfter("Narrator", "He drinks.", "elias fe_sad");
        stage.Game.RunFor(10);
        // X has the negative value from Elias's outburst. The camera moves towards him by 3 or
        // more but stays at least 5 short of that place.
        Assert.InRange(backdrop.X, x + 5, -3);
        // Where the story leads the camera itself, it stays.
        LookAfter("Elias", "It is empty.");
        places.PanTo("cups");
        stage.Game.RunFor(5);
        Assert.Equal((100, 4), LookAfter("Narrator", "There are two cups."));

        (double X, double Size) LookAfter(string speaker, string line, string tags = "")
        {
            stage.Say(speaker, line, tags);
            stage.Game.RunFor(0.4);
            Assert.Empty(stage.Seen);
            stage.Game.RunFor(5);
            Assert.Empty(stage.Seen);
            return (backdrop.X, backdrop.Size);
        }
    }

    [AvaloniaFact]
    public void A_picture_whose_people_stand_where_others_have_just_been_begins_at_the_face_of_who_speaks()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var picture = stage.Story.characters[0].bodySprite;
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [Full("tea", "mira"), Full("cake", "elias"), new BackgroundView { name = "cup", sprite = picture, layers = [Layer()] }] });
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        places.FadeTo("tea");
        stage.Game.RunFor(10);
        // The size at rest, which the later sizes are compared with: smaller is closer, larger is
        // wider.
        var whole = backdrop.Size;
        // Going from one full picture straight to another, the camera begins close to the
        // speaker's face and only then opens to the whole. Otherwise the painted people would seem
        // to change into each other.
        var (first, last) = SizesIn("cake");
        Assert.True(first < whole - 0.5, $"The camera sees {first}.");
        Assert.Equal(whole, last);
        // The narrator tells of all who are there.
        Assert.True(SizesIn("tea", "Narrator").First > whole);
        // After something else it is plainly another picture.
        SizesIn("cup");
        Assert.True(SizesIn("cake").First > whole);

        (double First, double Last) SizesIn(string view, string speaker = "Elias")
        {
            places.FadeTo(view, () => stage.Say(speaker, "There is a cup too many."));
            // While the backdrop is held, the old picture is still shown. The size is read at the
            // first moment of the new one, before the camera has gone far.
            stage.Game.RunUntil(() => !backdrop.IsHeld);
            var size = backdrop.Size;
            stage.Game.RunFor(5);
            return (size, backdrop.Size);
        }

        BackgroundView Full(string name, string person) => new()
        {
            name = name, sprite = picture, layers = [Layer()],
            faces = [new PaintedFace { person = person, x = 600, y = 500, height = 300 }, new PaintedFace { person = "player", x = 1000, y = 500, height = 300 }],
        };

        BackgroundLayer Layer() => new() { sprite = picture, place = new Placement(0, 0, 4, 4) };
    }

    [AvaloniaFact]
    public void What_hands_do_in_a_full_picture_is_not_under_the_words()
    {
        using var stage = new StoryStage();
        var picture = stage.Story.characters[0].bodySprite;
        var places = stage.Game.Facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views =
            [
                new BackgroundView
                {
                    name = "tea", sprite = picture, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }],
                    faces = [new PaintedFace { person = "elias", x = 800, y = 500, height = 300 }], handsDown = 1300,
                },
            ],
        });
        places.FadeTo("tea");
        stage.Game.RunFor(4);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The first line alone would leave the whole picture in sight. The second brings the
        // camera to the speaker.
        stage.Say("Elias", "Come in.");
        stage.Say("Elias", "Sugar?");
        stage.Game.RunFor(4);
        Assert.InRange(HeightOf(1300), 1300, 1400);
        // 350 is half the face's height above its y of 500. It has to stay on the stage while the
        // hands are kept clear of the words.
        Assert.InRange(HeightOf(350), 50, 400);
        stage.Say("Elias", "There is none!", "instant_emotion");
        stage.Game.RunFor(4);
        // With a strong feeling the face matters more than the hands, which may then sink into the
        // lowest part of the stage.
        Assert.InRange(HeightOf(1300), 1500, 1920);

        // Turns a height in the picture into one on the stage, whose middle is at 960. With the
        // camera at 0 and a magnification of 1.1, 1300 becomes 960 + 340 * 1.1 = 1334.
        double HeightOf(double y) =>
            960 + ((y - 960 - (backdrop.Y * BackdropView.Nearness)) * BackdropView.Magnified(backdrop.Size));
    }

    [AvaloniaFact]
    public void A_place_is_out_of_focus_behind_who_speaks_and_sharp_again_when_one_is_told_of_it()
    {
        using var stage = new StoryStage();
        var picture = stage.Story.characters[0].bodySprite;
        var places = stage.Game.Facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [new BackgroundView { name = "quay", sprite = picture }] });
        places.FadeTo("quay");
        stage.Game.RunFor(4);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The lines are said while the assertion walks through the query, in the order of the
        // array. The narrator's first line still leaves the place soft and only the second makes
        // it sharp, like the camera that also waits for a second line.
        Assert.Equal([1, 1, 0], new[] { "Elias", "Narrator", "Narrator" }.Select(speaker =>
        {
            stage.Say(speaker, "The boat is late.");
            stage.Game.RunFor(3);
            return backdrop.Softness;
        }));
    }

    [AvaloniaFact]
    public void The_camera_never_leaves_out_what_a_full_picture_is_about()
    {
        using var stage = new StoryStage();
        var picture = stage.Story.characters[0].bodySprite;
        var places = stage.Game.Facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views =
            [
                new BackgroundView
                {
                    name = "light", sprite = picture, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }],
                    faces = [new PaintedFace { person = "elias", x = 1000, y = 800, height = 200 }], keeps = new Placement(330, 200, 80, 80),
                },
            ],
        });
        places.FadeTo("light");
        stage.Game.RunFor(4);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The third line pulls hardest towards the face, so it is the one most likely to push the
        // corner out of sight.
        foreach (var tags in (string[])["", "", "instant_emotion"])
        {
            stage.Say("Elias", "There it is.", tags);
            stage.Game.RunFor(4);
            // The stage is 1080 wide and 1920 high. One unit more on either side leaves room for
            // rounding.
            Assert.InRange(On(330, 810, backdrop.X, 540), -1, 1081);
            Assert.InRange(On(200, 960, backdrop.Y, 960), -1, 1921);
        }

        // With the camera at 0 and no magnification, x = 330 lands at 540 + (330 - 810) = 60. The
        // same function serves both directions, with 810 and 540 across and 960 and 960 down.
        double On(double at, double middle, double camera, double middleOfStage) =>
            middleOfStage + ((at - middle - (camera * BackdropView.Nearness)) * BackdropView.Magnified(backdrop.Size));
    }

    [AvaloniaFact]
    public void Faces_in_a_full_picture_speak_and_feel_what_the_lines_say()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var picture = stage.Story.characters[0].bodySprite;
        // The player's look has to be set before the picture is shown. Of the layers that differ
        // by look, only those for "ivory" may then be seen.
        stage.Game.Facade.GetPlayerOverallDataProxy().playerData.phenotype = "ivory";
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views =
            [
                new BackgroundView
                {
                    name = "tea", sprite = picture,
                    layers =
                    [
                        Layer("", ""), Layer(BackgroundLayer.Lids, "elias"), Layer(BackgroundLayer.Mouth, "elias"), Layer(BackgroundLayer.Face, "elias", "sad"),
                        Layer(BackgroundLayer.Mouth, "elias", "sad"), Layer(BackgroundLayer.Face, "elias", "happy"),
                        Layer("phenotype", "", look: "other"), Layer("phenotype", "", look: "ivory"),
                        Layer(BackgroundLayer.Face, "player", "happy", "other"), Layer(BackgroundLayer.Face, "player", "happy", "ivory"),
                    ],
                },
            ],
        });
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The line is said in the fade's callback, so it starts while the picture is still coming
        // out of the dark.
        places.FadeTo("tea", () => stage.Say("Elias", "Oh.", "fe_sad"));
        // What is said as the picture comes does not darken it again.
        for (var (before, i) = (1.0, 0); i < 60; i++)
        {
            stage.Game.RunFor(0.05);
            stage.Game.Screen.Update();
            // Each value may be no higher than the one before. Sixty steps of 0.05 follow the
            // picture for 3 seconds, and any return of the dark fails at once.
            Assert.InRange(backdrop.SeenDarkness, 0, before);
            before = backdrop.SeenDarkness;
        }
        Assert.Equal(0, backdrop.SeenDarkness);
        stage.Say("Elias", "Ah.", "fe_neutral");
        stage.Game.RunFor(1);
        Assert.Empty(FacesAfter("Narrator", "There are two cups.", ""));
        // Only Elias's face is compared. The player's comes later, when the words reach it, and is
        // checked with the next line.
        Assert.Equal(["elias sad"], FacesAfter("Elias", "The sugar is gone, and so are the biscuits.", "fe_sad # player fe_happy").Where(face => face.StartsWith("elias", StringComparison.Ordinal)));
        // The player keeps the happy face as a listener through a line that does not name them,
        // while Elias changes his.
        Assert.Equal(["elias happy", "player happy ivory"], FacesAfter("Elias", "Ah, no.", "fe_happy"));
        // Nobody has painted that, and nobody keeps a face that the words have left.
        Assert.Equal(["player happy ivory"], FacesAfter("Elias", "What?", "fe_angry"));
        Assert.Empty(FacesAfter("Player", "Nothing.", "fe_neutral"));
        // A mouth stops with the words that one sees.
        stage.Say("Elias", "I have looked in the cupboard, behind the clock and under the cat, and nobody has been there.");
        stage.Game.RunFor(1.5);
        stage.Story.HideCurrentCharacterIfPresent();
        stage.Game.Step();
        Assert.Empty(Seen(BackgroundLayer.Mouth));

        string[] FacesAfter(string speaker, string line, string tags)
        {
            stage.Say(speaker, line, tags);
            var words = stage.Story.uiStory.GetLogicalDescendants().OfType<TextWriter>().ToList();
            var hasSpoken = false;
            for (var i = 0; i < 40; i++)
            {
                stage.Game.RunFor(0.1);
                hasSpoken |= Seen(BackgroundLayer.Mouth).Any();
                // Once a mouth has moved, this very line has to be readable in every later step
                // too, so neither an early mouth nor words that vanish get through.
                Assert.True(!hasSpoken || words.Any(text => text.Words == line && text is { IsEffectivelyVisible: true, IsForceTransparent: false }), "The mouth is ahead of the words.");
            }
            // The player and the narrator have no painted mouth. Elias has none for "happy", and
            // then his mouth stays still. For "angry" neither face nor mouth is painted, and there
            // the neutral mouth speaks.
            Assert.Equal(speaker == "Elias" && tags != "fe_happy", hasSpoken);
            Assert.Empty(Seen(BackgroundLayer.Mouth));
            // A layer without a look would end in a space, which Trim takes off: "elias sad "
            // becomes "elias sad".
            return [.. Seen(BackgroundLayer.Face).Select(layer => $"{layer.person} {layer.feeling} {layer.look}".Trim())];
        }

        // A layer counts as seen as soon as it is not fully transparent, so a mouth that is just
        // fading still counts as moving.
        IEnumerable<BackgroundLayer> Seen(string kind) => backdrop.Layers.Where(layer => layer.kind == kind && backdrop.Faces.OpacityOf(layer) > 0);

        BackgroundLayer Layer(string kind, string person, string feeling = "neutral", string look = "") =>
            new() { kind = kind, person = person, feeling = feeling, look = look, sprite = picture, place = new Placement(0, 0, 4, 4) };
    }

    [AvaloniaFact]
    public void The_camera_comes_closer_to_people_in_a_picture_until_the_story_looks_elsewhere()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var picture = stage.Story.characters[0].bodySprite;
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views =
            [
                new BackgroundView { name = "kiss", sprite = picture, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }] },
                new BackgroundView { name = "hands", sprite = picture, size = 4, y = 100 },
                new BackgroundView { name = "quay", sprite = picture },
            ],
        });
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The camera comes closer slowly: after 6 seconds the size is still above 4.6, and after
        // another minute it is below 4.5.
        Assert.InRange(SizeAfter(6), 4.6, 4.8);
        Assert.InRange(SizeAfter(60), 4.4, 4.5);
        SizeAfter(6);
        places.PanTo("hands");
        stage.Game.RunFor(30);
        // A view with a size and height of its own ends exactly there. ClosestSize is null again,
        // so nothing of the slow approach is left to pull the camera on.
        Assert.Equal((4, 100, null), (backdrop.Size, backdrop.Y, backdrop.ClosestSize));
        SizeAfter(6);
        places.FadeTo("quay");
        stage.Game.RunFor(30);
        // The quay has no layers, so even after 30 seconds the camera has not come closer as it
        // does to people.
        Assert.InRange(backdrop.Size, 4.7, 4.8);
        Assert.Null(backdrop.ClosestSize);

        double SizeAfter(double seconds)
        {
            places.FadeTo("kiss");
            stage.Game.RunFor(seconds);
            return backdrop.Size;
        }
    }

    [AvaloniaFact]
    public void Who_comes_in_is_whole_from_beyond_the_edge_on()
    {
        using var stage = new StoryStage();
        // The player's figure has its character before the first line, so it can be found and then
        // followed from its first frame.
        var figure = stage.Story.uiStory.GetLogicalDescendants().OfType<FigureView>().First(view => view.Character?.storyNameId == "Player");
        stage.Say("Player", "It's me.");
        stage.Game.Step();
        Assert.InRange(Place().Right, -1000, 300);
        var opacities = new HashSet<double>();
        for (var frame = 0; frame < 60; frame++)
        {
            stage.Game.Step();
            // Opacity multiplies down the tree, so all the ancestors are collected too. A single
            // value of 1.0 means that neither the figure nor anything around it was ever faded in.
            opacities.UnionWith(figure.GetSelfAndVisualAncestors().Select(visual => visual.Opacity));
        }
        Assert.Equal([1.0], opacities);
        // The middle of the stage is at 540, so the player ends up in its left half.
        Assert.InRange(Place().Center.X, 300, 540);

        // Gives the figure's outline in the coordinates of the canvas, with all movement and
        // scaling. The figure has to be attached there, or there is no transform to take the value
        // from.
        Rect Place() => new Rect(figure.Bounds.Size).TransformToAABB(figure.TransformToVisual(stage.Game.Host.Canvas)!.Value);
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_turns_round_together_with_a_piano_when_they_come_or_go(bool isSeated)
    {
        using var stage = new StoryStage();
        var elias = stage.Story.characters.Single(person => person.storyNameId == "Elias");
        // Set before anybody speaks, so that Elias is seated from his first entrance on.
        elias.isSeated = isSeated;
        stage.Say("Player", "Play something.");
        stage.Game.RunFor(2);
        var turned = false;
        foreach (var (speaker, tags) in (IEnumerable<(string, string)>)[("Elias", ""), ("Mira", ""), ("Elias", ""), ("Narrator", "alone")])
        {
            stage.Say(speaker, "Yes.", tags);
            for (var frame = 0; frame < 120; frame++)
            {
                stage.Game.Step();
                // Collected over every frame, so a turn that lasts for a single one still counts.
                turned |= stage.Story.uiStory.GetLogicalDescendants().OfType<FigureView>().Any(figure => figure.Character == elias && figure.IsMirrored);
            }
            Assert.Equal(speaker != "Narrator", stage.People.Contains("Elias"));
        }
        // The row without a seat must show him mirrored at least once. This proves that the script
        // does bring him to where he would turn, and that the other row is not passing for
        // nothing.
        Assert.Equal(!isSeated, turned);
    }

    [AvaloniaFact]
    public void Who_is_in_a_new_place_is_seen_with_its_light_where_they_stand_and_only_others_come_in()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [new BackgroundView { name = "quay", sprite = stage.Story.characters[0].bodySprite }] });
        places.FadeTo("quay", () => stage.Say("Player", "It's me.", "with elias"));
        // Stops at the first frame in which anybody is seen, and both must be there already. If
        // they walked in, one or both would be missing.
        stage.Game.RunUntil(() => stage.Seen.Any());
        Assert.Equal(["Player", "Elias"], stage.Seen);
        // The place is never seen without them.
        Assert.InRange(stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single().Darkness, 0.8, 1);
        // After a change of place nobody walks in who is there from the start. Mira, who comes
        // later, does.
        Assert.False(stage.DoesAnybodyMove(2));
        stage.Say("Mira", "And me.");
        Assert.True(stage.DoesAnybodyMove(2));
    }

    /// <summary>
    /// The painted places decide the sides: if the player is painted on the left, they stand on the
    /// left afterwards, otherwise everybody is the other way round. Mira is in no picture and takes
    /// the outer place beside Elias.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(300, 900, "Player Elias Mira")]
    [InlineData(900, 300, "Mira Elias Player")]
    public void Nobody_changes_sides_after_a_full_picture_in_the_dark_before_a_closet_and_when_the_chapter_is_taken_up_again(float heroine, float other, string order)
    {
        List<PersonVO> people;
        bool isTurned;
        using (var stage = new StoryStage())
        {
            var picture = stage.Story.characters[0].bodySprite;
            var places = stage.Game.Facade.GetStoryBackgrounds();
            var set = new BackgroundSet
            {
                views =
                [
                    new BackgroundView
                    {
                        name = "tea", sprite = picture, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }],
                        faces = [new PaintedFace { person = "elias", x = other, y = 500, height = 140 }, new PaintedFace { person = "player", x = heroine, y = 500, height = 140 }],
                    },
                    new BackgroundView { name = "quay", sprite = picture }, new BackgroundView { name = "room", sprite = picture },
                ],
            };
            places.AddBackgroundViewsFromSet(set);
            // The story needs the pictures as well as the backgrounds do, because it takes from
            // the painted faces who stands on which side.
            stage.Story.AddPictures(set);
            GoTo("tea");
            After("Narrator");
            foreach (var place in (string[])["quay", "room"])
            {
                GoTo(place);
                // Mira has not come yet in either place, so she is taken out of the expected
                // order. The hiding that follows is not for good, so her line brings the others
                // back too.
                Assert.Equal(order.Split(' ').Where(name => name != "Mira"), After("Elias", "with player"));
                stage.Story.HideCurrentCharacterIfPresent();
                stage.Game.RunFor(1);
                Assert.Equal(order.Split(' '), After("Mira"));
            }
            (people, isTurned) = (stage.Story.people, stage.Story.isTurned);

            void GoTo(string place)
            {
                // GetChangeTo is an argument and so is worked out at once, while the old place is
                // still shown. The fade itself is handed over and starts when the people are
                // ready.
                stage.Story.HideCurrentCharacterIfPresent(() => places.FadeTo(place), isForGood: true, places.GetChangeTo(place));
                stage.Game.RunFor(4);
            }

            IEnumerable<string> After(string speaker, string tags = "") => PeopleAfter(stage, speaker, tags);
        }
        // The new stage never gets the pictures. The order has to come from the saved people and
        // from whether they are turned, and so both are handed over.
        using var again = new StoryStage();
        (again.Story.people, again.Story.isTurned) = (people, isTurned);
        Assert.Equal(order.Split(' '), PeopleAfter(again, "Narrator"));
        Assert.Equal(order.Split(' '), PeopleAfter(again, "Player"));

        static IEnumerable<string> PeopleAfter(StoryStage stage, string speaker, string tags = "")
        {
            stage.Say(speaker, "Yes.", tags);
            stage.Game.RunFor(2);
            return stage.People;
        }
    }

    [AvaloniaFact]
    public void Views_that_belong_together_follow_each_other_without_the_dark()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var (one, other) = (stage.Story.characters[0].bodySprite, stage.Story.characters[1].bodySprite);
        // The full pictures name the hall as what they show, and the photograph names nothing. All
        // the same, every step of the walk below has to do without the dark.
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [Full("cup", one), new BackgroundView { name = "room", sprite = one }, Full("kettle", other)] });
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [new BackgroundView { name = "hall", place = "hall", sprite = one }] });
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [Full("photograph", other, shows: [])] });
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        places.FadeTo("cup");
        stage.Game.RunFor(3);
        foreach (var place in (string[])["kettle", "cup", "room", "kettle", "hall", "photograph", "hall", "kettle"])
        {
            var hasGoneOn = false;
            // The people leave for good together with the change, and the callback notes that the
            // story can go on after the new view has come.
            stage.Story.HideCurrentCharacterIfPresent(() => places.FadeTo(place, () => hasGoneOn = true), isForGood: true, places.GetChangeTo(place));
            for (var frame = 0; frame < 60; frame++)
            {
                // Looked at before every step, so a single darker frame between two views is
                // enough to fail.
                Assert.Equal(0, backdrop.SeenDarkness);
                Assert.All(Figures(), figure => Assert.InRange(figure.Brightness, 0, 1));
                stage.Game.Step();
            }
            Assert.True(hasGoneOn);
            Assert.Empty(stage.People);
            // Only the room has figures in it. With Elias there, the next change also tests how a
            // figure goes when a full picture takes its place.
            if (place == "room")
                stage.Say("Elias", "Milk?");
            stage.Game.RunFor(3);
        }
        Assert.Equal(other, backdrop.Picture);

        IEnumerable<FigureView> Figures() => stage.Story.uiStory.GetLogicalDescendants().OfType<FigureView>().Where(figure => figure.Character?.bodySprite != null && figure.IsEffectivelyVisible);

        BackgroundView Full(string name, Sprite? picture, string[]? shows = null) =>
            new() { name = name, shows = shows ?? ["hall"], sprite = picture, layers = [new BackgroundLayer { sprite = picture, place = new Placement(0, 0, 4, 4) }] };
    }

    [AvaloniaFact]
    public void People_and_their_place_change_in_one_moment_to_a_full_picture_and_back()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var (one, other) = (stage.Story.characters[0].bodySprite, stage.Story.characters[1].bodySprite);
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views = [new BackgroundView { name = "room", sprite = one }, new BackgroundView { name = "plates", sprite = other, layers = [new BackgroundLayer { sprite = other, place = new Placement(0, 0, 4, 4) }] }],
        });
        places.FadeTo("room", () => stage.Say("Player", "Good morning."));
        stage.Game.RunFor(3);
        Assert.Equal(["Player"], stage.Seen);
        Go("plates");
        Assert.Empty(stage.Seen);
        Go("room");
        Assert.Equal(["Player"], stage.Seen);

        void Go(string place)
        {
            var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
            // The new line is said in the fade's callback, so the player's figure returns with the
            // new place and not after it.
            stage.Story.HideCurrentCharacterIfPresent(() => places.FadeTo(place, () => stage.Say("Player", "What can I do?")), isForGood: true, places.GetChangeTo(place));
            var isOld = true;
            for (var frame = 0; frame < 60; frame++)
            {
                stage.Game.Step();
                // Once the new picture is current and no longer held, this turns false and cannot
                // become true again.
                isOld &= backdrop.IsHeld || places.GetCurrentBackgroundName() != place;
                // Reads as (place == "plates") == isOld. On the way to the plates somebody is seen
                // exactly as long as the old picture is there, and on the way back exactly from
                // the moment the new one is.
                Assert.Equal(place == "plates" == isOld, stage.Seen.Any() || stage.Dissolving.Any());
                // People who dissolve with the old picture keep their full opacity, or the place
                // would shine through them.
                Assert.All(stage.Dissolving, kept => Assert.Equal(1, kept.Opacity));
            }
            // Makes sure that the change did happen within the 60 frames. Without it the loop
            // could pass on the old picture alone.
            Assert.False(isOld);
        }
    }

    /// <summary>
    /// The name has to stand with a verb of speaking outside the quotation marks. A nod after
    /// Mira's words or a name within the quotation gives null, and two parts around "He thought."
    /// are joined.
    /// </summary>
    [Theory]
    [InlineData("\"No,\" said Elias. He thought. \"Not yet.\"", "\"No,\" \"Not yet.\"")]
    [InlineData("„Nein“, sagt Elias.", "„Nein“")]
    [InlineData("«No», dice Elias.", "«No»")]
    [InlineData("\"No,\" said Mira. Elias nodded.", null)]
    [InlineData("\"Where's Elias?\" said Mira.", null)]
    public void Whom_a_narrator_quotes_by_name_says_it(string line, string? words)
    {
        using var game = new TestGame();
        var names = new DisplayNamesMappingProxy(new ChapterDisplayNames { names = { ["Elias"] = "Elias" } }, game.Facade);
        // What is cut out of the line may leave several spaces in a row, so the quotation is split
        // and joined with single ones before it is compared.
        Assert.Equal(words, names.FindQuoteOf(line, "Elias") is { } quote ? string.Join(' ', quote.Split(' ', StringSplitOptions.RemoveEmptyEntries)) : null);
    }

    /// <summary>
    /// Somebody who is sent away by name is seen to go. With "alone" or "aside" the picture changes
    /// without a walk, and in each case Elias is no longer seen.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("without elias", true)]
    [InlineData("alone", false)]
    [InlineData("aside", false)]
    public void Only_whom_the_story_sends_away_walks_out(string tags, bool walks)
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "That's all.", "fe_happy");
        stage.Game.RunFor(3);
        stage.Say("Narrator", "Nobody said anything.", tags);
        Assert.Equal(walks, stage.DoesAnybodyMove(2));
        Assert.DoesNotContain("Elias", stage.Seen);
    }

    [AvaloniaFact]
    public void A_chapter_opens_on_the_first_picture_that_it_stays_with_and_people_get_light_together_with_it()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var (one, other) = (stage.Story.characters[0].bodySprite, stage.Story.characters[1].bodySprite);
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [new BackgroundView { name = "closed", sprite = one }, new BackgroundView { name = "open", sprite = other }] });
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The first place is left again after 0.2 seconds, while it is still dark, and the first
        // line is said only in the second one.
        places.FadeTo("closed", () => stage.Game.Host.Tweens.Call(0.2, () => places.FadeTo("open", () => stage.Say("Player", "Good evening."))));
        var shades = new HashSet<double>();
        for (var frame = 0; frame < 180; frame++)
        {
            stage.Game.Step();
            // The first picture may be set, but only as long as it is completely dark.
            Assert.True(backdrop.Picture != one || backdrop.Darkness == 1);
            foreach (var figure in stage.Story.uiStory.GetLogicalDescendants().OfType<FigureView>().Where(figure => figure.Character?.bodySprite != null && figure.IsAttachedToVisualTree() && figure.IsEffectivelyVisible))
            {
                // People and place come out of the dark side by side. A tenth of difference leaves
                // room for one of them being a frame ahead.
                Assert.InRange(figure.Darkness, backdrop.SeenDarkness - 0.1, backdrop.SeenDarkness + 0.1);
                shades.Add(figure.Darkness);
            }
        }
        // Between 10 and 100 different shades means a gradual change. A jump from dark to bright
        // would give only two.
        Assert.InRange(shades.Count, 10, 100);
        Assert.Equal(["Player"], stage.Seen);
    }

    [AvaloniaFact]
    public void A_blow_shakes_the_camera_when_it_can_be_seen()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet { views = [new BackgroundView { name = "slap", sprite = stage.Story.characters[0].bodySprite, blow = 70 }] });
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        places.FadeTo("slap");
        // Ends at the first frame with a jolt or after 120 frames. The next assertion tells the
        // two apart.
        for (var frame = 0; frame < 120 && backdrop.Jolt == 0; frame++)
            stage.Game.Step();
        Assert.NotEqual(0, backdrop.Jolt);
        // At the moment of the blow the picture is at least seven tenths bright. A blow that fell
        // in the dark would be lost.
        Assert.InRange(backdrop.Darkness, 0, 0.3);
    }

    /// <summary>
    /// Worn hair that was painted is shown as it is. For hair that nobody painted, the first
    /// haircut layer takes its place, so that the heroine is never without any.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("hr2_bob", "hr2_bob")]
    [InlineData("hr9_unknown", "hr1_loose")]
    public void A_picture_shows_the_heroine_as_she_looks_now(string worn, string shown)
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var picture = stage.Story.characters[0].bodySprite;
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views = [new BackgroundView { name = "kiss", sprite = picture, layers = [Layer("haircut", "hr1_loose"), Layer("haircut", "hr2_bob"), Layer("", "")] }],
        });
        stage.Game.Facade.GetPlayerOverallDataProxy().playerData.haircut = worn;
        places.FadeTo("kiss");
        stage.Game.RunFor(3);
        var backdrop = stage.Game.Host.Canvas.GetVisualDescendants().OfType<BackdropView>().Single();
        // The layer without a kind is always there. Of the two haircuts only one is left.
        Assert.Equal([shown, ""], backdrop.Layers.Select(layer => layer.look));
        // The picture stays up while the data changes. Dressing the heroine again picks the layers
        // anew at once, without another fade and without any time passing.
        stage.Game.Facade.GetPlayerOverallDataProxy().playerData.haircut = "hr1_loose";
        ((BackgroundsMediator)places).DressHeroine();
        Assert.Equal(["hr1_loose", ""], backdrop.Layers.Select(layer => layer.look));

        BackgroundLayer Layer(string kind, string look) => new() { kind = kind, look = look, sprite = picture, place = new Placement(0, 0, 4, 4) };
    }

    [AvaloniaFact]
    public void Who_sits_in_a_boat_is_lower_and_behind_its_side_until_they_are_ashore()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var elias = stage.Story.characters[0];
        (elias.bodySprite, elias.bodyPosition) = (Square("body", SKColors.Red), new Placement(0, 0, 900, 1200));
        // The side is the only green thing, so green pixels mean that it is drawn. It reaches from
        // 600 down to 600 + 1320 = 1920, across the lower part of Elias, who would hide it if he
        // were in front.
        var side = new BackgroundLayer { sprite = Square("side", SKColors.Green, 1320), place = new Placement(0, 600, 1620, 1320) };
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views =
            [
                new BackgroundView { name = "boat", sprite = Square("water", SKColors.Blue, BackgroundView.PictureHeight), front = side, seat = 90 },
                new BackgroundView { name = "quay", sprite = Square("stones", SKColors.Gray, BackgroundView.PictureHeight) },
            ],
        });
        var people = stage.Game.Host.Canvas.GetVisualDescendants().OfType<Company>().Single();
        // The people sink by just the view's seat of 90 and come back to 0 ashore.
        Assert.Equal((true, 90), After("boat"));
        Assert.Equal((false, 0), After("quay"));

        (bool IsSideSeen, double Depth) After(string place)
        {
            places.FadeTo(place);
            stage.Game.RunFor(3);
            // The values are worked out from left to right: Elias says his line and time passes
            // before the depth is read.
            return (IsGreenSeenAfter(stage, "Elias", ""), Pose.Of(people).Y);
        }
    }

    [AvaloniaFact]
    public void What_moves_in_a_place_is_behind_its_people_and_goes_dark_with_it()
    {
        using var stage = new StoryStage();
        var places = stage.Game.Facade.GetStoryBackgrounds();
        var stones = Square("stones", SKColors.Gray, BackgroundView.PictureHeight);
        // The leaf moves by a skeleton with one bone and one slot, and it is the only green thing
        // in these places.
        var leaf = new BackgroundSprite
        {
            sprite = Square("leaf", SKColors.Green, 600),
            place = new Placement(500, 300, 600, 600),
            movement = new SkeletonData { bones = [new BoneData { name = "leaf" }], slots = [new SlotData { name = "leaf", bone = "leaf" }], animations = [new AnimationData { name = "leaf", duration = 1 }] },
        };
        // Covers everything from 0 to 1600 and so the whole leaf, which lies between 500 and 1100
        // across and 300 and 900 down. Green would come through only if the leaf were drawn in
        // front.
        var people = new BackgroundLayer { sprite = Square("people", SKColors.Red, 1600), place = new Placement(0, 0, 1600, 1600) };
        Add(new BackgroundView { name = "garden", sprite = stones, additionalSprites = [leaf] });
        Add(new BackgroundView { name = "crowd", sprite = stones, additionalSprites = [leaf], layers = [people] });
        Add(new BackgroundView { name = "quay", sprite = stones });
        Assert.True(IsLeafSeenAfter("garden", 3));
        Assert.False(IsLeafSeenAfter("crowd", 3));
        Assert.True(IsLeafSeenAfter("garden", 3));
        // Looked at after only 0.85 seconds, in the middle of the change, when the leaf must have
        // gone dark with the garden.
        Assert.False(IsLeafSeenAfter("quay", 0.85));

        void Add(BackgroundView view) => places.AddBackgroundViewsFromSet(new BackgroundSet { views = [view] });

        bool IsLeafSeenAfter(string place, double seconds)
        {
            places.FadeTo(place);
            stage.Game.RunFor(seconds);
            return IsGreenSeen(stage);
        }
    }

    [AvaloniaFact]
    public void Who_stands_in_a_place_goes_dark_with_it_and_is_seen_again_in_the_next_one()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "Come with me.");
        stage.Game.RunFor(2);
        // The change is given by hand, without a new background, so the figure's own darkening is
        // seen by itself.
        stage.Story.HideCurrentCharacterIfPresent(isForGood: true, change: new PlaceChange(0.5, false));
        stage.Game.RunFor(0.4);
        // After 0.4 seconds Elias is still there but no brighter than 0: he goes dark before he
        // goes. After a full second he is gone.
        Assert.Equal(["Elias"], stage.Seen);
        var figure = stage.Game.Host.Canvas.GetVisualDescendants().OfType<FigureView>().First(figure => figure.Character == stage.Story.characters[0]);
        Assert.InRange(figure.Brightness, -1, 0);
        stage.Game.RunFor(0.6);
        Assert.Empty(stage.Seen);
        stage.Say("Elias", "Here we are.");
        stage.Game.RunFor(2);
        Assert.Equal(["Elias"], stage.Seen);
        // The figure is used again, so its brightness has to return to exactly 1.
        Assert.Equal(1, figure.Brightness);
    }

    /// <summary>
    /// A saved story may name somebody who does not exist any more. The words are shown, the line
    /// reports its end and the log tells of it, so the player is not stuck.
    /// </summary>
    [AvaloniaFact]
    public void A_line_of_somebody_who_has_another_name_since_it_was_saved_can_be_read()
    {
        using var stage = new StoryStage();
        stage.Say("Nobody", "Boo.");
        stage.Game.RunFor(2);
        Assert.Contains("Boo.", stage.Game.Screen.Texts);
        Assert.Equal([TextWriter.TypingOrMotionEnded], stage.Game.Heard);
        Assert.Contains(stage.Game.Log, line => line.Contains("Can't find character with name Nobody"));
    }

    /// <summary>
    /// The distance is measured from the middle of a stage 1920 high. A tenth is 192, so the edge
    /// zones begin 768 from the middle: 700 is still inside and 900 is not.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(-900, false)]
    [InlineData(-700, true)]
    [InlineData(700, true)]
    [InlineData(900, false)]
    public void A_tap_lets_the_story_go_on_except_in_the_outer_tenths(double fromMiddle, bool goesOn)
    {
        using var stage = new StoryStage();
        var zone = stage.Story.uiStory.GetVisualDescendants().OfType<EmptyTapZone>().Single();
        stage.Game.Screen.Tap(zone, new Vector(0, fromMiddle));
        Assert.Equal(goesOn ? 1 : 0, stage.Game.Heard.Count);
    }

    [AvaloniaFact]
    public void Every_tap_counts_though_they_follow_fast_and_the_finger_moves()
    {
        using var stage = new StoryStage();
        // Each finger moves by 12 across and 0, 5, 10 or 15 down. Such small movements must count
        // as taps and not as drags, and none may be swallowed as a double tap.
        for (var i = 0; i < 4; i++)
            stage.Game.Screen.Drag(stage.Game.Host.Canvas, new Vector(12, 5 * i), steps: 2);
        Assert.Equal(4, stage.Game.Heard.Count(name => name == ValidateAndContinueStoryCommand.TryToContinueStory));
    }

    /// <summary>
    /// Makes a sprite of one plain colour. Its placement stretches it, so a single pixel is enough
    /// for a patch of 200 by 200. The bytes are copied out of the encoded image, which is released
    /// when the method ends.
    /// </summary>
    private static Sprite Square(string name, SKColor color, float size = 1)
    {
        using var bitmap = new SKBitmap((int)size, (int)size);
        bitmap.Erase(color);
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return new Sprite(name, file.ToArray());
    }

    /// <summary>
    /// Says a line, waits until it has settled and tells whether anything green is on the screen.
    /// Each call is a line of the story, with the effects that has on faces, hands and who is
    /// present, so the order of calls in a test counts.
    /// </summary>
    private static bool IsGreenSeenAfter(StoryStage stage, string speaker, string tags)
    {
        stage.Say(speaker, "Yes.", tags);
        stage.Game.RunFor(2);
        // What is drawn for the first time has its pictures made only then.
        stage.Game.Screen.Picture.Dispose();
        stage.Game.RunFor(1);
        return IsGreenSeen(stage);
    }

    /// <summary>
    /// Draws a frame and counts its green pixels. Red and blue have the same limit, so it does not
    /// matter in which order the two are stored. The limits let both lime and the darker green
    /// through, and more than 1000 pixels keep a few stray ones from counting.
    /// </summary>
    private static bool IsGreenSeen(StoryStage stage)
    {
        using var frame = stage.Game.Screen.Picture;
        using var pixels = frame.Lock();
        // One int holds one pixel, so this relies on four bytes for each and on rows that follow
        // each other without a gap.
        var all = new int[pixels.Size.Width * pixels.Size.Height];
        Marshal.Copy(pixels.Address, all, 0, all.Length);
        return all.Count(pixel => Color.FromUInt32((uint)pixel) is { R: < 60, G: > 120, B: < 60 }) > 1000;
    }
}
