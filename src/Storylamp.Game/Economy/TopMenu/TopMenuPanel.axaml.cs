using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The bar over the lobby and most windows: what the player owns, the way to the shop, and the shared back button.</summary>
[WindowTemplate("UITopMenu")]
public sealed partial class TopMenuPanel : UIWindow
{
    private const double SlideTime = 0.3;
    private const double FadeTime = 0.2;

    public TopMenuPanel()
    {
        InitializeComponent();
        Wobble = new DiamondsPanelWobble(Diamonds, PlusSign, Glare);
    }

    internal DiamondsPanelWobble Wobble { get; }

    public override IMediator GetMediator(IFacade facade) => new TopMenuPanelMediator(this, facade);

    /// <summary>Slides the bar in or out, or puts it there at once.</summary>
    public void SetPanelActive(bool active, bool withTween, Action? onCompleted)
    {
        var tweens = this.Tweens();
        var pose = Pose.Of(TopMenu);
        tweens.Kill(TopMenu);
        IsHitTestVisible = active;
        if (active || !withTween)
            IsVisible = TopMenu.IsVisible = active;
        if (!withTween)
        {
            pose.Y = active ? 0 : -TopMenu.Height;
            onCompleted?.Invoke();
            return;
        }
        pose.Y = active ? -TopMenu.Height : 0;
        tweens.MoveYTo(TopMenu, active ? 0 : -TopMenu.Height, SlideTime).OnComplete(() =>
        {
            TopMenu.IsVisible = active;
            onCompleted?.Invoke();
        });
    }

    public void SetCloseButtonActive(bool active) => Fade(BackButton, active, SlideTime);

    /// <summary>Shows how many tickets there are; none are not worth a counter.</summary>
    public void ShowTickets(int amount)
    {
        TicketQuantity.Text = $"{amount}";
        Fade(Tickets, amount > 0, FadeTime);
    }

    private void Fade(Control part, bool active, double duration)
    {
        var tweens = this.Tweens();
        tweens.Kill(part);
        part.IsHitTestVisible = active;
        part.IsVisible |= active;
        tweens.FadeTo(part, active ? 1 : 0, duration).Unscaled().OnComplete(() => part.IsVisible = active);
    }
}
