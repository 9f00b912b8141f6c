namespace Storylamp.Game.StoryView;

/// <summary>A place in the picture where somebody stands.</summary>
/// <param name="X">From the stage's middle to the right.</param>
/// <param name="Scale">How large they are there: 1 in front, and less further back.</param>
/// <param name="LooksRight">Whether they look to the right.</param>
/// <param name="Brightness">1 for who speaks, and less in quieter light.</param>
public readonly record struct StagePlace(double X, double Scale, bool LooksRight, double Brightness = 1)
{
    /// <summary>How far beside the middle somebody speaks.</summary>
    public const double Aside = 120;

    /// <summary>How high above the stage's lower edge people's eyes are.</summary>
    private const double Eyes = 1060;

    /// <summary>How much higher than in front somebody's feet are, whose eyes stay nearly where they are.</summary>
    public double Rise { get; init; } = (1 - Scale) * Eyes;

    /// <summary>Where everybody stands while one of them speaks, or the narrator.</summary>
    /// <param name="sides">For each of them, from left to right, whether they came from the left.</param>
    /// <param name="speaker">Who speaks; -1 for the narrator.</param>
    /// <param name="partner">Whom they answer: who stands between two others turns to them.</param>
    public static StagePlace[] Of(IReadOnlyList<bool> sides, int speaker, int partner)
    {
        var (before, behind) = (speaker, sides.Count - speaker - 1);
        return (before, behind) switch
        {
            (< 0, _) => OfListeners(sides),
            (0, 0) => [Speaking(sides[0] ? -Aside : Aside, sides[0])],
            (0, 1) => [Speaking(sides[0] ? -150 : -70, true), Listening(335, 0.75)],
            (1, 0) => [Listening(-335, 0.75), Speaking(sides[1] ? 70 : 150, false)],
            (0, _) => [Speaking(-235, true), Listening(165, 0.62), Listening(400, 0.7)],
            (_, 0) => [Listening(-400, 0.7), Listening(-165, 0.62), Speaking(235, false)],
            _ => [Listening(-375, 0.7), Speaking(0, partner > speaker), Listening(375, 0.7)],
        };
    }

    private static StagePlace Speaking(double x, bool looksRight) => new(x, 0.92, looksRight);

    private static StagePlace Listening(double x, double scale, double brightness = 0.55) => new(x, scale, x < 0, brightness);

    /// <summary>The narrator takes no light from them.</summary>
    private static StagePlace[] OfListeners(IReadOnlyList<bool> sides) => sides.Count switch
    {
        0 => [],
        1 => [Listening(sides[0] ? -240 : 240, 0.79, 0.85)],
        2 => [Listening(-280, 0.79, 0.85), Listening(280, 0.79, 0.85)],
        _ => [Listening(-350, 0.75, 0.85), Listening(0, 0.66, 0.7) with { LooksRight = sides[1] }, Listening(350, 0.75, 0.85)],
    };
}
