using Storylamp.Engine.Records;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

/// <summary>Whether there is a web shop, as the operators say; without their word there is none.</summary>
[OperatorValue("top_ups_config")]
public sealed class TopUpsConfig : ICheckedRecord
{
    /// <summary>Whether the game asks for what was paid.</summary>
    public bool enabled;

    /// <summary>Whether the settings lead to the web shop.</summary>
    public bool isProfileButtonEnabled;

    public float timeBetweenUpdatesSeconds;

    /// <summary>The web shop's address.</summary>
    public string url = "";

    /// <summary>What was paid arrives all the same.</summary>
    public IEnumerable<string?> FindDoubts() => [isProfileButtonEnabled ? Slip.OfPage(url) : null];
}
