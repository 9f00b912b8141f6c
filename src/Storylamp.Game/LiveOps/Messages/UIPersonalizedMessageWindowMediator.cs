using Storylamp.Game.Economy;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Messages;

public sealed class UIPersonalizedMessageWindowMediator : ClosableWindowMediator<UIPersonalizedMessageWindow>
{
    public const string Name = "UIPersonalizedMessageWindowMediator";

    private TaskCompletionSource<bool>? _closed;
    private bool _isAccepted;

    public UIPersonalizedMessageWindowMediator(UIPersonalizedMessageWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.ActionButton.Click += (_, _) => OnButtonClick();
    }

    /// <param name="message">What the player reads.</param>
    /// <param name="closed">
    /// Done at the moment when the player closes the window, and cancelled when the game takes it away. Tells whether they did so
    /// with the button, which may say what comes then.
    /// </param>
    public void Show(PersonalizedMessageDto message, TaskCompletionSource<bool> closed)
    {
        (_closed, _isAccepted) = (closed, false);
        window.Fill(message);
        Show();
        if (message.background is { } art)
            facade.host.Loop.Start(() => ShowArt(art));
    }

    public void OnButtonClick()
    {
        _isAccepted = true;
        Close();
    }

    public override void Close(Action? onComplete = null)
    {
        base.Close(onComplete);
        _closed?.TrySetResult(_isAccepted);
    }

    public override void Abandon()
    {
        _closed?.TrySetCanceled();
        Close();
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
