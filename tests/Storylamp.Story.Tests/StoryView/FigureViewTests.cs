/*
 * Draws a FigureView on the headless screen and checks its arms, face, mouth and pose by the
 * brightness of single pixels. The pictures are plain squares, so white, gray or black at a spot
 * tells which of them is on top. Pictures are made after the first look at the screen, so the
 * tests read Screen.Picture once and let time pass before they judge. Spots are given in pixels
 * and placements in units, two units to a pixel.
 */
using System.Runtime.InteropServices;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using SkiaSharp;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class FigureViewTests
{
    /// <summary>
    /// Names such as arm_nearly-happy are steps on the way to the gesture. They are gray and both
    /// ends are white, so brightness tells an arm on its way from one that has arrived.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("arm_happy")]
    [InlineData("arm_happy", "arm_nearly-happy")]
    [InlineData("arm_happy", "arm_nearly-happy", "arm_hardly-happy")]
    public void Whoever_changes_their_gesture_always_has_arms_which_move_where_that_is_painted_and_never_jump(params string[] painted)
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new FullPlayerAsset
        {
            storyNameId = "Player",
            facialExpressionSprites = [Square("neutral", SKColors.Black), Square("happy", SKColors.Black)], facePosition = new Placement(400, 0, 30, 30),
            arm = new ArmPictures
            {
                restingSprite = Square("arm", SKColors.White), restingPosition = new Placement(0, 300, 300, 300),
                gestureSprites = [.. painted.Select(name => Square(name, name == "arm_happy" ? SKColors.White : SKColors.Gray))], gesturePosition = new Placement(600, 300, 300, 300),
            },
        });
        // The first look has the pictures made.
        Arms();
        game.RunFor(0.5);
        // The first number is the middle of the resting arm, pixel (75, 225) for unit (150, 450),
        // the second the middle of the raised one, pixel (375, 225) for unit (750, 450).
        Assert.Equal((255, 0), Arms());

        // Once more, with all pictures ready.
        foreach (var expression in (string[])["happy", "neutral"])
        {
            // Going there and back gets the pictures on the way ready and ends at rest, where the
            // measured change has to start.
            figure.SetExpression(expression, isTweened: true);
            for (var frame = 0; frame < 30; frame++)
            {
                game.Step();
                Arms();
            }
        }
        figure.SetExpression("happy", isTweened: true);
        var seen = new List<(int Resting, int Raised)>();
        for (var frame = 0; frame < 30; frame++)
        {
            game.Step();
            seen.Add(Arms());
        }
        Assert.Equal((255, 0), seen[0]);
        Assert.Equal((0, 255), seen[^1]);
        // Nobody lacks an arm, has more than two, or has one that can be seen through.
        Assert.All(seen, arms => Assert.True(arms.Resting == 0 != (arms.Raised == 0)));
        // A gray step gives 0 + 128 and either end 255. Distinct keeps the order of first sight,
        // so 255 comes before 128; another sum would mean a blend.
        Assert.Equal(painted.Length == 1 ? [255] : [255, 128], seen.Select(arms => arms.Resting + arms.Raised).Distinct());

        (int Resting, int Raised) Arms() => (BrightnessAt(game.Screen.Picture, 75, 225), BrightnessAt(game.Screen.Picture, 375, 225));
    }

    /// <summary>
    /// The white face is the one for reading. It shows for neutral with the letter in hand, and for
    /// reads whatever is held; happy wins over the letter, and a mug does not turn neutral into
    /// reading.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("letter", "neutral", 255)]
    [InlineData("letter", "happy", 0)]
    [InlineData("mug", "neutral", 0)]
    [InlineData("", "neutral", 0)]
    [InlineData("", "reads", 255)]
    [InlineData("mug", "reads", 255)]
    public void Who_is_calm_looks_at_what_they_read_and_anybody_looks_down_where_the_story_says_so(string thing, string expression, int brightness)
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil",
            facialExpressionSprites = [Square("face_neutral", SKColors.Black), Square("face_happy", SKColors.Black), Square("face_reads_letter_notebook", SKColors.White)],
            facePosition = new Placement(0, 300, 300, 300),
            poseSprites = [Square("body_letter", SKColors.Black), Square("body_mug", SKColors.Black)], posePosition = new Placement(600, 300, 30, 30),
        });

        figure.Thing = thing;
        // Happy comes first, so that neutral and reads are reached by a change and not left over
        // from the start.
        figure.SetExpression("happy", isTweened: false);
        figure.SetExpression(expression, isTweened: false);
        _ = game.Screen.Picture;
        game.RunFor(0.5);

        Assert.Equal(brightness, BrightnessAt(game.Screen.Picture, 75, 225));
    }

    /// <summary>
    /// The mouth is white and fills the same square as the black face. The ground is black too, so
    /// 0 means that no mouth was seen, with or without a face.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, 0)]
    [InlineData(true, 255)]
    public void No_mouth_speaks_before_the_face_around_it_is_ready(bool isFaceReady, int brightness)
    {
        using var game = new TestGame();
        var figure = Show(game);
        var face = Square("face_neutral", SKColors.Black);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil",
            facialExpressionSprites = [face], facePosition = new Placement(0, 0, 900, 900),
            mouthSprites = [Square("mouth_neutral", SKColors.White)], mouthPosition = new Placement(0, 0, 900, 900),
            skeletonData = new SkeletonData(),
        });
        // A picture that is gone never gets ready.
        if (!isFaceReady)
            face.Dispose();

        // The face has to be disposed before this first look, or its picture could be ready
        // already.
        _ = game.Screen.Picture;
        game.RunFor(0.5);
        figure.Say(new string('a', 100));
        var brightest = 0;
        for (var frame = 0; frame < 60; frame++)
        {
            game.Step();
            // A speaking mouth opens and shuts, so the brightest of the 60 frames counts and not
            // the last.
            brightest = Math.Max(brightest, BrightnessAt(game.Screen.Picture, 225, 225));
        }

        Assert.Equal(brightness, brightest);
    }

    [AvaloniaFact]
    public void Who_was_last_seen_with_an_open_mouth_comes_back_with_a_closed_one()
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil",
            facialExpressionSprites = [Square("face_neutral", SKColors.Black)], facePosition = new Placement(0, 0, 900, 900),
            mouthSprites = [Square("mouth_neutral", SKColors.White)], mouthPosition = new Placement(0, 0, 900, 900),
            skeletonData = new SkeletonData(),
        });
        _ = game.Screen.Picture;
        game.RunFor(0.5);
        figure.Say(new string('a', 100));
        game.RunFor(0.5);
        // Makes sure that the mouth is open before the figure is hidden; otherwise the check at
        // the end would prove nothing.
        Assert.Equal(255, BrightnessAt(game.Screen.Picture, 225, 225));

        figure.IsVisible = false;
        figure.Say("");
        game.RunFor(1);
        figure.IsVisible = true;
        figure.Appear();

        // No frame runs between Appear and this look, so a mouth that shuts a few frames after the
        // return would fail.
        Assert.Equal(0, BrightnessAt(game.Screen.Picture, 225, 225));
    }

    /// <summary>
    /// Neither mouth nor pose has a picture for reads, so both have to come from neutral. Otherwise
    /// the black face and the black body would show and both numbers would be 0.
    /// </summary>
    [AvaloniaFact]
    public void Who_speaks_while_they_look_down_moves_their_mouth_and_stands_as_they_do_when_they_are_calm()
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil",
            facialExpressionSprites = [Square("face_neutral", SKColors.Black), Square("face_reads", SKColors.Black)], facePosition = new Placement(0, 0, 300, 300),
            mouthSprites = [Square("mouth_neutral", SKColors.White)], mouthPosition = new Placement(0, 0, 300, 300),
            bodySprite = Square("body", SKColors.Black), bodyPosition = new Placement(0, 300, 300, 300),
            poseSprites = [Square("body_neutral", SKColors.White)], posePosition = new Placement(0, 300, 300, 300),
            skeletonData = new SkeletonData { animations = [new AnimationData { name = "neutral" }, new AnimationData { name = "reads" }] },
        });
        figure.SetExpression("reads", isTweened: false);
        _ = game.Screen.Picture;
        game.RunFor(0.5);
        figure.Say(new string('a', 100));
        var brightest = 0;
        for (var frame = 0; frame < 60; frame++)
        {
            game.Step();
            brightest = Math.Max(brightest, BrightnessAt(game.Screen.Picture, 75, 75));
        }

        Assert.Equal((255, 255), (brightest, BrightnessAt(game.Screen.Picture, 75, 225)));
    }

    /// <summary>
    /// The one pose is body_neutral_again. A quiet Oh leaves the black body, Oh! brings the white
    /// pose, and happy has no such picture, so the black body stays in spite of the mark.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("Oh", "neutral", 0)]
    [InlineData("Oh!", "neutral", 255)]
    [InlineData("Oh!", "happy", 0)]
    public void The_words_also_decide_how_others_stand_who_have_a_second_picture_of_it(string words, string expression, int brightness)
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil",
            facialExpressionSprites = [Square("face_neutral", SKColors.Black), Square("face_happy", SKColors.Black)], facePosition = new Placement(0, 0, 300, 300),
            bodySprite = Square("body", SKColors.Black), bodyPosition = new Placement(0, 300, 300, 300),
            poseSprites = [Square("body_neutral_again", SKColors.White)], posePosition = new Placement(0, 300, 300, 300),
        });
        figure.Words = words;
        figure.SetExpression("happy", isTweened: false);
        figure.SetExpression(expression, isTweened: false);
        _ = game.Screen.Picture;
        game.RunFor(0.5);

        Assert.Equal(brightness, BrightnessAt(game.Screen.Picture, 75, 225));
    }

    /// <summary>
    /// One picture holds arms and trunk, and the bone named arms shifts by 40 units, or 20 pixels.
    /// The upper edge sinks from row 150 to 170 at the sides, so row 160 turns black there while
    /// the middle stays white.
    /// </summary>
    [AvaloniaFact]
    public void Arms_move_beside_a_trunk_that_stands_still_and_nothing_tears_between_them()
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil",
            bodySprite = Square("body", SKColors.White), bodyPosition = new Placement(0, 300, 900, 300),
            facialExpressionSprites = [Square("face_neutral", SKColors.White)], facePosition = new Placement(0, 0, 30, 30),
            skeletonData = new SkeletonData
            {
                bones = [new BoneData { name = "arms" }],
                slots = [new SlotData { name = "arms", bone = "arms" }],
                animations = [new AnimationData { name = "neutral", bones = [new BoneTrack { bone = "arms", keys = [new BoneKey { y = 40 }] }] }],
            },
        });

        _ = game.Screen.Picture;
        game.RunFor(1);

        var picture = game.Screen.Picture;
        Assert.Equal((0, 255, 0), (BrightnessAt(picture, 30, 160), BrightnessAt(picture, 225, 160), BrightnessAt(picture, 420, 160)));
        // Range takes a start and a count: columns 5 to 444 of a body 450 pixels wide. A dark one
        // would be a tear between arm and trunk.
        Assert.All(Enumerable.Range(5, 440), x => Assert.Equal(255, BrightnessAt(picture, x, 225)));
    }

    /// <summary>
    /// The torso shifts by 60 units, which takes the body's left edge from column 150 to 180.
    /// Column 165 is then bare at row 275 in both cases; at row 515 it stays white for a seated
    /// figure, whose lower part keeps its place.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_piano_stands_still_while_who_plays_it_sways_and_nothing_tears_between_them(bool isSeated)
    {
        using var game = new TestGame();
        var figure = Show(game);
        figure.Show(new NpcAsset
        {
            storyNameId = "Emil", isSeated = isSeated,
            bodySprite = Square("body", SKColors.White), bodyPosition = new Placement(300, 500, 300, 560),
            facialExpressionSprites = [Square("face_neutral", SKColors.White)], facePosition = new Placement(0, 0, 30, 30),
            skeletonData = new SkeletonData
            {
                bones = [new BoneData { name = "torso" }],
                slots = [new SlotData { name = "body", bone = "torso" }],
                animations = [new AnimationData { name = "neutral", bones = [new BoneTrack { bone = "torso", keys = [new BoneKey { x = 60 }] }] }],
            },
        });
        _ = game.Screen.Picture;
        game.RunFor(1);

        // Looks twenty times over two seconds, since swaying could open a gap at one moment and
        // close it at the next.
        for (var frame = 0; frame < 20; frame++)
        {
            game.RunFor(0.1);
            var picture = game.Screen.Picture;
            Assert.Equal((false, isSeated), (BrightnessAt(picture, 165, 275) == 255, BrightnessAt(picture, 165, 515) == 255));
            // Column 220 is inside the body both at rest and shifted, so rows 255 to 514 must be
            // white, also where the moving part meets the still one.
            Assert.All(Enumerable.Range(255, 260), y => Assert.Equal(255, BrightnessAt(picture, 220, y)));
        }
    }

    /// <summary>A figure on black, in the upper left corner.</summary>
    private static FigureView Show(TestGame game)
    {
        var figure = new FigureView { Width = FigureView.CanvasWidth, Height = FigureView.CanvasWidth };
        // The alignment puts the figure's corner at pixel (0, 0), which the spots in the tests
        // rely on, and the black ground makes an empty spot read 0.
        game.Host.Canvas.uiRoot.Children.Add(new Panel
        {
            Background = Brushes.Black, Children = { figure },
            HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Top,
        });
        return figure;
    }

    private static Sprite Square(string name, SKColor color)
    {
        using var bitmap = new SKBitmap(30, 30);
        bitmap.Erase(color);
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        // ToArray copies the bytes, so the sprite does not depend on the bitmap and the encoded
        // data disposed here.
        return new Sprite(name, file.ToArray());
    }

    /// <summary>
    /// Takes x and y in pixels and returns the first of the pixel's four bytes. One channel is
    /// enough, because black, gray and white have equal colours: 0, 128 and 255.
    /// </summary>
    private static int BrightnessAt(WriteableBitmap picture, int x, int y)
    {
        using var pixels = picture.Lock();
        return Marshal.ReadByte(pixels.Address, (y * pixels.RowBytes) + (x * 4));
    }
}
