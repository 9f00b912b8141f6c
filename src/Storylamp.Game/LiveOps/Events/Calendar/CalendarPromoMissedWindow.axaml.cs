/*
 * The view for missed days, which draws its picture in the given look and leaves its texts to the
 * mediator.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

public sealed partial class CalendarPromoMissedWindow : UIWindow
{
    /// <summary>
    /// No template name matches null, so this gives the usual look.
    /// </summary>
    public CalendarPromoMissedWindow()
        : this(CalendarLook.Of(null))
    {
    }

    public CalendarPromoMissedWindow(CalendarLook look)
    {
        InitializeComponent();
        Picture.Show(look);
    }

    public TextBlock confirmText => ConfirmText;

    public TextBlock availableText => AvailableText;

    public override IMediator GetMediator(IFacade facade) => new CalendarPromoMissedWindowMediator(this, facade);
}
