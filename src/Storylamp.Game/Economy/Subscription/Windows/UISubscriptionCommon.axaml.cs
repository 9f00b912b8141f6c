using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>What the subscription brings, as every window that sells or shows it says.</summary>
public sealed partial class UISubscriptionCommon : UserControl
{
    public UISubscriptionCommon() => InitializeComponent();

    public bool HasFinePrint
    {
        get => FinePrint.IsVisible;
        set => FinePrint.IsVisible = value;
    }

    public void UpdateValues(IFacade facade)
    {
        foreach (var perk in Perks.Children.OfType<UISubscriptionPerk>())
            perk.UpdateValue(facade.GetPremiumSubscriptionProxy());
    }
}
