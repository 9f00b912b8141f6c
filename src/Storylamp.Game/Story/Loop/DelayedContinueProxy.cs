namespace Storylamp.Game.Story;

/// <summary>Whether the story goes on in the next frame already, so that a second request is one too many.</summary>
public sealed class DelayedContinueProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "DelayedContinueProxy";

    public bool isContinuePending { get; private set; }

    public void SetContinuePending(bool isPending) => isContinuePending = isPending;
}
