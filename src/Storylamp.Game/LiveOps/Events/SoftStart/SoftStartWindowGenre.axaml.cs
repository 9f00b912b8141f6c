using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Books;
using Storylamp.Game.Localization;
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
        Localized.SetKey(Mood, SoftStartProxy.GetGenreKey(shown));
        foreach (var other in Enum.GetNames<SoftStartGenre>())
            Face.Classes.Set(other.ToLowerInvariant(), other == shown.ToString());
        PlayersChoice.IsVisible = isPlayersChoice;
        Cover.IsVisible = shown != SoftStartGenre.Other;
        Medallion.IsVisible = !Cover.IsVisible;
        NameWith(null);
    }

    /// <param name="book">Null while it is not loaded.</param>
    public void ShowBook(LobbyBookDataVO? book)
    {
        NameWith(book?.bookManifest.previewBookName);
        var cover = book?.covers?.lobby;
        if (Cover.Shown != cover || cover == null)
            Cover.Show(cover, withAnimation: true);
    }

    /// <summary>Who hears the card is told all that stands on it, and which book its picture is of.</summary>
    private void NameWith(string? title)
    {
        var facade = GameView.GetFacade(this)!;
        string?[] parts = [Localized.GetKey(Label)?.ToLocalized(facade), Localized.GetKey(Mood)?.ToLocalized(facade), title];
        this.SetSpokenName(string.Join(". ", parts.Where(part => !string.IsNullOrEmpty(part))));
    }

    /// <summary>The light goes down and up again, without end.</summary>
    private void LetGlow(FrameLoop loop)
    {
        var time = loop.Time / GlowTime % 2;
        Glow.Opacity = 1 - 0.5 * Ease.InOutCubic(time < 1 ? time : 2 - time);
    }
}
