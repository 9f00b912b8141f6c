using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Shows the text tooltip to whoever asks for it.</summary>
public sealed class TextTooltipPanelMediator : UITooltipMediator<TextTooltipPanel>
{
    public const string Name = "TextTooltipPanelMediator";

    /// <summary>The body is a <see cref="TextTooltipVO"/>; one with an empty text shows nothing.</summary>
    public const string ShowTextPopupTooltip = "ShowTextPopupTooltip";

    public TextTooltipPanelMediator(TextTooltipPanel tooltip, IFacade facade)
        : base(tooltip, Name, facade)
    {
        On<TextTooltipVO>(ShowTextPopupTooltip, Show);
    }

    private void Show(TextTooltipVO asked)
    {
        if (asked.texts.Any(string.IsNullOrEmpty))
            return;
        Tooltip.SetText(asked.texts.Select(text => text!.StartsWith('#') ? text.ToLocalized(facade) : text));
        Tooltip.ShowTooltip(asked.target, asked.layout);
    }
}
