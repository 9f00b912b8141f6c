using Storylamp.Game.Content;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A ticket that was used in a chapter.</summary>
public sealed class AnalyticsNesTickedUsedVO
{
    public EventTicketType type;
    public ChapterManifest chapterManifest = new();
}
