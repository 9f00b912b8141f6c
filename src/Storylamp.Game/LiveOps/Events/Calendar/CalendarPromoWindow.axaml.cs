/*
 * The view that announces a month, with a picture in the given look and a title that the mediator
 * sets.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

public sealed partial class CalendarPromoWindow : UIWindow
{
    public CalendarPromoWindow()
        : this(CalendarLook.Of(null))
    {
    }

    public CalendarPromoWindow(CalendarLook look)
    {
        InitializeComponent();
        Picture.Show(look);
    }

    public TextBlock title => Title;

    public override IMediator GetMediator(IFacade facade) => new CalendarPromoWindowMediator(this, facade);
}
