namespace Storylamp.Game.Story;

public static class NotificationExtensions
{
    /// <summary>The command that an announcement of the story carries.</summary>
    public static T GetCmdDataVO<T>(this INotification notification) where T : class, ICmdData =>
        (T)((InkStoryStateVO)notification.body!).currentStateData!;
}
