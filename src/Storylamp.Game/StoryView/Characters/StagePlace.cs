namespace Storylamp.Game.StoryView;

/// <summary>A place in the picture where somebody stands.</summary>
/// <param name="X">From the stage's middle to the right.</param>
/// <param name="Scale">How large they are there: 1 in front, and less further back.</param>
/// <param name="LooksRight">Whether they look to the right.</param>
public readonly record struct StagePlace(double X, double Scale, bool LooksRight)
{
    /// <summary>How far beside the middle somebody speaks.</summary>
    public const double Aside = 120;

    /// <summary>How high above the stage's lower edge people's eyes are.</summary>
    private const double Eyes = 1060;

    /// <summary>How much higher than in front somebody's feet are, whose eyes stay nearly where they are.</summary>
    public double Rise => (1 - Scale) * Eyes;

    /// <summary>Where everybody stands while one of them speaks, or the narrator.</summary>
    /// <param name="sides">For each of them, from left to right, whether they came from the left.</param>
    /// <param name="speaker">Who speaks; -1 for the narrator.</param>
    public static StagePlace[] Of(IReadOnlyList<bool> sides, int speaker)
    {
        if (speaker < 0)
            return OfListeners(sides);
        var isOnTheLeft = sides[speaker];
        var (left, right) = (speaker, sides.Count - speaker - 1);
        // Who speaks makes room for those who stand behind them.
        var x = isOnTheLeft ? (left > 0 ? -20 : -Aside) : (right > 0 ? 20 : Aside);
        var places = new StagePlace[sides.Count];
        places[speaker] = new StagePlace(x, 1, left == 0 ? right > 0 || isOnTheLeft : right > 0 && isOnTheLeft);
        for (var i = 0; i < speaker; i++)
            places[i] = Beside(x, -1, isOuter: i == 0, left > 1);
        for (var i = speaker + 1; i < sides.Count; i++)
            places[i] = Beside(x, 1, isOuter: i == sides.Count - 1, right > 1);
        return places;
    }

    private static StagePlace Beside(double speaker, int side, bool isOuter, bool isCrowded)
    {
        const double Edge = 360;
        var x = isCrowded && !isOuter ? speaker + (side * 280) : side * Math.Min(Math.Abs(speaker + (side * 430)), Edge);
        return new StagePlace(x, isCrowded && !isOuter ? 0.68 : 0.8, side < 0);
    }

    private static StagePlace[] OfListeners(IReadOnlyList<bool> sides) => sides.Count switch
    {
        0 => [],
        1 => [new StagePlace(sides[0] ? -240 : 240, 0.84, sides[0])],
        2 => [new StagePlace(-290, 0.84, true), new StagePlace(290, 0.84, false)],
        _ => [new StagePlace(-350, 0.8, true), new StagePlace(0, 0.7, sides[1]), new StagePlace(350, 0.8, false)],
    };
}
