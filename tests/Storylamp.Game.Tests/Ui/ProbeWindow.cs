using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

/// <summary>A small window with a button, for tests of what windows have in common.</summary>
public sealed class ProbeWindow : UIWindow
{
    public ProbeWindow()
    {
        var button = new Button { Width = 300, Height = 120 };
        ButtonId.SetId(button, "probe");
        Content = new CommonClosableWindow { Child = new Border { Child = button } };
    }

    public CommonClosableWindow closable => (CommonClosableWindow)Content!;

    public override IMediator GetMediator(IFacade facade) => new ProbeWindowMediator("Probe", this, facade);
}
