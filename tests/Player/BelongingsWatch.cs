using System.Text.RegularExpressions;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Play.Tests;

/// <summary>Finds out when something is gone that the player has bought or earned, be it over a kill. What they gave up for other progress is no loss, unless they had paid for it.</summary>
internal sealed partial class BelongingsWatch
{
    private SyncPublicPlayerState? _known;
    private bool _isDeleted;
    private bool _isGivenUp;
    private bool _isGivenUpElsewhere;

    /// <summary>The one of the player's other device: what they give up there goes from here without a question.</summary>
    public BelongingsWatch? Other { get; set; }

    public void Follow(IFacade facade)
    {
        (_isDeleted, _isGivenUp) = (false, false);
        facade.host.Buttons.onButtonClick += button =>
        {
            _isGivenUp |= button.GetButtonId() == "conflict/server";
            Other?._isGivenUpElsewhere |= button.GetButtonId() == "conflict/local";
        };
        new NotificationObserver(facade, GameStateProxy.OnStateChanged).onNotificationReceived += _ =>
            (_known, _isGivenUp, _isGivenUpElsewhere) = (_isGivenUp || _isGivenUpElsewhere ? KeepPaid(_known) : _known, false, false);
        new NotificationObserver(facade, ResetUserProgressGDPRCommand.AnalyticsUserGDPRInfoDelete).onNotificationReceived += _ =>
            (_known, _isDeleted) = (null, true);
    }

    public void Check(IFacade facade)
    {
        if (_isDeleted || facade.GetProxy(GameStateProxy.Name) is not GameStateProxy { Books.Count: > 0 } state)
            return;
        var now = new SyncPublicPlayerState(state.BuildFullGameState().ToDictionary(entry => entry.Key, entry => Place().Replace(entry.Value, "")));
        Assert.True(_known == null || now.Keeps(_known),
            $"Something is lost. Before:\n{string.Join('\n', _known?.Except(now) ?? [])}\nNow:\n{string.Join('\n', now.Except(_known ?? []))}");
        _known = now;
    }

    public override string ToString() => _known == null ? "nothing" : $"{_known.GetDiamonds()} diamonds, {_known.GetKeys()} keys, {_known.GetTotalChaptersPlayed()} chapters";

    private static SyncPublicPlayerState? KeepPaid(SyncPublicPlayerState? state) =>
        state == null ? null : new(state.Where(entry => entry.Key == "purchaseHistory"));

    /// <summary>A player may begin a book anew.</summary>
    [GeneratedRegex("""(?<="(chapterNumber|hasCompleted)":")\w+""")]
    private static partial Regex Place();
}
