using Storylamp.Game.Economy;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Messages;

public sealed class UIPersonalizedMessageWindowMediator : ClosableWindowMediator<UIPersonalizedMessageWindow>
{
    public const string Name = "UIPersonalizedMessageWindowMediator";

    private Action? _onClosed;

    public UIPersonalizedMessageWindowMediator(UIPersonalizedMessageWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.ActionButton.Click += (_, _) => OnButtonClick();
    }

    /// <param name="message">What the player reads.</param>
    /// <param name="onClosed">Called once, at the moment when the player closes the window.</param>
    public void Show(PersonalizedMessageDto message, Action onClosed)
    {
        _onClosed = onClosed;
        window.Fill(message);
        Show();
        if (message.background is { } art)
            facade.host.Loop.Start(() => ShowArt(art));
    }

    public void OnButtonClick() => Close();

    public override void Close(Action? onComplete = null)
    {
        base.Close(onComplete);
        var onClosed = _onClosed;
        _onClosed = null;
        onClosed?.Invoke();
    }

    public override bool HasAnotherCloseButton() => true;

    public RewardUIHolder GetDiamondsRewardUI() => window.diamondsReward;

    public RewardUIHolder GetKeysRewardUI() => window.keysReward;

    private async Task ShowArt(Engine.Bundles.Sprite art)
    {
        await facade.host.Loop.NextFrame();
        window.ShowArt(art);
    }
}
