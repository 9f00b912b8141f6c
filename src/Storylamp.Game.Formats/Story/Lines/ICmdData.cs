namespace Storylamp.Game.Story;

/// <summary>What a line of a story asks for.</summary>
public interface ICmdData
{
    /// <summary>The command's name; "InkStoryStateChanged" and this name make the notification that carries it.</summary>
    string cmdName { get; }
}
