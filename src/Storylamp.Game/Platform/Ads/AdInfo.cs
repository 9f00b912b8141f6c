namespace Storylamp.Game.Platform;

/// <summary>What the advertising network tells of an advertisement.</summary>
public sealed record AdInfo
{
    public string auctionId { get; init; } = "";

    public string adUnit { get; init; } = "";

    public string country { get; init; } = "";

    public string ab { get; init; } = "";

    public string segmentName { get; init; } = "";

    public string adNetwork { get; init; } = "";

    public string instanceName { get; init; } = "";

    public string instanceId { get; init; } = "";

    /// <summary>In dollars, for showing it once; null when the network does not say.</summary>
    public double? revenue { get; init; }

    public string precision { get; init; } = "";

    public double? lifetimeRevenue { get; init; }

    public string encryptedCPM { get; init; } = "";
}
