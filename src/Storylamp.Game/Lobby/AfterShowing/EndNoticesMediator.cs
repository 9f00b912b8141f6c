/*
 * Turns notifications about finished passes, expired subscriptions and other ended things into
 * short texts on one shared panel. Each notice runs as its own task and waits for its turn, then
 * for a moment when the player is in the lobby or a chapter. Removing the mediator ends the
 * waiting and takes the panel away.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Tells the player in passing that a pass, a subscription or a quiz is over, so that they know where it has gone.</summary>
public sealed class EndNoticesMediator : Mediator
{
    public const string Name = "EndNoticesMediator";

    /// <summary>Sent with the key of the text that tells what is over.</summary>
    public const string SomethingRanOut = "SomethingRanOut";

    /// <summary>
    /// Held by one notice from its wait until its panel has gone, so that notices follow one
    /// another instead of overwriting the text.
    /// </summary>
    private readonly SimpleSemaphore _turn = new();
    private AnimatedNotificationPanel? _panel;
    private bool _isRemoved;

    public EndNoticesMediator(IFacade facade)
        : base(Name, facade)
    {
        On<List<BookPassStorageVO>>(BookPassesStorageProxy.OnPassFinished, passes =>
        {
            foreach (var pass in passes.Where(pass => pass.IsActive))
                facade.host.Loop.Start(() => Tell(() => Describe(pass)));
        });
        On(SubscriptionsMediator.OnSubscriptionExpired, () => TellSoon("#subscription_over"));
        On<string>(SomethingRanOut, TellSoon);
    }

    /// <summary>While the game loads, nobody would see it.</summary>
    private bool IsPlaying => facade.GetAfterShowingStepsProxy().HaveRun || facade.GetCurrentGameStateProxy().IsChapter();

    public override void OnRemove()
    {
        // Lets the waits in Tell end, so that queued notices return without showing anything.
        _isRemoved = true;
        if (_panel != null)
            facade.host.Canvas.Children.Remove(_panel);
    }

    private void TellSoon(string key) => facade.host.Loop.Start(() => Tell(() => key.ToLocalized(facade)));

    private async Task Tell(Func<string> text)
    {
        await _turn.WaitAsync();
        try
        {
            await facade.host.Loop.Until(() => _isRemoved || IsPlaying);
            if (_isRemoved)
                return;
            // Created at the first notice and reused; it comes after the check for removal, lest a
            // panel be added that nobody takes away.
            if (_panel == null)
                facade.host.Canvas.Children.Add(_panel = new AnimatedNotificationPanel());
            // The text is made only now, so it uses the language and book data of the moment it is
            // shown.
            _panel.FadeIn(text());
            await facade.host.Loop.Until(() => _isRemoved || !_panel.IsVisible);
        }
        finally
        {
            _turn.Release();
        }
    }

    private string Describe(BookPassStorageVO pass)
    {
        // A book that is not loaded gives a null title, and Replace then simply drops the
        // placeholder.
        var title = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(pass.bookId!)?.bookManifest.previewBookName;
        return "#pass_over".ToLocalized(facade).Replace("${book}", title);
    }
}
