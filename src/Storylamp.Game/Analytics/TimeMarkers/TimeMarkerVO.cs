namespace Storylamp.Game.Analytics;

/// <summary>The time that a named operation took, in real seconds since the start of the game.</summary>
public sealed class TimeMarkerVO
{
    public string name = "";
    public float startTimeSinceStartup;
    public float stopTimeSinceStartup;
    public float duration;

    /// <summary>The longest frame while the operation ran.</summary>
    public float longestDeltaTime;

    /// <summary>The window was not in front all the time, so the frames say little.</summary>
    public bool incorrectDeltaTime;

    public string key = "";
    public (string name, object value)[] customParameters = [];
}
