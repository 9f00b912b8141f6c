using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Tells the player something: one text, or a title and a text.</summary>
[WindowTemplate("UICommonMessagePanel")]
public sealed partial class CommonMessagePanel : UIWindow
{
    private CommonMessagePanelMediator? _mediator;

    public CommonMessagePanel()
    {
        InitializeComponent();
        closeButton!.Click += (_, _) => _mediator?.CloseButtonPressed();
        shade!.PointerPressed += (_, _) => _mediator?.OnBackPressed();
    }

    /// <summary>Shows a single message, or the title over a longer one.</summary>
    public TextBlock title => MessageTitle;

    public TextBlock message => MessageText;

    public Control warningContent => WarningContent;

    /// <summary>Turns while the player waits for something.</summary>
    public Control waitingContent => WaitingContent;

    public new CommonClosableWindow closableWindow => (CommonClosableWindow)base.closableWindow!;

    /// <param name="text">What stands below the title. Without it, the title is the message, in smaller letters.</param>
    public void SetMessage(string? text)
    {
        MessageText.SetText(text);
        MessageText.IsVisible = text != null;
        MessageTitle.Classes.Set("title", text != null);
        MessageTitle.Classes.Set("heading", text == null);
    }

    public override IMediator GetMediator(IFacade facade) => _mediator = new CommonMessagePanelMediator(this, facade);
}
