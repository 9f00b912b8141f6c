/*
 * A badge with one line of text, which its mediator fills in.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Names the environment that this start uses.</summary>
[WindowTemplate("UIEnvironmentRibbon")]
public sealed class EnvironmentRibbon : UIWindow
{
    private readonly TextBlock _caption = new();

    public EnvironmentRibbon() => Content = new Border { Classes = { "badge" }, Child = _caption };

    /// <summary>
    /// Avalonia finds a control's theme by this type; with UserControl's, the ribbon needs none of
    /// its own.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(UserControl);

    public override IMediator GetMediator(IFacade facade) => new EnvironmentRibbonMediator(this, facade);

    public void SetText(string text) => _caption.Text = text;
}
