using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Asks for agreement to the terms, before anything else happens on this device.</summary>
[WindowTemplate("UIGdprWindow")]
public sealed partial class GdprWindow : UIWindow
{
    public GdprWindow()
    {
        InitializeComponent();
        // The keyboard stands on the button already; what it agrees to must be heard, too.
        Presence.Watch(this, () => this.Announce("#agreement_message".ToLocalized(GameView.GetFacade(this)!)), () => { });
    }

    public Button okButton => OkButton;

    public Button termsButton => TermsButton;

    public Button privacyPolicyButton => PrivacyPolicyButton;

    public override bool isForGood => true;

    public override IMediator GetMediator(IFacade facade) => new GdprWindowMediator(this, facade);
}
