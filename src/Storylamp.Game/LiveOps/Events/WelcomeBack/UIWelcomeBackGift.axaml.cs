/*
 * Fills the card for a single reward of the welcome-back gift: the picture and the spoken name
 * follow the reward's type, and the amount is written with a plus, as in +5.
 */
using Avalonia.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>One part of the gift: its picture, how much of it there is, and its name.</summary>
public sealed partial class UIWelcomeBackGift : UserControl
{
    public UIWelcomeBackGift() => InitializeComponent();

    public void SetReward(PurchaseItemVO reward, IFacade facade)
    {
        Icon.Source = RewardPictures.Of(reward.type, this);
        SpokenAmount.SetOf(CounterText, $"{reward.type}");
        CounterText.Text = $"+{reward.amount}";
        TypeText.Text = KeyOf(reward.type).ToLocalized(facade);
    }

    /// <summary>
    /// Any type without an arm of its own is named as diamonds, so a new kind of reward needs its
    /// own arm to show its name.
    /// </summary>
    private static string KeyOf(PurchaseItemVO.Type type) => type switch
    {
        PurchaseItemVO.Type.OutfitTickets => "#nes_outfit_ticket",
        PurchaseItemVO.Type.HaircutTickets => "#nes_hair_ticket",
        PurchaseItemVO.Type.ChoiceTickets => "#nes_choice_ticket",
        PurchaseItemVO.Type.Keys => "#nes_keys_item",
        _ => "#nes_diamonds_item",
    };
}
