/*
 * Lays out the welcome-back rewards as cards in a top and a bottom line. SetRewards clears both
 * lines first, so it can be called again with other rewards.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIWelcomeBackGiftWindow")]
public sealed partial class UIWelcomeBackGiftWindow : UIWindow
{
    private const int LargestLine = 3;

    public UIWelcomeBackGiftWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIWelcomeBackGiftWindowMediator(this, facade);

    /// <summary>Shows the gift in one line or two; four things stand two by two.</summary>
    public void SetRewards(IReadOnlyList<PurchaseItemVO> rewards, IFacade facade)
    {
        TopLine.Children.Clear();
        BottomLine.Children.Clear();
        // Three rewards fill the top line and hide the bottom one, four split into 2 and 2, five
        // into 3 and 2.
        var onTop = rewards.Count == 4 ? 2 : LargestLine;
        BottomLine.IsVisible = rewards.Count > onTop;
        for (var i = 0; i < rewards.Count; i++)
        {
            var gift = new UIWelcomeBackGift();
            (i < onTop ? TopLine : BottomLine).Children.Add(gift);
            gift.SetReward(rewards[i], facade);
        }
    }
}
