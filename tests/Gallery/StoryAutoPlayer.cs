using Storylamp.Game.Core;
using Storylamp.Game.Story;

namespace Storylamp.Gallery;

/// <summary>Reads a story by itself, in real windows: goes on when a line stands, and takes the first of several answers.</summary>
internal sealed class StoryAutoPlayer(IFacade facade)
{
    private const double SecondsToRead = 0.4;

    private double _waited;

    public bool HasStory => facade.HasProxy(InkStoryStateProxy.Name);

    public void Update(double seconds)
    {
        _waited += seconds;
        if (_waited < SecondsToRead)
            return;
        _waited = 0;
        switch (facade.GetStoryBlockedReasonOrNull())
        {
            case null or EnterNameCmdDataVO.CmdName:
                facade.SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);
                break;
            default:
                TapFirst("story/choice1", "closet/confirm", "closet/buy", "closet/wear", "item/close", "call/reject", "endOfChapter/collect");
                break;
        }
    }

    private void TapFirst(params string[] ids)
    {
        var button = ids.Select(facade.host.Buttons.GetButtonById).FirstOrDefault(button => button?.control.IsEffectivelyEnabled == true);
        (button?.control as Avalonia.Controls.Button)?.RaiseEvent(new Avalonia.Interactivity.RoutedEventArgs(Avalonia.Controls.Button.ClickEvent));
    }
}
