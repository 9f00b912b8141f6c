namespace Storylamp.Game.Story;

/// <summary>While it is registered, the story waits for what its key names: a command, the choices, or nothing more.</summary>
public sealed class SomethingIsBlockingFurtherProgressProxy : Proxy
{
    public const string Name = "SomethingIsBlockingFurtherProgress";

    /// <summary>Sent with the new key, or with an empty one when the story is free.</summary>
    public const string OnStoryBlockedKeyChanged = "OnStoryBlockedKeyChanged";

    public SomethingIsBlockingFurtherProgressProxy(string blockingKey, IFacade facade)
        : base(Name, facade)
    {
        data = blockingKey;
    }

    public string blockingKey => (string)data!;

    public override void OnRegister() => SendNotification(OnStoryBlockedKeyChanged, blockingKey);

    public override void OnRemove() => SendNotification(OnStoryBlockedKeyChanged, "");

    /// <summary>
    /// Lets the story go on. Nothing happens when this block no longer stands: the choices have taken its place, or the
    /// chapter was left.
    /// </summary>
    public void LiftAndContinue()
    {
        if (!facade.HasProxy(Name) || facade.GetProxy(Name) != this)
            return;
        facade.RemoveProxy(Name);
        SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);
    }
}
