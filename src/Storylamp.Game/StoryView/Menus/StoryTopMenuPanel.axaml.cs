using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>The way home, and what the player can pay with while something costs.</summary>
[WindowTemplate("UIStoryTopMenu")]
public sealed partial class StoryTopMenuPanel : UIWindow
{
    private const double HiddenBy = 152;
    private const double FadeDuration = 0.3;

    public StoryTopMenuPanel() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new StoryTopMenuPanelMediator(this, facade);

    /// <summary>Slides the home button in or out. The counters stay as they are.</summary>
    public void SetActive(bool isActive, bool isAnimated)
    {
        IsVisible = true;
        HomeButton.SlideVertically(isActive, -HiddenBy, isAnimated);
    }

    /// <summary>Whether the home button closes what is open, and leaves nothing.</summary>
    public void SetLeadsBack(bool leadsBack)
    {
        (HomeIcon.IsVisible, BackIcon.IsVisible) = (!leadsBack, leadsBack);
        Localized.SetName(HomeButton, leadsBack ? "#spoken_back" : "#spoken_home");
    }

    public void SetCounters(bool hasDiamonds, bool hasTickets, bool isAnimated)
    {
        IsVisible = true;
        Show(Diamonds, hasDiamonds, isAnimated);
        Show(Tickets, hasTickets, isAnimated);
    }

    private void Show(Control counter, bool isShown, bool isAnimated)
    {
        var tweens = this.Tweens();
        tweens.Kill(counter);
        counter.IsHitTestVisible = isShown;
        counter.IsVisible |= isShown;
        tweens.FadeTo(counter, isShown ? 1 : 0, isAnimated ? FadeDuration : 0).Unscaled().OnComplete(() => counter.IsVisible = isShown);
    }
}
