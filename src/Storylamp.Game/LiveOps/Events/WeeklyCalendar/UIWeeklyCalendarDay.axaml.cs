/*
 * Draws the card of one daily gift. SetGift fills in the amount and the picture, and SetState
 * gives the card its look. The card keeps its last state, because the sparks and the growing mark
 * belong to the change from due to taken and not to the taken state itself.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>One of the week's gifts.</summary>
public sealed partial class UIWeeklyCalendarDay : UserControl
{
    private State? _state;

    public UIWeeklyCalendarDay() => InitializeComponent();

    public enum State
    {
        NotAvailableToReceive = 0,
        AvailableToReceive = 1,
        Received = 2,
    }

    public TextBlock dayText => DayText;

    public Image picture => Picture;

    public TextBlock amountText => AmountText;

    public void SetGift(WeeklyCalendarProxy.Gift gift)
    {
        AmountText.Text = $"{gift.amount}";
        var item = gift.GetItem();
        SpokenAmount.SetOf(AmountText, item?.type.ToString());
        Picture.Source = item == null ? null : RewardPictures.Of(item.type, this);
    }

    /// <summary>A gift that is taken before the player's eyes is ticked off with a little light.</summary>
    public void SetState(State state)
    {
        // Must be read before _state is overwritten. On a new card _state is null, so a gift taken
        // earlier gets its mark without the sparks, and setting Received twice does not replay
        // them.
        var wasTakenNow = _state == State.AvailableToReceive && state == State.Received && IsEffectivelyVisible;
        _state = state;
        Face.Classes.Set("selected", state == State.AvailableToReceive);
        Face.Opacity = state == State.Received ? 0.55 : 1;
        Mark.IsVisible = state == State.Received;
        // Full size is the resting pose; a gift taken just now starts again from 0 below and grows
        // to 1.
        Pose.Of(Mark).Scale = 1;
        if (!wasTakenNow)
            return;
        Sparks.Burst(26);
        Pose.Of(Mark).Scale = 0;
        this.Tweens().ScaleTo(Mark, 1, 0.5).Ease(Ease.OutBack);
    }
}
