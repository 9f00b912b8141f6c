/*
 * Runs a call from the first ring to the moment the story goes on. Show works out the price, fades
 * the music and rings; Accept pays, swaps the ringing clip for the recording and turns the window
 * to its play state; Close stops the sound and continues the story once the panel has slid out.
 * Ring and recording share one audio player, so handlers check IsPlayState to tell them apart,
 * while _isOpen marks the span from Show to Close.
 */
using Avalonia;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Lets a call ring over the silenced music, and plays its recording when the player takes it.</summary>
public sealed class UIAudioCallWindowMediator : UIWindowMediator, IAudioCallWindow
{
    public const string Name = IAudioCallWindow.MediatorName;
    public const string AnalyticsVoiceline = "AnalyticsVoiceline";

    private const string Ringing = "ringing";
    private const double MusicFadeOutDuration = 1;
    private const double MusicFadeInDuration = 2;
    private const float RingingFadeInDuration = 1;

    private static readonly Vector Up = new(0, -1);
    private static readonly Vector Down = new(0, 1);

    private readonly UIAudioCallWindow _window;
    private string _bundleName = "";
    private int _discountedPrice;
    /// <summary>
    /// Show replaces this with the delegate that belongs to the discounted price, and TryPay hands
    /// both on together.
    /// </summary>
    private Func<ConsumeCurrencyObjectId, bool> _useDiscount = _ => true;
    private bool _alreadyBought;
    private bool _isOpen;

    public UIAudioCallWindowMediator(UIAudioCallWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.RejectButton.Click += (_, _) => Close();
        window.AcceptButton.Click += (_, _) => Accept();
        window.Diamonds.Click += (_, _) => facade.GetTopMenuPanelMediator().OpenShop();
        ConnectPlayer();
        On(PlayerMonetaryDataProxy.DiamondsQuantityChanged, ShowWallet);
        On(CurrentClosableWindowStackProxy.ClosableWindowStackChanged, OnWindowStackChanged);
    }

    private AudioSourcePlayer Music => facade.GetMusicPlayerMediator().player;

    private AudioSourcePlayer Calls => facade.GetAudioCallsPlayerMediator().player;

    private int ChapterNumber => facade.GetCurrentChapterManifestProxy().manifest.chapterNumber;

    private CommonClosableWindow Panel => (CommonClosableWindow)_window.closableWindow!;

    public override void OnRemove()
    {
        // The audio player is reached through another mediator, so these handlers must be taken
        // off, or it would go on calling into a destroyed window.
        Calls.changeCurrentTimeEvent -= OnTimeChanged;
        Calls.changeIsCompletedEvent -= _window.Player.SetIsCompleted;
        Calls.audioHasReachedTheEndEvent -= OnPlayed;
        // After Close the music is already on its way back; this covers removal while the call is
        // still open.
        if (_isOpen)
            Music.FadeToTargetVolume(1, MusicFadeInDuration);
        _window.Destroy();
    }

    public override bool HasAnotherCloseButton() => true;

    public void Show(string bundleName, string characterName, int price)
    {
        (_bundleName, _isOpen) = (bundleName, true);
        _discountedPrice = facade.GetDiscountsProxy().GetDiscountedPrice(ContentType.AudioCall, price, out _useDiscount);
        // A call that costs nothing is not looked up and counts as not bought. One bought before
        // has its price set to 0 below, so the window shows no price and TryPay succeeds at once.
        _alreadyBought = _discountedPrice > 0 && facade.GetPremiumContentSaveDataProxy().IsAudioCallAlreadyBought(ChapterNumber, bundleName);
        if (_alreadyBought)
            _discountedPrice = 0;
        _window.ShowCaller(
            facade.GetDisplayNamesMappingProxy().GetDisplayNameFor(characterName),
            facade.GetStoryScreen().characters.Find(character => character.storyNameId == characterName)?.audioCallSprite);
        _window.SetCallState(price, _discountedPrice, facade.GetDiscountsProxy().GetDiscountType(ContentType.AudioCall));
        ShowWallet();
        Music.FadeToTargetVolume(0, MusicFadeOutDuration);
        Ring();
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        _window.PutOnTop();
        Panel.SlideIn(null, Up);
    }

    /// <summary>Declines the call, or hangs up.</summary>
    public override void Close(Action? onComplete = null)
    {
        if (!_isOpen)
            return;
        // Cleared before the slide, so that a second Close cannot continue the story twice and
        // Accept is refused while the panel leaves.
        _isOpen = false;
        Calls.Stop();
        _window.StopRinging();
        Music.FadeToTargetVolume(1, MusicFadeInDuration);
        Panel.SlideOut(() =>
        {
            facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
            facade.ContinueStoryAfter(AudioCallCmdDataVO.CmdName);
        }, Down, withAnimation: true);
    }

    /// <summary>
    /// Links the two sides: the controls steer the audio player, and its time and completion come
    /// back to the controls. No circle arises, as SetCurrentTime and SetIsCompleted raise no
    /// progress event.
    /// </summary>
    private void ConnectPlayer()
    {
        var controls = _window.Player;
        controls.changeProgressEvent += Calls.SetCurrentClipProgress;
        controls.playEvent += Calls.Resume;
        controls.pauseEvent += Calls.Pause;
        controls.repeatEvent += Calls.Repeat;
        Calls.changeCurrentTimeEvent += OnTimeChanged;
        Calls.changeIsCompletedEvent += controls.SetIsCompleted;
        Calls.audioHasReachedTheEndEvent += OnPlayed;
    }

    private void Ring()
    {
        // Without a ringing clip the call is still shown, only silently.
        if (facade.GetSoundEffectsMediator().Find(Ringing) is not { } ringing)
            return;
        Calls.AddAudioClip(ringing);
        Calls.ChangeClip(Ringing, 0, RingingFadeInDuration, loop: true);
    }

    private void Accept()
    {
        // Payment is tried last, so a closed window, a call already taken or a recording that is
        // not loaded costs nothing. After any refusal the window stays as it was and the call can
        // be tried again.
        if (!_isOpen || _window.IsPlayState
            || facade.GetLoadedAudioCallsProxy().GetAudioClipByBundleName(_bundleName) is not { } recording || !facade.ChangeTogether(TryPay))
        {
            return;
        }
        if (!_alreadyBought)
            Report("Voiceline_buy");
        Calls.AddAudioClip(recording);
        Calls.ChangeClip(recording.Name, 0, 0, loop: false);
        // The length must be known before SetPlayState, since from then on OnTimeChanged passes
        // times that are divided by it.
        _window.Player.SetTotalTime(recording.Length);
        _window.SetPlayState();
    }

    /// <summary>
    /// Returns whether the call may be played. Only a paid call is noted as bought, and only after
    /// the payment went through.
    /// </summary>
    private bool TryPay()
    {
        if (_alreadyBought)
            return true;
        // The price is the one that is shown, even if a discount has come or gone while it rang.
        var shortage = new NotEnoughResourceVO { showTopMenu = true };
        if (!PremiumPurchase.TryPay(facade, ContentType.AudioCall, _discountedPrice, _useDiscount, _bundleName, shortage))
            return false;
        if (_discountedPrice > 0)
            facade.GetPremiumContentSaveDataProxy().AddBoughtAudioCall(ChapterNumber, _bundleName);
        return true;
    }

    private void OnTimeChanged(double seconds)
    {
        // The ring plays through the same player, and its times must not move the recording's line
        // or words.
        if (!_window.IsPlayState)
            return;
        _window.Player.SetCurrentTime(seconds);
        // A call without written words still moves the line.
        if (facade.GetDisplayNamesMappingProxy().names.calls.GetValueOrDefault(_bundleName) is { } words)
            _window.ShowWords(words.At(seconds), words.isTranslated);
    }

    private void OnPlayed() => Report("Voiceline_played");

    /// <summary>
    /// The price sent is what this call cost now, so 0 if it was bought before. For bundle "b" in
    /// chapter 3, the id ends in "_ch3_b".
    /// </summary>
    private void Report(string eventName)
    {
        var chapter = facade.GetCurrentChapterManifestProxy().manifest;
        SendNotification(AnalyticsVoiceline, new AnalyticsVoicelineVO
        {
            eventName = eventName,
            bookname = chapter.GetFullId(),
            chapterNumber = chapter.chapterNumber,
            price = _discountedPrice,
            id = $"{chapter.GetFullId()}_ch{chapter.chapterNumber}_{_bundleName}",
        });
    }

    private void ShowWallet() => _window.DiamondsAmount.Text = $"{facade.GetPlayerMonetaryDataProxy().totalDiamonds}";

    private void OnWindowStackChanged()
    {
        // While it rings, the counter shows only if this window is on top. Once the call is taken,
        // SetPlayState has faded the counter, and a change in the stack must not bring it back.
        if (_isOpen && !_window.IsPlayState)
            _window.ShowDiamonds(facade.GetCurrentClosableWindowStackProxy().IsTopStackWindow(this));
    }
}
