using Avalonia.Controls;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The card of a genre, with the book that it begins with.</summary>
public sealed partial class SoftStartWindowGenre : Button
{
    private const double GlowTime = 1.2;

    public SoftStartWindowGenre()
    {
        InitializeComponent();
        this.EachFrame(LetGlow);
    }

    public SoftStartGenre genre { get; private set; }

    protected override Type StyleKeyOverride => typeof(Button);

    public void Show(SoftStartGenre shown, bool isPlayersChoice)
    {
        genre = shown;
        var name = shown.ToString().ToLowerInvariant();
        ButtonId.SetId(this, name);
        Localized.SetKey(Label, "#sflaunch_genre_" + name);
        Localized.SetName(this, "#sflaunch_genre_" + name);
        Localized.SetKey(Mood, SoftStartProxy.GetGenreKey(shown));
        foreach (var other in Enum.GetNames<SoftStartGenre>())
            Face.Classes.Set(other.ToLowerInvariant(), other == shown.ToString());
        PlayersChoice.IsVisible = isPlayersChoice;
        Cover.IsVisible = shown != SoftStartGenre.Other;
        Medallion.IsVisible = !Cover.IsVisible;
    }

    /// <param name="cover">Null while it is not loaded.</param>
    public void ShowCover(Sprite? cover)
    {
        if (Cover.Shown != cover || cover == null)
            Cover.Show(cover, withAnimation: true);
    }

    /// <summary>The light goes down and up again, without end.</summary>
    private void LetGlow(FrameLoop loop)
    {
        var time = loop.Time / GlowTime % 2;
        Glow.Opacity = 1 - 0.5 * Ease.InOutCubic(time < 1 ? time : 2 - time);
    }
}
