using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

/// <summary>Stands in for everything on which a chapter is shown, and remembers what that would be.</summary>
internal sealed class SilentStage
{
    public SilentStage(IFacade facade)
    {
        facade.RegisterMediator(new SilentAudioPlayer(IAudioPlayer.MusicMediatorName, facade));
        facade.RegisterMediator(new SilentAudioPlayer(IAudioPlayer.CallsMediatorName, facade));
        facade.RegisterMediator(new SilentChoiceTimer(facade));
        Register("UIStory", game => new SilentStoryScreen(this, game));
        Register("UINameInput", game => new SilentNameInput(this, game));
        Register("UIShowItemPanel", game => new SilentItemPanel(this, game));
        Register("UILookCloset", game => new SilentLookCloset(this, game));
        Register("UIStoryMenuHidingPanel", game => new SilentPanel(StoryPanels.MenuHiding, game));
        Register("UIChoseItemWindow", game => new SilentChooseItemWindow(this, game));
        Register("UICallAndClosetButtonsPanel", game => new SilentClosetButtons(game));
        Register("UITapToContinue", game => new SilentPanel(StoryPanels.TapToContinue, game));
        Register("UIStoryTopMenu", game => new SilentPanel(StoryPanels.TopMenu, game));
        Register("UIAudioCallWindow", game => new SilentCallWindow(this, game));
        Register("UIRandomRewardWindow", game => new SilentRewardWindow(this, game));
        Register("UIEndChapterScreen", game => new SilentEndScreen(this, game));

        void Register(string template, Func<IFacade, IMediator> makeMediator) =>
            facade.host.Windows.Register(template, () => new SilentWindow(makeMediator));
    }

    /// <summary>What was shown, in order: "Mira: Hello", "[background] harbor_day", "[closet] of1_ferry of2_knit".</summary>
    public List<string> Shown { get; } = [];

    /// <summary>What can be answered now.</summary>
    public List<InkChoiceVO> Choices { get; set; } = [];

    /// <summary>The looks that can be put on now.</summary>
    public IReadOnlyList<string> Looks { get; set; } = [];

    /// <summary>The notification that puts one of them on.</summary>
    public string LookAnswer { get; set; } = "";

    /// <summary>How long a speaker takes to leave before what follows.</summary>
    public double SecondsToLeave { get; set; }

    public string LastShown => Shown.LastOrDefault() ?? "";

    public void Show(string what) => Shown.Add(what);
}
