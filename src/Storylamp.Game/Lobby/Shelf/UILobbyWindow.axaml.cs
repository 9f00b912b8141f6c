using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

[WindowTemplate("UILobby")]
public sealed partial class UILobbyWindow : UIWindow
{
    /// <summary>How much slower than the page the large cover moves, as if it stood behind it.</summary>
    private const double Depth = 0.35;

    public UILobbyWindow()
    {
        InitializeComponent();
        Scroll.ScrollChanged += (_, change) =>
        {
            ApplyScrollEffects(Scroll.Offset.Y);
            Hearts.Push(-change.OffsetDelta);
        };
        Scroll.PropertyChanged += (_, change) =>
        {
            if (change.Property == PullDown.AmountProperty)
                Stretch(PullDown.GetAmount(Scroll));
        };
    }

    public override bool isHome => true;

    public override IMediator GetMediator(IFacade facade) => new LobbyWindowMediator(this, facade);

    /// <summary>Lets snow, petals, fireflies or leaves drift over the large cover.</summary>
    /// <param name="season">One of those that <see cref="Particles"/> have a look for, or nothing.</param>
    public void ShowSeason(string? season)
    {
        SeasonFx.Classes.Clear();
        SeasonFx.IsPlaying = season is "Winter" or "Spring" or "Summer" or "Autumn";
        if (SeasonFx.IsPlaying)
            SeasonFx.Classes.Add(season!);
    }

    /// <summary>Moves everything down by this much, and lets the large cover fill the room above.</summary>
    private void Stretch(double amount)
    {
        Pose.Of(Contents).Y = amount;
        Pose.Of(QuickPlay.PictureParent).Scale = 1 + amount / QuickPlay.PictureParent.Height;
    }

    /// <summary>The large cover sinks into the dark while it leaves, and a header takes its place.</summary>
    private void ApplyScrollEffects(double offset)
    {
        var way = TopArea.Height - Header.Height;
        TopOverlap.Opacity = Math.Clamp(2 * offset / way - 1, 0, 1);
        Header.IsVisible = offset >= way;
        Pose.Of(QuickPlay.PictureParent).Y = offset * Depth;
    }
}
