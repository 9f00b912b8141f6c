/*
 * The one-second ticker drives Refresh, which asks the wheel proxy whether a spin is available and
 * compares the answer with the last one it acted on. Only a change enables or disables the button
 * and tells the promotions panel to show or hide the icon. A click leads to the wheel in the shop.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the wheel's icon in the lobby while a spin waits.</summary>
public sealed class UIWheelOfFortuneButtonMediator : UIWindowMediator
{
    public const string Name = "UIWheelOfFortuneButtonMediator";

    private readonly UIWheelOfFortuneButton _icon;
    private ActivePromotionDataVO? _iconData;
    /// <summary>
    /// Null until the first Refresh, so that even a first answer of false counts as a change.
    /// </summary>
    private bool? _iconState;

    public UIWheelOfFortuneButtonMediator(UIWheelOfFortuneButton icon, IFacade facade)
        : base(Name, facade)
    {
        _icon = icon;
        icon.Button.Click += (_, _) => WheelInLobby.OpenShopAtWheel(facade);
        On(TickerCommand.OneSecondHasPassed, Refresh);
    }

    public override void OnRegister() => Refresh();

    public override void OnRemove() => _icon.Destroy();

    public override void Close(Action? onComplete = null)
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        onComplete?.Invoke();
    }

    private void Refresh()
    {
        var wheel = facade.GetWheelOfFortuneProxy();
        var isShown = wheel.IsActiveAndAnySpinAvailable();
        if (isShown == _iconState)
            return;
        _iconState = _icon.Button.IsEnabled = isShown;
        if (isShown)
        {
            // Made at the first showing and reused, so startTime stays as it was then.
            _iconData ??= new ActivePromotionDataVO { promotionId = Name, icon = _icon, startTime = wheel.GetStartOfAvailability() };
            SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, _iconData);
        }
        else
        {
            Close();
        }
    }
}
