using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Asks for agreement to the terms, before anything else happens on this device.</summary>
[WindowTemplate("UIGdprWindow")]
public sealed partial class GdprWindow : UIWindow
{
    public GdprWindow() => InitializeComponent();

    public Button okButton => OkButton;

    public Button termsButton => TermsButton;

    public Button privacyPolicyButton => PrivacyPolicyButton;

    public override bool isForGood => true;

    public override IMediator GetMediator(IFacade facade) => new GdprWindowMediator(this, facade);
}
