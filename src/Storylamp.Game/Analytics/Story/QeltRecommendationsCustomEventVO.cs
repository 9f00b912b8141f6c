/*
 * Carries an event's name and its parameters as name-value pairs.
 */
namespace Storylamp.Game.Analytics;

public sealed class QeltRecommendationsCustomEventVO
{
    public string eventName = "";
    public IReadOnlyList<(string name, object value)> customParameters = [];
}
