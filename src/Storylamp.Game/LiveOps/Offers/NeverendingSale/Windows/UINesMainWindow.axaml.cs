using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The next cards, one under the other, over the envelope that they come from.</summary>
[WindowTemplate("UINesMainWindow")]
public sealed partial class UINesMainWindow : UIWindow
{
    private const double CardLeft = 110;
    private const double FirstSlot = 318;
    private const double SlotHeight = 410;
    private const double EnvelopeTop = 1580;

    // Where the envelope leaves the stage, and where it comes back from.
    private const double EnvelopeOut = -1080;
    private const double EnvelopeIn = 1080;

    private readonly List<NesCard> _cards = [];
    private Sequence? _motion;

    public UINesMainWindow()
    {
        InitializeComponent();
        for (var i = 0; i < NeverendingSaleProxy.VisiblePacks; i++)
        {
            var card = new NesCard();
            _cards.Add(card);
            Cards.Children.Add(card);
            Canvas.SetLeft(card, CardLeft);
        }
    }

    /// <summary>The cards from top to bottom; the first one can be taken.</summary>
    public IReadOnlyList<NesCard> cards => _cards;

    public override IMediator GetMediator(IFacade facade) => new UINesMainWindowMediator(this, facade);

    /// <summary>Puts everything where it stands while nothing moves.</summary>
    public void Arrange()
    {
        _motion?.Kill();
        for (var i = 0; i < _cards.Count; i++)
        {
            Pose.Of(_cards[i]).Reset();
            Pose.Of(_cards[i]).Y = SlotOf(i);
        }
        PutEnvelope(0);
    }

    public void TurnTimer() => Pose.Of(TimerArrow).Angle -= 45;

    /// <summary>
    /// Lets the first card go, the others move up, and a new one come out of the envelope. Then the new first card is unlocked.
    /// </summary>
    /// <returns>Whether all this was seen; false if something stopped it.</returns>
    public async Task<bool> TakeFirst(NesCardVO next)
    {
        var tweens = this.Tweens();
        var taken = _cards[0];
        var all = _motion = tweens.Sequence();
        all.Unscaled();
        all.Insert(0.2, tweens.ScaleTo(taken, 0, 0.4).Ease(Ease.InBack));
        for (var i = 1; i < _cards.Count; i++)
            all.Insert(0.2, tweens.MoveYTo(_cards[i], SlotOf(i - 1), 0.5).Ease(Ease.OutQuad));
        all.AppendCallback(() =>
        {
            taken.SetVo(next);
            taken.Shadow.Opacity = 0;
            Pose.Of(taken).Scale = 1;
            Pose.Of(taken).Y = EnvelopeTop + 40;
        });
        OpenEnvelope(all);
        all.Append(tweens.MoveYTo(taken, SlotOf(_cards.Count - 1), 0.5).Ease(Ease.OutQuad));
        all.Join(tweens.FadeTo(taken.Shadow, 1, 0.5).Ease(Ease.InCubic));
        MoveEnvelope(all, EnvelopeOut);
        all.AppendCallback(() => PutEnvelope(EnvelopeIn));
        MoveEnvelope(all, 0);
        all.Append(_cards[1].Unlock());
        if (!await all.Ended)
            return false;
        _cards.RemoveAt(0);
        _cards.Add(taken);
        return true;
    }

    private static double SlotOf(int index) => FirstSlot + index * SlotHeight;

    private void OpenEnvelope(Sequence all)
    {
        var tweens = this.Tweens();
        all.Append(tweens.ScaleYTo(Envelope.ClosedFlap, 0, 0.2).Ease(Ease.InQuad));
        all.Append(tweens.ScaleYTo(EnvelopeBack.OpenFlap, 1, 0.2).Ease(Ease.OutQuad));
    }

    private void MoveEnvelope(Sequence all, double x)
    {
        all.Append(this.Tweens().MoveXTo(EnvelopeBack, x, 0.3).Ease(Ease.InOutQuad));
        all.Join(this.Tweens().MoveXTo(EnvelopeFront, x, 0.3).Ease(Ease.InOutQuad));
    }

    /// <summary>Puts the closed envelope somewhere on its way.</summary>
    private void PutEnvelope(double x)
    {
        foreach (var layer in new Control[] { EnvelopeBack, EnvelopeFront })
            (Pose.Of(layer).X, Pose.Of(layer).Y) = (x, EnvelopeTop);
        Pose.Of(Envelope.ClosedFlap).ScaleY = 1;
        Pose.Of(EnvelopeBack.OpenFlap).ScaleY = 0;
    }
}
