namespace Storylamp.Game.Story;

/// <summary>A line is written: the story is free, and goes on when the player taps.</summary>
public sealed class RemoveCharacterMotionOrTypingProxyCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string TypingOrMotionEnded = "TypingOrMotionEnded";

    public override string executeOnNotification => TypingOrMotionEnded;

    public override void Execute(INotification notification)
    {
        if (facade.GetStoryBlockedReasonOrNull() == DialogueLineCmdData.CmdName)
            facade.UnblockStoryProxy();
    }
}
