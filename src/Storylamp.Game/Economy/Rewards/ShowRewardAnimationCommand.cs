namespace Storylamp.Game.Economy;

/// <summary>Lets a reward of any kind fly to its counter; its body is a <see cref="Config"/>.</summary>
public sealed class ShowRewardAnimationCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ShowRewardAnimationCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (notification.body is not Config config)
            throw new ArgumentException($"The body of the notification {Name} must be an object of the type Config");
        if (facade.FindRewardAnimation(config.type) is not { } animation)
        {
            Ovrix.LogError("Unknown config type", Name);
            config.onFinished?.Invoke();
            return;
        }
        var bar = facade.FindTopMenuPanelMediator();
        bar?.SetCounterActive(config.type, false);
        animation.Show(config.from, config.to, () =>
        {
            bar?.SetCounterActive(config.type, true);
            config.onFinished?.Invoke();
        });
    }

    public sealed class Config
    {
        public RewardType type;

        /// <summary>The amount before the gain.</summary>
        public int from;

        /// <summary>The amount after it.</summary>
        public int to;

        public Action? onFinished;
    }
}
