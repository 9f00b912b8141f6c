using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Lets the two gestures that an expression may have take turns: "surprised" and "surprised_again".</summary>
public sealed class GestureTurns
{
    private readonly HashSet<string> _last = [];

    /// <param name="arms">The arm and the sleeve over it. Both must know the second gesture.</param>
    /// <param name="expression">What somebody is about to feel.</param>
    public string Next(IEnumerable<ArmPictures> arms, string expression)
    {
        var second = expression + "_again";
        if (!arms.All(arm => arm.FindGesture(second) != null) || _last.Add(expression))
            return expression;
        _last.Remove(expression);
        return second;
    }
}
