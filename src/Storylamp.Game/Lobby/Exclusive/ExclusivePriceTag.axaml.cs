using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>What a book of the exclusive collection costs; while that is less than usual, also for how long.</summary>
public sealed partial class ExclusivePriceTag : UserControl
{
    private LocalizedBookManifest? _book;

    public ExclusivePriceTag() => InitializeComponent();

    /// <summary>Whether it must do with little room.</summary>
    public bool IsSmall
    {
        set
        {
            TimerFill.IsVisible = !value;
            Diamond.Width = Diamond.Height = value ? 36 : 48;
        }
    }

    /// <summary>Covers of novels have no countdown.</summary>
    public bool IsOnCover { get; set; }

    public Orientation Orientation { set => Parts.Orientation = value; }

    public void Show(LocalizedBookManifest book, IFacade facade)
    {
        _book = book;
        var events = facade.GetExclusiveCollectionEventProxy();
        var price = events.GetPriceOf(book);
        PriceText.Text = $"{price.Now}";
        FullPrice.Text = $"{price.Full}";
        FullPrice.IsVisible = price.IsReduced;
        Amount.SetSpokenName(SpokenPrice.Of(price.Now, discount: null, facade));
        Timer.IsVisible = price.HasCountdown && !(IsOnCover && book.isExclusiveNovel);
        if (!Timer.IsVisible)
            return;
        var left = events.GetRemainingEventTimeFor(book.GetFullId());
        TimerText.Text = left.ConvertToShortTimerText();
        Timer.SetSpokenName("#spoken_time_left_format".ToLocalized(facade).Replace("${text}", SpokenName.OfTime(left, facade)));
        TimerFill.FillAmount = left / events.GetTotalEventTimeFor(book.GetFullId());
    }

    /// <summary>Called each second: the days of a lower price may begin, as when the lobby was there before they were known, and end.</summary>
    public void RefreshCountdown(IFacade facade)
    {
        if (_book != null && PriceText.IsEffectivelyVisible)
            Show(_book, facade);
    }
}
