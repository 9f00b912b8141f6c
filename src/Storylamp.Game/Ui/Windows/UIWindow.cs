using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Storylamp.Game.Ui;

/// <summary>
/// The view of a window, panel or popup. Its mediator holds the behaviour and exists as long as the view does.
/// </summary>
public abstract class UIWindow : UserControl
{
    /// <summary>The window's own close button: the one named "CloseButton".</summary>
    public Button? closeButton => this.GetLogicalDescendants().OfType<Button>()
        .FirstOrDefault(button => button.Name == "CloseButton");

    /// <summary>What shows and hides the window with an animation, when it has such a thing.</summary>
    public ClosableWindow? closableWindow => this.GetLogicalDescendants().OfType<ClosableWindow>().FirstOrDefault();

    /// <summary>What darkens the whole screen behind the window.</summary>
    public virtual Control? shade => (closableWindow as CommonClosableWindow)?.shading;

    /// <summary>
    /// Whether the player is asked for something that cannot be taken back, such as a place in a book or a coupon. Enter then
    /// shows the ring on the answer first, and only the next one gives it.
    /// </summary>
    public bool isQuestion { get; set; }

    /// <summary>
    /// What Enter and Space press while the window is in front, if it is free: the page's only "primary" button, if there is
    /// just one.
    /// </summary>
    public virtual Button? mainButton => !isQuestion && GameView.GetFacade(this) is { } facade
        ? FrontPage.Find(facade.host.Canvas).FindPrimaryButton()
        : null;

    /// <summary>What leaves the window without a price. Enter and Space mean it where they may press nothing else.</summary>
    public virtual Button? wayOut => closeButton;

    /// <summary>
    /// What is selected on the page, where that needs no second press: Enter and Space mean there what they mean without the ring.
    /// </summary>
    public virtual Button? selectedButton => null;

    /// <summary>
    /// Whether what is confirmed there stays, such as a name. Enter and Space then count only from who has looked at it,
    /// and the first one only shows what it would press.
    /// </summary>
    public virtual bool isForGood => false;

    /// <summary>Whether players come here of themselves, also where no tap has opened it.</summary>
    public virtual bool isHome => false;

    /// <summary>Makes the window's mediator; whoever loads the window registers it.</summary>
    public abstract IMediator GetMediator(IFacade facade);

    /// <summary>What Enter and Space mean where that is no button.</summary>
    /// <returns>Whether they mean something; if not, they press the <see cref="mainButton"/>.</returns>
    public virtual bool Confirm() => false;

    /// <summary>One of the things on offer, counted from 0: what the digits press.</summary>
    public virtual Button? FindChoice(int index) => null;

    /// <summary>Called at Tab and the arrows: brings what hides while nobody looks for it.</summary>
    public virtual void Reveal()
    {
    }

    /// <summary>What Escape means; as a rule it closes the top window that can be closed.</summary>
    public virtual void GoBack() => GameView.GetFacade(this)?.SendNotification(ApplicationEvents.BackAreaPressed);

    /// <summary>Called once, on the canvas, before the mediator is made. The shade then covers the unsafe strips too.</summary>
    public virtual void Init(IFacade facade)
    {
        if (shade == null || !facade.HasMediator(CommonCanvasMediator.Name))
            return;
        var canvas = facade.GetCommonCanvasMediator();
        shade.InsertSizeOffsets(-canvas.topOffset, -canvas.bottomOffset);
    }
}
