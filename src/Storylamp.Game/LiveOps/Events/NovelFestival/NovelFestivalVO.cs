namespace Storylamp.Game.LiveOps.Events;

/// <summary>A festival as the operators have announced it.</summary>
public sealed class NovelFestivalVO(string id, NovelFestivalConfig config)
{
    public string id { get; } = id;

    public NovelFestivalConfig config { get; } = config;

    /// <summary>The releases, the first one first.</summary>
    public IReadOnlyList<(NovelConfig Novel, DateTime Date)> releases { get; } =
        [.. config.novelReleases.OfType<NovelConfig>().Select(novel => (novel, novel.GetReleaseDate())).OrderBy(release => release.Item2)];

    /// <summary>For how long after a release the discount is sold.</summary>
    public TimeSpan discountTime { get; } = Hours(config.discountOfferDuration);

    /// <summary>For how long after a release its special offer is sold.</summary>
    public TimeSpan specialOfferTime { get; } = Hours(config.specialOfferDuration);

    private static TimeSpan Hours(float hours) => TimeSpan.FromHours(hours is > 0 and < 100_000 ? hours : 0);
}
