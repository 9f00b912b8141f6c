using Avalonia;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.StoryView;

/// <summary>A place where somebody stands, as the stage sees it.</summary>
/// <param name="X">From the stage's middle to the right.</param>
/// <param name="Scale">How large they are there: 1 in front, and less further back.</param>
/// <param name="LooksRight">Whether they look to the right.</param>
/// <param name="Brightness">1 for who speaks, and less in quieter light.</param>
public readonly record struct StagePlace(double X, double Scale, bool LooksRight, double Brightness = 1)
{
    /// <summary>How far beside the middle somebody speaks.</summary>
    public const double Aside = 120;

    /// <summary>How bright who listens is at most.</summary>
    public const double Quiet = 0.95;

    /// <summary>How far the camera leans at most, how much of that people may move beside one another, and how much they may grow.</summary>
    private const double Leaning = 250;
    private const double Apart = 90;
    private const double Growing = 1.25;

    /// <summary>How far from the middle nobody is seen any more.</summary>
    private const double Beyond = 1180;

    /// <summary>How high the eyes of a figure are in its own picture, and above the stage's lower edge.</summary>
    private const double Eyes = 1060;
    private const double EyeLine = 1160;

    /// <summary>How far a face reaches from the eyes: up, down and to each side.</summary>
    private const double Brow = 200;
    private const double Chin = 180;
    private const double Cheek = 170;

    /// <summary>How much higher than in their own picture somebody's feet are, whose eyes are on one line with those of the others.</summary>
    public double Rise { get; init; } = EyeLine - (Scale * Eyes);

    /// <summary>Where the face is seen on the stage.</summary>
    public Rect Face => new(
        (Stage.Units.Width / 2) + X - (Scale * Cheek), Stage.Units.Height - Rise - (Scale * (Eyes + Brow)), Scale * 2 * Cheek, Scale * (Brow + Chin));

    public bool IsInPicture => Math.Abs(X) < Beyond;

    /// <summary>How fine the pictures of who stands there must be: 1 in front, and more for who is seen from near.</summary>
    public double Sharpness => Scale > 1.1 ? Scale : 1;

    /// <summary>Whether a camera that only leans aside could see people first in the one place and then in the other.</summary>
    public static bool IsOneView(IReadOnlyCollection<(StagePlace From, StagePlace To)> people)
    {
        var seen = people.Where(one => one.From.IsInPicture || one.To.IsInPicture).ToList();
        var ways = seen.ConvertAll(one => one.To.X - one.From.X);
        return ways.Count == 0 || (ways.Max() - ways.Min() < Apart && ways.TrueForAll(way => Math.Abs(way) < Leaning) && seen.TrueForAll(one =>
            Math.Max(one.From.Scale, one.To.Scale) < Growing * Math.Min(one.From.Scale, one.To.Scale)));
    }

    /// <summary>The same place, seen from so far aside that nobody is in the picture.</summary>
    public StagePlace Outside(bool isLeft) => this with { X = isLeft ? -Beyond : Beyond };

    /// <summary>Where everybody stands in a shot.</summary>
    /// <param name="shot">How one looks at them.</param>
    /// <param name="sides">For each of them, from left to right, whether they came from the left.</param>
    /// <param name="first">Who is in front; -1 for nobody.</param>
    /// <param name="second">Whom they speak to; -1 for nobody.</param>
    public static StagePlace[] Of(Shot shot, IReadOnlyList<bool> sides, int first, int second)
    {
        int[] seen = shot switch
        {
            Shot.Close or Shot.Hands or Shot.Answer => [first],
            Shot.Pair => [Math.Min(first, second), Math.Max(first, second)],
            _ => [.. Enumerable.Range(0, sides.Count)],
        };
        var looksRight = second < 0 ? first >= 0 && sides[first] : second > first;
        var places = shot switch
        {
            Shot.Wide when sides.Count < 3 => FromAfar(sides),
            Shot.Close => [new StagePlace(looksRight ? -50 : 50, 1.26, looksRight) { Rise = -140 }],
            Shot.Hands => [new StagePlace(looksRight ? -40 : 40, 1.06, looksRight) { Rise = 30 }],
            Shot.Answer => [Speaking(looksRight ? -130 : 130, looksRight, 1.04)],
            _ => Together([.. seen.Select(index => sides[index])], Array.IndexOf(seen, first), looksRight),
        };
        return [.. sides.Select((_, index) => Array.IndexOf(seen, index) is >= 0 and var place ? places[place] : Speaking(0, index < first).Outside(index < first))];
    }

    /// <summary>
    /// Two face each other, with air between them. A third stands further back, and looks out between the two. Nobody moves because
    /// another one speaks, only the light goes to them.
    /// </summary>
    private static StagePlace[] Together(bool[] sides, int speaker, bool looksRight)
    {
        StagePlace[] places = sides switch
        {
            [] => [],
            [var isLeft] => [speaker < 0 ? Standing(isLeft ? -240 : 240, 0.92) : Speaking(isLeft ? -Aside : Aside, isLeft)],
            [_, _] => [Standing(-305, 0.87), Standing(305, 0.87)],
            _ => [Standing(-365, 0.72, 1085), Behind(speaker switch { < 0 => sides[1], 1 => looksRight, _ => speaker > 1 }), Standing(365, 0.72, 1085)],
        };
        return [.. places.Select((place, index) => place with { Brightness = speaker < 0 ? place.Brightness : index == speaker ? 1 : 0.72 })];

        static StagePlace Behind(bool looksRight) => Standing(0, 0.65, 1190) with { LooksRight = looksRight };
    }

    private static StagePlace Speaking(double x, bool looksRight, double scale = 1.08) => new(x, scale, looksRight);

    /// <summary>Looks to the middle, with the eyes so high, and in the light that the narrator leaves them.</summary>
    private static StagePlace Standing(double x, double scale, double eyes = EyeLine) => new(x, scale, x < 0, 0.85) { Rise = eyes - (scale * Eyes) };

    private static StagePlace[] FromAfar(IReadOnlyList<bool> sides) => sides.Count switch
    {
        0 => [],
        1 => [Standing(sides[0] ? -250 : 250, 0.74)],
        _ => [Standing(-255, 0.68, 1130), Standing(255, 0.68, 1130)],
    };
}
