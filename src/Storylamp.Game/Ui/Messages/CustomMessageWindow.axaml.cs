using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>Asks the player something, with one button or two.</summary>
[WindowTemplate("UICustomMessagePanel")]
public sealed partial class CustomMessageWindow : UIWindow
{
    private CustomMessageWindowMediator? _mediator;

    public CustomMessageWindow()
    {
        InitializeComponent();
        PositiveButton.Click += (_, _) => _mediator?.CloseAsPositive();
        NegativeButton.Click += (_, _) => _mediator?.CloseAsNegative();
    }

    public TextBlock titleText => TitleText;

    public TextBlock messageText => MessageText;

    public TextBlock infoText => InfoText;

    public TextBlock positiveButtonText => PositiveButtonText;

    public Button negativeButton => NegativeButton;

    public override Button? wayOut => NegativeButton;

    /// <summary>
    /// Whether something is lost with a "yes". "No" stands above it then, and it counts as a price: who taps on without looking,
    /// or clicks twice, must not agree to it.
    /// </summary>
    public bool isLoss
    {
        set
        {
            Answers.Children.Move(Answers.Children.IndexOf(PositiveButton), value ? 1 : 0);
            Price.SetIsLoss(PositiveButton, value);
        }
    }

    public override IMediator GetMediator(IFacade facade) => _mediator = new CustomMessageWindowMediator(this, facade);

    /// <summary>Escape says no to a question, and leaves what only has to be read or could not be loaded.</summary>
    public override void GoBack()
    {
        if (isQuestion)
            _mediator?.CloseAsNegative();
        else if (!negativeButton.IsVisible)
            _mediator?.CloseAsPositive();
        else
            _mediator?.Leave();
    }

    public void Show()
    {
        closableWindow!.FadeIn();
        this.PutOnTop();
    }

    public void Hide(Action? onHidden = null) => closableWindow!.FadeOut(false, onHidden);

    public void SetIcon(CustomMessageIcon icon) => Icon.Data = (Geometry)this.FindResource(icon switch
    {
        CustomMessageIcon.Book => "BookIcon",
        CustomMessageIcon.Chapter => "PlayIcon",
        _ => "LampIcon",
    })!;
}
