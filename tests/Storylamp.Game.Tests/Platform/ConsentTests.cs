/*
 * Drives the ConsentController with a scripted platform and checks the answer on personalised
 * advertising, the end of the waiting and the order of the notices. The tests set what the
 * platform will say, call Init and then raise the platform's events by hand. Answers reach the
 * list through the controller's event, which is connected before Init so that none is missed.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Platform;

public sealed class ConsentTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ScriptedConsent _platform = new();
    private readonly ConsentController _controller;
    private readonly List<bool?> _answers = [];

    public ConsentTests()
    {
        _controller = new ConsentController(_game.Facade, _platform);
        _controller.onAcceptedPersonalizedAdsChanged += _answers.Add;
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Where no consent is required the answer is yes, even with both consents missing. Where it is
    /// required, accepting advertising alone is not enough.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, true)]
    [InlineData(true, true, false, false)]
    [InlineData(true, true, true, true)]
    public void Personalised_advertising_takes_both_consents_where_the_law_asks_for_them(
        bool isRequired, bool advertising, bool personalised, bool expected)
    {
        (_platform.IsConsentRequired, _platform.HasAcceptedAdvertising, _platform.HasAcceptedPersonalizedAdvertising) =
            (isRequired, advertising, personalised);
        _controller.Init("notice");
        _platform.Answer();
        // The platform may report the same status twice, but listeners must hear one answer.
        _platform.Answer();
        Assert.Equal([expected], _answers);
        Assert.True(_controller.ReceiveConsentStatusTask.IsCompleted);
    }

    /// <summary>
    /// Setup throws here. Init must not pass that on, and the task has to complete all the same, or
    /// whoever waits for it would wait for ever.
    /// </summary>
    [Fact]
    public void A_player_who_cannot_be_asked_has_not_accepted_and_the_start_goes_on()
    {
        _platform.IsBroken = true;
        _controller.Init("notice");
        Assert.False(_controller.HasAcceptedPersonalizedAds);
        Assert.True(_controller.ReceiveConsentStatusTask.IsCompleted);
    }

    [AvaloniaFact]
    public void Who_must_be_asked_is_told_first_what_it_is_about_and_only_once()
    {
        _platform.IsConsentRequired = true;
        _game.Facade.RegisterProxy(new CurrentClosableWindowStackProxy(_game.Facade));
        _game.Run(() => _game.Facade.LoadWindow("UIAdsTrackingPopup", UIAdsTrackingPopupMediator.Name));
        _controller.Init("notice");
        _platform.BeReady();
        _game.RunFor(1);
        // The game's own popup comes first, so the platform has not been told to show its notice
        // yet.
        Assert.Equal(0, _platform.Notices);
        _game.Screen.Tap("ads_tracking/continue");
        _game.RunFor(1);
        Assert.Equal(1, _platform.Notices);

        // A new controller over the same game stands for the next run. The explanation is not
        // repeated, and the notice comes as soon as the platform is ready, which makes two in all.
        var nextRun = new ConsentController(_game.Facade, _platform);
        nextRun.Init("notice");
        _platform.BeReady();
        Assert.Equal(2, _platform.Notices);
    }

    /// <summary>
    /// Plays the consent platform. Ready and ConsentStatusReceived are raised by the tests, and
    /// IsBroken makes Setup fail.
    /// </summary>
    private sealed class ScriptedConsent : IConsentPlatform
    {
        public event Action? Ready;

        public event Action? ConsentStatusReceived;

        /// <summary>
        /// This event and the next two are never raised here, so their handlers are not kept.
        /// </summary>
        public event Action<InitializationSkipReason>? InitializationSkipped { add { } remove { } }

        public event Action<bool>? Asking { add { } remove { } }

        public event Action<string>? Error { add { } remove { } }

        public bool IsBroken { get; set; }

        public int Notices { get; private set; }

        public bool IsConsentRequired { get; set; }

        public bool HasAcceptedAdvertising { get; set; }

        public bool HasAcceptedPersonalizedAdvertising { get; set; }

        public void BeReady() => Ready?.Invoke();

        public void Answer() => ConsentStatusReceived?.Invoke();

        public void Setup(ConsentSetup setup)
        {
            if (IsBroken)
                throw new InvalidOperationException("broken");
        }

        public void ShowNotice() => Notices++;

        public void ShowPreferences(ConsentView view)
        {
        }
    }
}
