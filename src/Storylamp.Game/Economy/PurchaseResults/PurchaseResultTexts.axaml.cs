/*
 * Chooses the texts of a result window by its state, or takes the keys of other ones for its two
 * headings.
 */
using Avalonia.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;
using State = Storylamp.Game.Economy.UIPurchaseCompletedWindowMediator.State;

namespace Storylamp.Game.Economy;

/// <summary>Says what came of a purchase, or that something is free.</summary>
public sealed partial class PurchaseResultTexts : UserControl
{
    public PurchaseResultTexts() => InitializeComponent();

    public void Show(State state)
    {
        // Free shows just the subheading of these four, Success all but the failure text, and Fail
        // the heading with the failure text.
        Heading.IsVisible = state != State.Free;
        Localized.SetKey(Heading, state == State.Fail ? "#purchase_rejected" : "#purchase_success_header");
        Subheading.IsVisible = state != State.Fail;
        Localized.SetKey(Subheading, state == State.Free ? "#purchase_desc" : "#purchase_success");
        SuccessDescription.IsVisible = state == State.Success;
        FailDescription.IsVisible = state == State.Fail;
        this.AnnounceTitle();
        if (state == State.Fail)
            this.Announce("#purchase_fail_desc".ToLocalized(GameView.GetFacade(this)!));
    }

    /// <summary>Says something else about what is free.</summary>
    public void Show(string headingKey, string subheadingKey)
    {
        // Free has hidden the heading, so it is brought back here. The visibility of the other
        // texts stays as the last state left it, and after Fail the subheading would remain
        // hidden.
        Heading.IsVisible = true;
        Localized.SetKey(Heading, headingKey);
        Localized.SetKey(Subheading, subheadingKey);
    }
}
