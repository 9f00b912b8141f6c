using Storylamp.Game.DevTools;

namespace Storylamp.Game.Analytics;

/// <summary>Shows what analytics is told while the game is played, the newest first.</summary>
public sealed class EventsDebugPanel : DebugPanel
{
    private int _shown = -1;
    private string _text = "";

    public EventsDebugPanel(IFacade facade)
        : base("Events", facade)
    {
        AddText(() => facade.host.Events.Path);
        AddText(Describe);
    }

    private string Describe()
    {
        var events = facade.host.Events;
        if (_shown != events.Count)
            _text = string.Join("\n\n", events.Recent.Reverse());
        _shown = events.Count;
        return _text;
    }
}
