using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Shows the text tooltip to whoever asks for it.</summary>
public sealed class TextTooltipPanelMediator(TextTooltipPanel tooltip, IFacade facade)
    : UITooltipMediator<TextTooltipPanel>(tooltip, Name, facade)
{
    public const string Name = "TextTooltipPanelMediator";

    /// <summary>The body is a <see cref="TextTooltipVO"/>; one with an empty text shows nothing.</summary>
    public const string ShowTextPopupTooltip = "ShowTextPopupTooltip";

    public override IReadOnlyList<string> ListNotificationInterests() => [ShowTextPopupTooltip];

    public override void HandleNotification(INotification notification)
    {
        if (notification.body is not TextTooltipVO { texts: var texts } asked || texts.Any(string.IsNullOrEmpty))
            return;
        Tooltip.SetText(texts.Select(text => text!.StartsWith('#') ? text.ToLocalized(facade) : text));
        Tooltip.ShowTooltip(asked.target, asked.layout);
    }
}
