using Avalonia;
using Avalonia.Controls;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;
using SkiaSharp;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Gallery;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using TextWriter = Storylamp.Game.StoryView.TextWriter;

namespace Storylamp.Game.Tests.Harness;

/// <summary>A game with the story's screen open, and people of one colour on it.</summary>
internal sealed class StoryStage : IDisposable
{
    public StoryStage()
    {
        Game.Screen.Update();
        Game.Run(() => PreparedStage.OpenScreen(Game.Facade,
            Person<NpcAsset>("Elias", CharacterType.Npc), Person<NpcAsset>("Mira", CharacterType.Npc),
            new NpcAsset { storyNameId = "Narrator", characterType = CharacterType.Narrator }));
        Game.Facade.RegisterProxy(new InkStoryStateProxy(Game.Facade));
        Story.uiStory.SetPlayer(Person<FullPlayerAsset>("Player", CharacterType.Player), null, null);
        Game.Listen(TextWriter.TypingOrMotionEnded, StoryChoicePanel.ChoiceSelected, ValidateAndContinueStoryCommand.TryToContinueStory);
        Game.Screen.Update();
    }

    public TestGame Game { get; } = new();

    public UIStoryMediator Story => Game.Facade.GetUIStoryMediator();

    /// <summary>The names of those who are there, from left to right, though one may look at others; and of whoever else is seen.</summary>
    public IEnumerable<string> People => Company.Present.Select(person => person.name).Union(Seen);

    /// <summary>How one looks at them.</summary>
    public Shot Shot => Company.Shot;

    /// <summary>The names of those who are wholly in the picture, from left to right.</summary>
    public IEnumerable<string> Seen => Figures
        .Where(figure => figure.IsAttachedToVisualTree() && figure.IsEffectivelyVisible && FaceOf(figure) is > 100 and < 980)
        .OrderBy(FaceOf).Select(figure => figure.Character!.storyNameId);

    /// <summary>What is still seen of those who go softly.</summary>
    public IEnumerable<Control> Dissolving => Company.Children.Where(child => child is not CommonSceneCharacterBehaviour);

    private Company Company => Story.uiStory.GetLogicalDescendants().OfType<Company>().Single();

    private IEnumerable<FigureView> Figures => Story.uiStory.GetLogicalDescendants().OfType<FigureView>().Where(figure => figure.Character?.bodySprite != null);

    public void Say(string speaker, string line, string tags = "") => Story.Say(speaker, line, tags);

    /// <summary>Offers choices called "A", "B" and so on, as the story does.</summary>
    public void Offer(params string[] answers) =>
        Offer([.. answers.Select((answer, index) => new InkChoiceVO { id = "c" + answer, answer = answer, choiceIndex = index })]);

    public void Offer(List<InkChoiceVO> choices)
    {
        var state = Game.Facade.GetInkStoryStateProxy().state;
        (state.currentState, state.currentStateData) = (InkStoryStateVO.State.Choice, new ChoicesCmdDataVO(choices));
        Story.SetPendingChoices(choices);
    }

    /// <summary>Whether somebody was on their way in or out during that time.</summary>
    public bool DoesAnybodyMove(double seconds)
    {
        var figures = Story.uiStory.GetLogicalDescendants().OfType<Panel>().Where(panel => panel.Name == "MainMovingPart").ToList();
        var moved = false;
        for (var end = Game.Host.Loop.Time + seconds; Game.Host.Loop.Time < end;)
        {
            var places = figures.ConvertAll(figure => Pose.Of(figure).X);
            Game.Step();
            moved |= figures.Where((figure, index) => figure.IsEffectivelyVisible && Pose.Of(figure).X != places[index]).Any();
        }
        return moved;
    }

    public void Dispose() => Game.Dispose();

    private double FaceOf(FigureView figure) =>
        new Point(figure.Bounds.Width / 2, 0).Transform(figure.TransformToVisual(Game.Host.Canvas)!.Value).X;

    private static T Person<T>(string name, CharacterType type) where T : CommonCharacterAsset, new()
    {
        using var bitmap = new SKBitmap(4, 4);
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return new T
        {
            storyNameId = name,
            characterType = type,
            bodySprite = new Sprite("body", file.ToArray()),
            bodyPosition = new Placement(0, 0, 4, 4),
        };
    }
}
