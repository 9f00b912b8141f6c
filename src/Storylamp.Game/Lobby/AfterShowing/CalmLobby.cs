using Storylamp.Game.Analytics;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Lobby;

/// <summary>
/// The operator's choice that a showing of the lobby opens one window by itself at most. What does not get its turn has an
/// icon, or asks again at the next showing.
/// </summary>
[OperatorValue(CalmLobby.Key, "Calm lobby", "One window by itself at most; on in the game's own settings.", Form = typeof(bool), Default = "false")]
internal sealed class CalmLobby(IFacade facade)
{
    public const string Key = "calm_lobby";

    /// <summary>They come again now and then. So they go last, the rarest first, and leave the next showing in peace.</summary>
    private static readonly AfterShowingStep[] Patient =
    [
        AfterShowingStep.Calendar, AfterShowingStep.AccountBindingReward, AfterShowingStep.Subscription,
        AfterShowingStep.PelliwinkCrossPromo, AfterShowingStep.QuorvaneCrossPromo, AfterShowingStep.LongTermOffer,
        AfterShowingStep.WheelOfFortune,
    ];

    private readonly List<(int Place, Func<Task> Show)> _asking = [];
    private bool _hasJustOpened;

    public bool IsOn => facade.FindRemoteConfigControllerMediator()?.GetBoolFromRemoteConfig(Key) == true;

    public void Add(AfterShowingStep step, Func<Task> show)
    {
        var place = Array.IndexOf(Patient, step);
        if (place < 0)
            _asking.Add(((int)step - Enum.GetValues<AfterShowingStep>().Length, show));
        else if (!_hasJustOpened)
            _asking.Add((place, show));
    }

    /// <summary>Those who asked at a showing that has not come to its end ask again at the next.</summary>
    public void Clear() => _asking.Clear();

    /// <summary>Lets those who have asked try it, until one of them has opened something.</summary>
    /// <param name="isQuiet">Whether nothing is open, and nothing else about to be.</param>
    /// <param name="tryIt">Runs what was asked for, whatever comes of it.</param>
    public async Task ShowOne(Func<bool> isQuiet, Func<Func<Task>, Task> tryIt)
    {
        var asking = _asking.OrderBy(one => one.Place).ToList();
        _asking.Clear();
        await facade.host.Loop.NextFrame();
        foreach (var (_, show) in asking.TakeWhile(_ => isQuiet() && facade.GetCurrentGameStateProxy().IsLobby()))
            await tryIt(show);
        _hasJustOpened = !isQuiet();
    }
}
