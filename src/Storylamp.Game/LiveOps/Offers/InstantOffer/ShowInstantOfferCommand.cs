using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Says what is missing. Packs that would help are not offered yet.</summary>
[Inactive]
public sealed class ShowInstantOfferCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ShowInstantOfferCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var shortage = (NotEnoughResourceVO)notification.body!;
        var text = (shortage.type == ResourceType.Keys ? "#missing_keys" : "#missing_diamonds").ToLocalized(facade);
        facade.GetCommonMessagePanelMediator().ShowMessage(
            text.Replace("${amount}", $"{shortage.amount}"), isCloseButtonActive: true, addToStack: true);
    }
}
