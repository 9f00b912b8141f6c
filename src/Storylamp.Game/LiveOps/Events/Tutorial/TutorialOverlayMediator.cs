/*
 * Shows the hint over a given control and records the tutorial as done when the hint is completed.
 * ShowTutorialHint brings the control; the hint layer then answers with one of two events.
 * Completion goes out as TutorialStepFinished and comes back to Finish, while a target that has
 * gone leads straight to Close. Both paths remove the mediator, but the vanished target leaves
 * completedPiggyBankTutorial untouched.
 */
using Avalonia.Controls;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Points at the piggy bank, once.</summary>
public sealed class TutorialOverlayMediator : UIWindowMediator
{
    public const string Name = "TutorialOverlayMediator";

    /// <summary>Sent with the control to point at.</summary>
    public const string ShowTutorialHint = "ShowTutorialHint";

    public const string TutorialStepFinished = "TutorialStepFinished";

    public TutorialOverlayMediator(TutorialOverlay overlay, IFacade facade)
        : base(Name, facade)
    {
        Overlay = overlay;
        overlay.HintLayer.onCompleted += () => SendNotification(TutorialStepFinished);
        overlay.HintLayer.onTargetGone += () => Close();
        On<Control>(ShowTutorialHint, target =>
        {
            overlay.Show(target);
            overlay.Announce("#piggybank_hint".ToLocalized(facade));
        });
        On(TutorialStepFinished, Finish);
    }

    public TutorialOverlay Overlay { get; }

    public override void OnRemove() => Overlay.Destroy();

    /// <summary>Ends the hint. Who could not see it gets it again.</summary>
    public override void Close(Action? onComplete = null)
    {
        facade.RemoveMediator(Name);
        SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, false);
        onComplete?.Invoke();
    }

    private void Finish()
    {
        var bank = facade.GetPiggyBankProxy();
        // The flag is set and saved before the synchronization is requested, so that the request
        // finds it in the record.
        bank.proxyData.completedPiggyBankTutorial = true;
        bank.Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        Close();
    }
}
