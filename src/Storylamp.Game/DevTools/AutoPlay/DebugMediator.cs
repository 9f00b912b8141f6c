/*
 * Drives the story forward while autoContinue is on. Each second it sets the fast writing, asks
 * the story to continue and adjusts the time scale; between ticks, a changed story block or
 * finished typing asks again at once. Each request passes through SendIf, which drops it when the
 * switch is off.
 */
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Story;
using TextWriter = Storylamp.Game.StoryView.TextWriter;

namespace Storylamp.Game.DevTools;

/// <summary>Reads on by itself, five times as fast, while the developer wants that. Choices stay the developer's.</summary>
public sealed class DebugMediator : Mediator
{
    public const string Name = "DebugMediator";

    private const string TryToContinueStory = ValidateAndContinueStoryCommand.TryToContinueStory;
    private const string TryContinueSoftStartStory = UISoftStartWindowMediator.TryContinueSoftStartStory;
    private const double FastTimeScale = 5;

    private readonly DebugParametersProxy _parameters;
    private readonly CurrentGameStateProxy _gameState;

    public DebugMediator(IFacade facade)
        : base(Name, facade)
    {
        _parameters = facade.GetDebugParametersProxy();
        _gameState = facade.GetCurrentGameStateProxy();
        On(TickerCommand.OneSecondHasPassed, OnSecond);
        On(SomethingIsBlockingFurtherProgressProxy.OnStoryBlockedKeyChanged, () => SendIf(true, TryToContinueStory));
        // Outside a story, typing that ends asks for nothing; only the tick does so there.
        On(TextWriter.TypingOrMotionEnded, () => SendIf(IsInStory(), TryContinueSoftStartStory));
    }

    private bool autoContinue => _parameters.debugParameters.autoContinue;

    /// <summary>
    /// The flag is static and would outlive this mediator, leaving the writing fast.
    /// </summary>
    public override void OnRemove() => TextWriter.debugFastWrite = false;

    private void OnSecond()
    {
        // Copied at each tick, so a change of the switch takes effect about a second later.
        TextWriter.debugFastWrite = autoContinue;
        SendIf(true, TryToContinueStory);
        SendIf(true, TryContinueSoftStartStory);
        ApplyTimeScale();
    }

    /// <summary>Whoever has stopped the time also lets it go on.</summary>
    private void ApplyTimeScale()
    {
        // A scale of zero means paused and is left alone. Otherwise it is 5 in a story with the
        // switch on, and 1 in all other cases.
        if (facade.host.Loop.TimeScale != 0)
            facade.host.Loop.TimeScale = autoContinue && IsInStory() ? FastTimeScale : 1;
    }

    private bool IsInStory() => _gameState.IsChapter()
        || (_gameState.IsLobby() && facade.GetSoftStartProxy().IsInProgress());

    private void SendIf(bool isDue, string notification)
    {
        if (autoContinue && isDue)
            SendNotification(notification);
    }
}
