using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A phone that rings, and then the recording of the call.</summary>
[WindowTemplate("UIAudioCallWindow")]
public sealed partial class UIAudioCallWindow : UIWindow
{
    private const double Duration = 0.3;
    private const double RejectAside = -240;
    private const double RingDuration = 1.2;

    private string _words = "";

    public UIAudioCallWindow()
    {
        InitializeComponent();
        AcceptButton.WantCalmTaps();
        RejectButton.WantCalmTaps();
    }

    /// <summary>False while it rings, true once the call was taken.</summary>
    public bool IsPlayState { get; private set; }

    /// <summary>
    /// Takes the call, and hangs up when all was said. Who presses on in between, as in the story, must not stop the recording: its
    /// buttons want the ring.
    /// </summary>
    public override Button? mainButton => !IsPlayState ? AcceptButton : Player.IsCompleted ? RejectButton : null;

    /// <summary>While it rings, who does not want to pay declines it.</summary>
    public override Button? wayOut => IsPlayState ? null : RejectButton;

    private Tweener tweens => this.Tweens();

    public override IMediator GetMediator(IFacade facade) => new UIAudioCallWindowMediator(this, facade);

    /// <summary>1 takes the call, 2 declines it.</summary>
    public override Button? FindChoice(int index) => IsPlayState ? null : index switch
    {
        0 => AcceptButton,
        1 => RejectButton,
        _ => null,
    };

    /// <summary>
    /// A call that was declined or cut off does not come again, and may have been paid for. So Escape only goes to the button that
    /// does it, until all was said.
    /// </summary>
    public override void GoBack()
    {
        if (IsPlayState && Player.IsCompleted)
            base.GoBack();
        else
            RejectButton.Focus(NavigationMethod.Tab);
    }

    public void ShowCaller(string name, IImage? picture)
    {
        CharacterName.SetText(name);
        this.Announce(name);
        CharacterImage.Source = picture;
    }

    public void SetCallState(int price, int discountedPrice, DiscountType? discount)
    {
        IsPlayState = false;
        ShowWords("", isTranslated: false);
        Diamonds.IsVisible = PriceGround.IsVisible = discountedPrice != 0;
        Ui.Price.SetIsOne(AcceptButton, discountedPrice != 0);
        Diamonds.Opacity = 1;
        Diamonds.IsHitTestVisible = true;
        Price.Show(price, discountedPrice, discount);
        var facade = GameView.GetFacade(this)!;
        AcceptButton.SetSpokenName("#spoken_call_accept".ToLocalized(facade), SpokenPrice.Of(discountedPrice, discount, facade));
        this.AnnounceChoices([AcceptButton, RejectButton]);
        Player.Opacity = 0;
        Player.IsHitTestVisible = false;
        Pose.Of(RejectButton).X = RejectAside;
        AcceptButton.IsVisible = true;
        tweens.Kill(Ring);
        tweens.Between(0.92, 1.25, RingDuration, scale => Pose.Of(Ring).Scale = scale).Ease(Ease.OutCubic).Loop().On(Ring);
        tweens.Between(0.9, 0, RingDuration, opacity => Ring.Opacity = opacity).Loop().On(Ring);
    }

    /// <summary>Lets the player read what is being said.</summary>
    /// <param name="text">The line.</param>
    /// <param name="isTranslated">Whether the recording speaks another language, so that who hears the screen needs it told.</param>
    public void ShowWords(string text, bool isTranslated)
    {
        if (text == _words)
            return;
        _words = text;
        Words.SetText(text);
        if (isTranslated)
            this.Announce(text);
    }

    public void SetPlayState()
    {
        IsPlayState = true;
        tweens.Kill(Ring);
        Ring.Opacity = 0;
        AcceptButton.IsVisible = PriceGround.IsVisible = false;
        Player.SetState(AudioCallPlayer.State.Play);
        Player.IsHitTestVisible = true;
        tweens.FadeTo(Player, 1, Duration);
        tweens.MoveXTo(RejectButton, 0, Duration);
        ShowDiamonds(false);
    }

    /// <summary>Fades the counter, if this call costs something.</summary>
    public void ShowDiamonds(bool isShown)
    {
        tweens.Kill(Diamonds);
        Diamonds.IsHitTestVisible = isShown;
        tweens.FadeTo(Diamonds, isShown ? 1 : 0, Duration);
    }

    public void StopRinging() => tweens.Kill(Ring);
}
