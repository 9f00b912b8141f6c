namespace Storylamp.Game.Ui;

/// <summary>Stands in for a window that is not built yet: it opens, says so and closes.</summary>
public sealed partial class PlaceholderWindow : UIWindow
{
    public PlaceholderWindow()
        : this(nameof(PlaceholderWindow))
    {
    }

    public PlaceholderWindow(string templateName)
    {
        InitializeComponent();
        MediatorName = templateName;
    }

    /// <summary>The name under which the missing window's mediator is looked for.</summary>
    public string MediatorName { get; set; }

    public override IMediator GetMediator(IFacade facade) => new PlaceholderWindowMediator(MediatorName, this, facade);
}
