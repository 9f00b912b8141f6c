using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The shop: offers that come and go, and the packs that are always there.</summary>
[WindowTemplate("UIShopV2")]
public sealed partial class UIShopWindow : UIWindow
{
    private const double SecondsForAnOffer = 3;

    private static readonly Vector Down = new(0, 1);

    private bool _isCarouselStill;
    private CancellationTokenSource? _hidden;

    public UIShopWindow()
    {
        InitializeComponent();
        OffersCarousel.onUserInteractionStarted += () => _isCarouselStill = true;
        Presence.Watch(this, StartTurning, () => _hidden?.Cancel());
    }

    /// <summary>Every card, from the cheapest pack on.</summary>
    public IReadOnlyList<ShopCard> Cards => [.. DiamondCards.Children.Concat(KeyCards.Children).Cast<ShopCard>()];

    private CommonClosableWindow closableContent => (CommonClosableWindow)closableWindow!;

    public override IMediator GetMediator(IFacade facade) => new UIShopWindowMediator(this, facade);

    public void SlideIn(Action onComplete) => closableContent.SlideIn(onComplete, Down);

    public void SlideOut(Action onComplete) => closableContent.SlideOut(onComplete, -Down, withAnimation: true);

    public void Hide() => closableContent.FadeOut(isInstant: true, null);

    public void PutIntoCarousel(Control panel, int place)
    {
        OffersCarousel.Add(panel, place);
        OffersCarousel.IsVisible = true;
        OffersCarousel.NamePages();
    }

    public void TakeFromCarousel(Control panel)
    {
        OffersCarousel.Remove(panel);
        OffersCarousel.IsVisible = !OffersCarousel.IsEmpty;
        Keep(panel);
    }

    public void Put(Panel area, Control panel, int place)
    {
        area.Children.Insert(place, panel);
        area.IsVisible = panel.IsVisible = true;
    }

    public void Take(Panel area, Control panel)
    {
        area.Children.Remove(panel);
        area.IsVisible = area.Children.Count > 0;
        Keep(panel);
    }

    /// <summary>Shows one offer and no other after it, until the player wants that.</summary>
    public void KeepCarouselAt(int place, bool instant)
    {
        _isCarouselStill = true;
        OffersCarousel.MoveToPanel(place, instant);
    }

    /// <summary>A panel that is not offered waits here, out of sight and still on the stage.</summary>
    private void Keep(Control panel) => Storeroom.Children.Add(panel);

    private void StartTurning()
    {
        _hidden = new CancellationTokenSource();
        var cancel = _hidden.Token;
        _isCarouselStill = false;
        Motion.GetTweens(this)?.Loop.Start(() => TurnCarousel(cancel));
    }

    /// <summary>Shows one offer after another, until the player takes over.</summary>
    private async Task TurnCarousel(CancellationToken cancel)
    {
        while (true)
        {
            await this.Tweens().Loop.RealSeconds(SecondsForAnOffer, cancel);
            if (OffersCarousel.IsEmpty || _isCarouselStill)
                return;
            OffersCarousel.MoveToPanel((OffersCarousel.targetPanelId + 1) % OffersCarousel.PanelsCount, instant: false);
        }
    }
}
