using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The icon of gifts that come one after another.</summary>
public abstract class GiftButton(string id, OfferPalette palette, string picture, string nameKey) : OfferButton(id, palette, picture, nameKey)
{
    /// <summary>Says that there is a gift, or how long the next one takes.</summary>
    /// <param name="left">Zero when it is there.</param>
    public void ShowNextGift(TimeSpan left)
    {
        Timer.Classes.Set("alert", left <= TimeSpan.Zero);
        SetTimer(left > TimeSpan.Zero ? left.ConvertToShortTimerText() : "1");
    }
}
