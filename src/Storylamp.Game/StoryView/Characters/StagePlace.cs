namespace Storylamp.Game.StoryView;

/// <summary>A place where somebody stands, as the stage sees it.</summary>
/// <param name="X">From the stage's middle to the right.</param>
/// <param name="Scale">How large they are there: 1 in front, and less further back.</param>
/// <param name="LooksRight">Whether they look to the right.</param>
/// <param name="Brightness">1 for who speaks, less in quieter light, and below 0 for who stands in the dark before all others.</param>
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

    /// <summary>How much higher than in their own picture somebody's feet are, whose eyes are on one line with those of the others.</summary>
    public double Rise { get; init; } = EyeLine - (Scale * Eyes);

    public bool IsInPicture => Math.Abs(X) < Beyond;

    /// <summary>How fine the pictures of who stands there must be: 1 in front, and more for who is seen from near. Before all others nobody is seen sharply.</summary>
    public double Sharpness => Brightness < 0 ? 0.12 : Scale > 1.1 ? Scale : 1;

    /// <summary>Whether a camera that only leans aside could see people first in the one place and then in the other.</summary>
    public static bool IsOneView(IReadOnlyCollection<(StagePlace From, StagePlace To)> people)
    {
        var seen = people.Where(one => one.From.IsInPicture || one.To.IsInPicture).ToList();
        var ways = seen.ConvertAll(one => one.To.X - one.From.X);
        return ways.Count == 0 || (ways.Max() - ways.Min() < Apart && ways.TrueForAll(way => Math.Abs(way) < Leaning) && seen.TrueForAll(one =>
            one.From.Brightness < 0 == one.To.Brightness < 0 && Math.Max(one.From.Scale, one.To.Scale) < Growing * Math.Min(one.From.Scale, one.To.Scale)));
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
            Shot.Close or Shot.Hands => [first],
            Shot.Pair or Shot.Answer => [Math.Min(first, second), Math.Max(first, second)],
            _ => [.. Enumerable.Range(0, sides.Count)],
        };
        var looksRight = second < 0 ? first >= 0 && sides[first] : second > first;
        var places = shot switch
        {
            Shot.Wide => Wide(sides),
            Shot.Close => [new StagePlace(looksRight ? -50 : 50, 1.26, looksRight) { Rise = -140 }],
            Shot.Hands => [new StagePlace(looksRight ? -40 : 40, 1.06, looksRight) { Rise = 30 }],
            Shot.Answer when first < second => [Speaking(-130, true, 1.04), Before(785)],
            Shot.Answer => [Before(-785), Speaking(130, false, 1.04)],
            _ => Talking([.. seen.Select(index => sides[index])], Array.IndexOf(seen, first), looksRight),
        };
        return [.. sides.Select((_, index) => Array.IndexOf(seen, index) is >= 0 and var place ? places[place] : Speaking(0, index < first).Outside(index < first))];
    }

    private static StagePlace[] Talking(bool[] sides, int speaker, bool looksRight) => (speaker, sides.Length - speaker - 1) switch
    {
        (< 0, _) => Listening(sides),
        (0, 0) => [Speaking(sides[0] ? -Aside : Aside, sides[0])],
        (0, 1) => [Speaking(sides[0] ? -190 : -130, true, 1.05), Listening(370, 0.94)],
        (1, 0) => [Listening(-370, 0.94), Speaking(sides[1] ? 130 : 190, false, 1.05)],
        (0, _) => [Speaking(-310, true, 0.86), Listening(70, 0.74), Listening(385, 0.77)],
        (_, 0) => [Listening(-385, 0.77), Listening(-70, 0.74), Speaking(310, false, 0.86)],
        _ => [Listening(-375, 0.77), Speaking(0, looksRight, 0.86), Listening(375, 0.77)],
    };

    private static StagePlace Speaking(double x, bool looksRight, double scale = 1.08) => new(x, scale, looksRight);

    private static StagePlace Listening(double x, double scale, double brightness = 0.72) => new(x, scale, x < 0, brightness);

    /// <summary>So near that one sees little more than a shoulder.</summary>
    private static StagePlace Before(double x) => new(x, 1.5, x < 0, -0.3) { Rise = -450 };

    /// <summary>The narrator takes no light from them.</summary>
    private static StagePlace[] Listening(bool[] sides) => sides.Length switch
    {
        0 => [],
        1 => [Listening(sides[0] ? -240 : 240, 0.92, 0.85)],
        2 => [Listening(-280, 0.92, 0.85), Listening(280, 0.92, 0.85)],
        _ => [Listening(-350, 0.8, 0.85), Listening(0, 0.7, 0.7) with { LooksRight = sides[1] }, Listening(350, 0.8, 0.85)],
    };

    private static StagePlace[] Wide(IReadOnlyList<bool> sides)
    {
        return sides.Count switch
        {
            0 => [],
            1 => [FarAt(sides[0] ? -250 : 250, sides[0])],
            2 => [FarAt(-230, true), FarAt(230, false)],
            _ => [FarAt(-340, true), FarAt(0, sides[1]), FarAt(340, false)],
        };

        static StagePlace FarAt(double x, bool looksRight) => new(x, 0.74, looksRight, 0.85);
    }
}
