namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the player has achieved, and the rewards for it.</summary>
[Inactive]
public sealed class AchievementsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "AchievementsProxy";

    /// <exception cref="KeyNotFoundException">There is no such achievement.</exception>
    public IAchievement GetAchievement(string name) => throw new KeyNotFoundException(name);
}
