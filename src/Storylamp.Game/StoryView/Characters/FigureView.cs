using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// A person, as wide as the control. Who has a skeleton breathes, looks about and blinks, and moves the mouth while speaking.
/// Who changes their expression lets their hands sink halfway, blinks, and raises them anew with what comes.
/// </summary>
public sealed class FigureView : Panel
{
    public const double CanvasWidth = 900;

    /// <summary>In pixels. What moves less cannot be seen, but would be drawn anew with all that lies around it.</summary>
    private const double SeenMovement = 0.35;

    /// <summary>The same for who stands in quieter light, where nobody looks for it.</summary>
    private const double SeenQuietMovement = 0.6;

    /// <summary>When hands have sunk and rise again, as a share of the change.</summary>
    private const double Turn = 0.3;

    /// <summary>How long each picture is seen that is painted for the way, as a share of the change.</summary>
    private const double Step = 0.07;

    /// <summary>How long the change takes. Arms that rose faster would jump.</summary>
    private const double SecondsToChange = 0.9;

    /// <summary>How long somebody takes to turn round, and how much narrower they are in the middle of it.</summary>
    private const double SecondsToTurn = 0.24;
    private const double Narrower = 0.2;

    /// <summary>The stance of hands that rest.</summary>
    public const string Resting = "neutral";

    /// <summary>How far hands sink before the next picture of them, and how far those do that belong to a picture of the whole trunk.</summary>
    private const double Sinking = 150;
    private const double SinkingWithTrunk = 60;

    /// <summary>The same where shoulders are bare: skin and jewels would be seen to stretch.</summary>
    private const double SinkingFromBareShoulders = 8;

    /// <summary>What share of that hands move while they are seen on the way. They are never higher than painted: shoulders would rise out of their sleeves.</summary>
    private const double Passing = 0.6;

    /// <summary>How far hair is left behind by who comes in.</summary>
    private const double WayOfHair = 42;

    /// <summary>How much further than their pictures somebody reaches whose hair swings.</summary>
    private const double Room = 30;

    /// <summary>After so long, nothing is left of a movement that began before one looked.</summary>
    private const float SecondsToSettle = 3;

    /// <summary>How long nobody blinks whom one begins to see, or who has just got another face.</summary>
    private const double SecondsOfOpenEyes = 0.7;

    /// <summary>How much further people go with a feeling than heads do in a full picture, for which it is authored, too.</summary>
    private const float Strong = 1.2f;

    /// <summary>How much of what is authored people lean to whom they talk to: a face that is looked at stays where it is.</summary>
    private const float Leaning = 0.6f;

    /// <summary>Where the face is on the canvas, and whoever they talk to.</summary>
    private static readonly PaintedFace Face = new() { x = 382, y = 401, height = 330, eyes = [new(332, 401), new(416, 401)] };
    private static readonly PaintedFace Other = new() { x = -500, y = 401 };

    private readonly HeadTurn _head = new(Face, 1);
    private readonly object _changing = new();
    private readonly object _turning = new();
    private List<FigureLayer> _layers = [];
    private PlayerOutfitAsset? _outfit;
    private Skeleton? _skeleton;
    private FigureLook _look;
    private FigureLook[] _way = [default];
    private int _firstRising = 1;
    private double _change = 1;
    private double _turned = 1;
    private FigurePart? _body;
    private FigurePart? _mouth;
    private Idleness? _idleness;
    private SpokenLine _line = new("", "");
    private double _spokenFor;
    private double _openFor;
    private bool _hasNewThought;
    private bool _hasOtherEyes;

    public FigureView()
    {
        IsHitTestVisible = false;
        this.EachFrame(Animate);
    }

    public CommonCharacterAsset? Character { get; private set; }

    public string Expression { get; private set; } = "";

    /// <summary>Whether the pictures are made of how they look.</summary>
    public bool IsReady => Parts.All(part => part.IsReady(_look));

    public bool HasQuietHands => _look.Gesture == Resting;

    /// <summary>How far from the middle of the canvas anything of them is.</summary>
    public double Reach { get; private set; }

    /// <summary>What they hold from the next expression on; empty for nothing.</summary>
    public string Thing { get; set; } = "";

    /// <summary>The same if there are pictures of it; null for nothing.</summary>
    public string? Held => Thing.Length > 0 && Character?.CanHold(Thing, _outfit) == true ? Thing : null;

    /// <summary>What they say with the next expression; empty for who listens.</summary>
    public string Words
    {
        get;
        set
        {
            (field, _hasNewThought) = (value, false);
            Say("");
        }
    } = "";

    /// <summary>What they hear while they say nothing.</summary>
    public string Heard { get; set; } = "";

    /// <summary>Whether they look the other way than they are drawn. Nobody turns round together with a piano.</summary>
    public bool IsMirrored
    {
        get;
        set
        {
            value &= Character?.isSeated != true;
            if (field == value)
                return;
            field = value;
            TurnRound();
        }
    }

    /// <summary>What they stand in, with its lamp where their canvas has it; null for a plain light.</summary>
    public PlaceLight? Light
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>How fine their pictures are: 1 for who is seen in the size of the control.</summary>
    public double Sharpness
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Redraw();
        }
    } = 1;

    /// <summary>From 1, where they stand in the light, to 0 for who listens.</summary>
    public double Brightness
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Redraw();
        }
    } = 1;

    /// <summary>How dark their place is: from 0 to 1, where nothing is seen.</summary>
    public double Darkness
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Redraw();
        }
    }

    /// <summary>How wide they are as they are drawn, and below 0 the other way round.</summary>
    internal double Facing => (1 - (Narrower * Math.Sin(_turned * Math.PI))) * (IsMirrored == (_turned >= 0.5) ? -1 : 1);

    /// <summary>How the face turns on the head, on the canvas.</summary>
    internal IReadOnlyList<Push> Turns { get; private set; } = [];

    internal Color Shade => Color.FromRgb(ShadeOf(0.68), ShadeOf(0.68), ShadeOf(0.8));

    /// <summary>Whether one still sees them from the side that they turn from.</summary>
    internal bool IsTurningAway => _turned < 0.5;

    internal MouthShape Mouth { get; private set; } = MouthShape.Closed;

    /// <summary>Their hands, if they sit at a piano.</summary>
    internal Pianist? Pianist { get; private set; }

    /// <summary>How far the arms are drawn in: 1 is as far as it goes, and below 0 they are thrown out.</summary>
    internal double Gathered => _change < Turn ? Ease.InQuad(_change / Turn) : 1 - Ease.OutBackWith(2.5)((_change - Turn) / (1 - Turn));

    /// <summary>How much lower hands are that rise to what comes, from 1, or sink from what was, to it.</summary>
    private double Sunk
    {
        get
        {
            if (_change == 1 || _way[0].Gesture == _way[^1].Gesture || SeenLook.Gesture == Resting)
                return 0;
            var (falls, rises) = (Turn - ((_firstRising - 1) * Step), Turn + ((_way.Length - _firstRising - 1) * Step));
            if (_change < falls)
                return Ease.InQuad(_change / falls);
            if (_change >= rises)
                return 1 - Ease.OutCubic((_change - rises) / (1 - rises));
            var moved = (_change - falls) / Step % 1;
            return Passing * (_change < Turn ? moved : 1 - moved);
        }
    }

    /// <summary>One look after the other: nobody stands there with four arms.</summary>
    private FigureLook SeenLook => _way[Math.Clamp((int)Math.Floor((_change - Turn) / Step) + _firstRising, 0, _way.Length - 1)];

    private IEnumerable<FigurePart> Parts => Children.OfType<FigurePart>();

    /// <summary>What shows their gestures: the heroine's arms and sleeves, and others as a whole.</summary>
    private IEnumerable<Sprite[]> Gestures => Character is not FullPlayerAsset heroine ? [Character!.poseSprites]
        : _layers.Select(layer => layer.Arm).OfType<ArmPictures>().Where(arm => arm != heroine.things && arm.gestureSprites.Length > 0).Select(arm => arm.gestureSprites);

    /// <summary>Whoever turns round stays in the same light.</summary>
    internal PlaceLight? LightOn(bool isMirrored) => isMirrored ? Light?.At((float)CanvasWidth - Light.x, Light.y) : Light;

    /// <summary>How much lower the hands of a layer are than painted, as they are on their way.</summary>
    internal double SunkOf(FigureLayer layer) => Pianist != null ? 0 : Sunk * (Character is FullPlayerAsset
        ? layer.Arm == null ? 0 : FigureLayer.CoversShoulders(_outfit) ? Sinking : SinkingFromBareShoulders
        : layer.Arm == null && layer.Slot != FigureLayer.Body ? 0 : SinkingWithTrunk);

    /// <summary>Shows somebody, with the same face as before when it is the same person.</summary>
    public void Show(CommonCharacterAsset? character, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null)
    {
        var layers = character == null ? [] : FigureLayer.Of(character, outfit, haircut);
        if (character == Character && layers.SequenceEqual(_layers))
            return;
        (_layers, _outfit) = (layers, outfit);
        Reach = Room + layers.Select(layer => Math.Max((CanvasWidth / 2) - layer.Place.x, layer.Place.x + layer.Place.width - (CanvasWidth / 2))).DefaultIfEmpty().Max();
        var isSomebodyElse = character != Character;
        if (isSomebodyElse)
        {
            Character = character;
            _skeleton = character?.skeletonData is { } data ? new Skeleton(data) : null;
            Pianist = character?.isSeated == true ? new Pianist() : null;
            _idleness = character == null ? null : new Idleness(character.storyNameId, character.isSeated);
            Expression = "";
            _look = new FigureLook(character!, null, null, "", "");
            _way = [_look];
            (_body, _mouth) = (new FigurePart(this, _skeleton), new FigurePart(this, _skeleton) { Opacity = 0 });
            Children.Clear();
            Children.AddRange([_body, _mouth]);
        }
        // While somebody speaks, little more than the mouth is drawn anew.
        _body!.Layers = _layers.FindAll(layer => layer.Slot != FigureLayer.Mouth);
        _mouth!.Layers = _layers.FindAll(layer => layer.Slot == FigureLayer.Mouth);
        if (isSomebodyElse)
        {
            SetExpression("neutral", isTweened: false);
            // Nobody breathes and blinks together with others who come at the same time.
            _skeleton?.Update(character!.storyNameId.Aggregate(0, (sum, letter) => ((sum * 7) + letter) % 120) / 10f);
        }
        Show();
    }

    /// <summary>Forgets how they were seen last, and has the pictures made of how they are now.</summary>
    public void BeginAnew()
    {
        foreach (var part in Parts)
            part.BeginAnew(_look);
    }

    /// <summary>Is seen from now on, with open eyes, and stands as they do by now.</summary>
    public void Appear()
    {
        _openFor = 0;
        _skeleton?.Update(SecondsToSettle);
        MoveMouth();
        Show();
    }

    /// <summary>What one sees of them now; it stays as it is.</summary>
    public Control Keep() => new KeptFigure([.. Parts.Where(part => part.Opacity > 0).SelectMany(part => part.Pictures)], Shade);

    /// <summary>Makes one of the small movements that people have in common, such as "hears".</summary>
    /// <returns>Whether they have it.</returns>
    public bool Gesture(string name, float strength = 1)
    {
        _idleness?.Wait();
        return _skeleton?.Gesture(name, strength) == true;
    }

    /// <summary>Has the whole body go with what they begin to feel.</summary>
    public void Feel(string expression) => Gesture("becomes_" + expression, expression == "neutral" ? 1 : Strong);

    /// <summary>Comes in the way that they look, as one does with a feeling; their hair comes a little later.</summary>
    public void ComeIn(bool isFromTheLeft, string feeling)
    {
        IsMirrored = isFromTheLeft;
        if (!Gesture("comes_" + feeling))
            Gesture("comes");
        _skeleton?.Carry(-WayOfHair);
    }

    /// <summary>Turns to the way out.</summary>
    public void Leave(bool isToTheLeft)
    {
        IsMirrored = !isToTheLeft;
        Gesture("goes");
    }

    /// <summary>Says something from now on; nothing to fall silent.</summary>
    public void Say(string words)
    {
        (_line, _spokenFor) = (new SpokenLine(words, Expression), 0);
        // Nobody leans over a piano.
        if (Pianist == null)
            _skeleton?.Hold(words.Length > 0 ? "tells" : "listens", Leaning);
    }

    /// <param name="expression">The face, and how somebody moves with it.</param>
    /// <param name="isTweened">Whether one sees them change.</param>
    /// <param name="stance">The expression by which they already hold their arms, if it is another one.</param>
    public void SetExpression(string expression, bool isTweened, string? stance = null)
    {
        if (Character is not { facialExpressionSprites.Length: > 0 })
            return;
        var look = LookWith(expression, stance, Words);
        if ((expression, look.Expression, look.Gesture) == (Expression, _look.Expression, _look.Gesture))
            return;
        var isFeltAnew = expression != Expression;
        // Who feels the same with another face has begun to read, or has read.
        _hasOtherEyes = look.Face != _look.Face && (!isFeltAnew || Eyes.Change(Expression, expression));
        Expression = expression;
        if (_skeleton?.Play(expression) == false)
            Ovrix.LogError($"Character {Character.storyNameId} doesn't have animated expression \"{expression}\"");
        var before = SeenLook;
        (_look, _way, _firstRising, _change) = (look, [look], 1, 1);
        if (Motion.GetTweens(this) is { } tweens)
        {
            tweens.Kill(_changing);
            if (isTweened)
            {
                _change = 0;
                FigureLook[] falling = [before], rising = [look];
                if (before.Gesture != look.Gesture)
                    (falling, rising) = ([before, .. WayTo(before).Reverse()], [.. WayTo(look), look]);
                (_way, _firstRising) = ([.. falling, .. rising], falling.Length);
                foreach (var part in Parts)
                    Array.ForEach(_way, part.Prepare);
                if (isFeltAnew)
                    Feel(expression);
                // Who has just blinked does not do so again.
                tweens.Between(0, 1, SecondsToChange, share => _change = share).Ease(Ease.Linear).OnComplete(() => _openFor = 0).On(_changing);
            }
        }
        Show();
    }

    /// <summary>Has the pictures made of how they are about to look.</summary>
    /// <param name="place">Where they will stand.</param>
    /// <param name="expression">What they will feel.</param>
    /// <param name="stance">The expression by which they hold their arms, if it is another one.</param>
    /// <param name="words">What they will say.</param>
    public void Prepare(StagePlace place, string expression, string? stance, string words)
    {
        if (Character is not { facialExpressionSprites.Length: > 0 })
            return;
        foreach (var part in Parts)
            part.Prepare(LookWith(expression, stance, words), place.Sharpness, place.LooksRight && Character.isSeated != true);
    }

    private FigureLook LookWith(string expression, string? stance, string words)
    {
        // Who looks down does so calmly.
        stance ??= expression == DialogueLineCmdData.LooksDown ? Resting : expression;
        // What somebody holds by themselves is in their usual pose already.
        var thing = Held ?? (stance == Resting || Character!.thing == "" ? null : Character.thing);
        // Who is calm looks at what they read.
        var readingFace = thing != null && expression == "neutral" ? Character!.facialExpressionSprites.FindNamed(thing) : null;
        // Who goes on listening keeps the face that the first words have made.
        var face = words.Length == 0 && expression == Expression && _look.Expression.StartsWith(expression, StringComparison.Ordinal)
            ? _look.Expression : FaceChoice.Of(Character!, expression, words.Length > 0 ? words : Heard);
        var gesture = thing ?? GestureChoice.Of(Gestures, stance, words, _hasNewThought, Character is FullPlayerAsset);
        return new FigureLook(Character!, readingFace ?? Character!.GetSpriteForFacialExpression(face) ?? _look.Face,
            Character!.FindPoseForFacialExpression(gesture), expression == DialogueLineCmdData.LooksDown ? stance : face, gesture);
    }

    /// <summary>Somebody between rest and what their arms do then, as far as that is painted.</summary>
    private IEnumerable<FigureLook> WayTo(FigureLook look) =>
        from gesture in NamedSprites.OnTheWay.Select(far => far + look.Gesture)
        where Gestures.Any() && Gestures.All(sprites => sprites.FindNamed(gesture) != null)
        select look with { Pose = Character!.FindPoseForFacialExpression(gesture), Gesture = gesture };

    private byte ShadeOf(double quietest) => (byte)Math.Round(255 * (1 - Darkness) * double.Lerp(quietest, 1, Brightness));

    private void TurnRound()
    {
        _turned = 1;
        if (IsEffectivelyVisible && _body is { IsSeen: true } && Motion.GetTweens(this) is { } tweens)
        {
            _turned = 0;
            foreach (var part in Parts)
                part.Prepare(SeenLook);
            tweens.Kill(_turning);
            tweens.Between(0, 1, SecondsToTurn, share => _turned = share).Ease(Ease.InOutSine).On(_turning);
        }
        Redraw();
    }

    private void Show()
    {
        var isBlinking = (_hasOtherEyes && Math.Abs(_change - Turn) < 0.09) || Math.Abs(_turned - 0.5) < 0.3;
        bool? areEyesShut = _openFor < SecondsOfOpenEyes ? false : isBlinking ? true : _change < 1 ? false : null;
        foreach (var part in Parts)
            part.Show(SeenLook, areEyesShut);
    }

    private void Redraw()
    {
        Turns = _skeleton == null ? [] : [.. _head.With(default)];
        foreach (var part in Parts)
            part.InvalidateVisual();
    }

    private void Animate(FrameLoop loop)
    {
        _spokenFor += loop.DeltaTime;
        _openFor += loop.DeltaTime;
        if (_line.TakeGesture(_spokenFor) is { } gesture)
            _skeleton?.Gesture(gesture.Name, gesture.Strength);
        if (!_hasNewThought && _spokenFor > _line.NewThought)
        {
            _hasNewThought = true;
            // Whose hands know no other gesture lets them sink.
            SetExpression(Expression, isTweened: true, LookWith(Expression, null, Words).Gesture == _look.Gesture ? Resting : null);
        }
        if (_spokenFor > _line.Duration && _idleness?.Take(loop.DeltaTime) is { } movement)
            _skeleton?.Gesture(movement.Name, movement.Strength);
        _skeleton?.Update((float)loop.DeltaTime);
        Pianist?.Play(loop.DeltaTime, hasFreeHands: Thing.Length == 0);
        _head.LookAt(Other, _skeleton?.GestureName == HeadTurn.LooksAway ? HeadTurn.LooksAway : Expression, PaintedGlances.ShareAt(_line, _spokenFor, isSpeaker: Words.Length > 0));
        _head.Update(loop.DeltaTime);
        var isQuiet = Brightness < 1 && Gathered == 0 && _turned == 1;
        if (!(isQuiet ? SharedFrames.IncludeSlow(loop) : SharedFrames.Include(loop)))
            return;
        MoveMouth();
        Show();
        if (Gathered != 0 || _turned < 1 || _head.IsFast || Parts.Any(part => part.IsBehind(isQuiet ? SeenQuietMovement : SeenMovement)))
            Redraw();
    }

    private void MoveMouth()
    {
        // It is ready long before all the rest is; nobody speaks without a face.
        var mouth = _body is { IsSeen: true } ? _line.At(_spokenFor) : MouthShape.Closed;
        if (mouth == Mouth)
            return;
        Mouth = mouth;
        _mouth?.Opacity = mouth.IsClosed ? 0 : 1;
        _mouth?.InvalidateVisual();
    }

    /// <param name="pictures">From back to front.</param>
    /// <param name="shade">The light on them.</param>
    private sealed class KeptFigure(IReadOnlyList<PlacedPicture> pictures, Color shade) : Control
    {
        private readonly PictureGroup _group = new();

        public override void Render(DrawingContext context) => _group.Draw(context, pictures, shade);
    }
}
