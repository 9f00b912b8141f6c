/*
 * Shows three cards, whose positions stand for the numbers of the genres, and reports the clicked
 * one through onBookSelected. ShowGenreSelection deals out the genres and slides the cards in; it
 * has to come before ShowBooks, which goes by the genre on each card and can be repeated as books
 * arrive. After a click the cards slide out, and the event follows once the panel has faded.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Books;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// A card for each genre. For a player who chooses again, "other stories" stands in the place of the genre that was not
/// right.
/// </summary>
public sealed partial class UISoftStartGenreSelector : UserControl
{
    private const double FadeTime = 0.3;
    private const double ButtonsInTime = 0.33;
    private const double DelayPerButton = 0.15;
    private const double ButtonsOutTime = 0.6;

    private static readonly double SlideDistance = Stage.Units.Height * 0.75;

    public UISoftStartGenreSelector()
    {
        InitializeComponent();
        foreach (var card in Cards)
            card.Click += (_, _) => Choose(card);
    }

    public event Action<SoftStartGenre>? onBookSelected;

    public IEnumerable<Button> Choices => Cards;

    private SoftStartWindowGenre[] Cards => [Genre1, Genre2, Genre3];

    /// <param name="playersChoice">The genre that others like best.</param>
    /// <param name="selected">What was chosen before.</param>
    public void ShowGenreSelection(SoftStartGenre playersChoice, SoftStartGenre selected)
    {
        IsVisible = true;
        IsHitTestVisible = false;
        Opacity = 0;
        var question = selected == SoftStartGenre.Other ? "#sflaunch_book_choice" : "#sflaunch_change_book_choice";
        Localized.SetKey(Question, question);
        var tweens = this.Tweens();
        foreach (var (index, card) in Cards.Index())
        {
            // With genre 1 chosen before, the cards show genre 0, Other and genre 2. The mark for
            // the players' choice is left out if that genre is the one replaced.
            card.Show((int)selected == index ? SoftStartGenre.Other : (SoftStartGenre)index, (int)playersChoice == index && playersChoice != selected);
            Pose.Of(card).X = SideOf(index) * SlideDistance;
            tweens.MoveXTo(card, 0, ButtonsInTime).Ease(Ease.OutBack).After(FadeTime + index * DelayPerButton);
        }
        // Taps count from 0.3 s on, although the last card starts at 0.3 + 2 * 0.15 = 0.6 s and
        // arrives at 0.93 s.
        tweens.FadeTo(this, 1, FadeTime).OnComplete(() => IsHitTestVisible = true);
        this.Announce(question.ToLocalized(GameView.GetFacade(this)!));
        this.AnnounceChoices(Cards);
    }

    /// <summary>Puts the books on the cards, as far as they are loaded.</summary>
    public void ShowBooks(Func<SoftStartGenre, LobbyBookDataVO?> bookOf)
    {
        foreach (var card in Cards.Where(card => card.genre != SoftStartGenre.Other))
            card.ShowBook(bookOf(card.genre));
    }

    /// <summary>
    /// Cards 0 and 2 come from the right, card 1 from the left; Choose negates this, so they leave
    /// on the opposite side.
    /// </summary>
    private static int SideOf(int index) => index % 2 == 0 ? 1 : -1;

    private void Choose(SoftStartWindowGenre chosen)
    {
        IsHitTestVisible = false;
        var tweens = this.Tweens();
        foreach (var (index, card) in Cards.Index())
        {
            // A click can come while cards still wait to slide in; their move to 0 would otherwise
            // compete with the move out.
            tweens.Kill(card);
            tweens.MoveXTo(card, -SideOf(index) * SlideDistance, ButtonsOutTime).Ease(Ease.InBack);
        }
        tweens.FadeTo(this, 0, FadeTime).After(ButtonsOutTime).OnComplete(() =>
        {
            IsVisible = false;
            onBookSelected?.Invoke(chosen.genre);
        });
    }
}
