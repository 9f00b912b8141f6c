/*
 * Shows an egg when EasterEggs starts one and hides it when EasterEggs finishes it. The time left
 * is read from there and a catch is handed back there, so this mediator decides nothing about the
 * egg itself. It goes when the hunt completes.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class UIEasterQuickTimeEventButtonMediator : QuickPrizeButtonMediator
{
    public const string Name = "UIEasterQuickTimeEventButtonMediator";

    private readonly EasterEggs _eggs;

    public UIEasterQuickTimeEventButtonMediator(UIEasterQuickTimeEventButton button, IFacade facade)
        : base(Name, button, facade)
    {
        _eggs = facade.GetEasterOfferProxy().Eggs;
        On<bool>(EasterEggs.OnQuickTimeEventStarted, hasVideo =>
        {
            button.ShowEgg(hasVideo);
            Show();
            facade.GetSoundEffectsMediator().Play("egg");
        });
        // The column stays locked while the eggs are still loading.
        On(EasterEggs.OnQuickTimeEventFinished, () => Hide(unlocksColumn: !_eggs.IsLoading));
        On(EasterOfferProxy.OnEggsAmountChanged, () => facade.GetSoundEffectsMediator().Play("egg_caught"));
        On(EasterOfferProxy.EasterOfferCompleted, () => facade.RemoveMediator(Name));
    }

    protected override double timeLeft => _eggs.GetNormalizedTimeLeft();

    protected override void Take() => _eggs.Catch();
}
