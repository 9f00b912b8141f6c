using Avalonia.Automation;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIWelcomeBackGiftWindow")]
public sealed class UIWelcomeBackGiftWindow : ItemsResultWindow
{
    private const int LargestLine = 3;
    private const double GiftWidth = 256;

    public UIWelcomeBackGiftWindow() => ButtonId.SetId(this, "welcome_back");

    public override IMediator GetMediator(IFacade facade) => new UIWelcomeBackGiftWindowMediator(this, facade);

    /// <summary>Says below each part of the gift what it is. They stand in one line or two; four things stand two by two.</summary>
    public void NameGifts(IFacade facade)
    {
        Items.MaxWidth = GiftWidth * (Items.Children.Count == 4 ? 2 : LargestLine);
        foreach (var gift in Items.Children.OfType<PurchaseItem>())
        {
            gift.Width = GiftWidth;
            gift.amount.Text = $"+{gift.vo.amount}";
            gift.SetNote(NesCard.NameOf(gift.vo.type).ToLocalized(facade));
            // Its amount is called so already.
            AutomationProperties.SetAccessibilityView(gift.note, AccessibilityView.Raw);
        }
    }
}
