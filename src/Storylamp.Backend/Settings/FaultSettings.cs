using System.Text.Json;
using System.Text.Json.Serialization;

namespace Storylamp.Backend.Settings;

/// <summary>Something that goes wrong on purpose, for tests and demonstrations.</summary>
public sealed class FaultSettings : IJsonOnDeserialized
{
    /// <summary>The part of the path that is hit, such as "getBroadcasts", "bundles" or "conf"; "*" is everything.</summary>
    public required string Method { get; set; }

    /// <summary>Breaks the connection, as if the server could not be reached.</summary>
    public bool Offline { get; set; }

    /// <summary>Does what it was asked for, and breaks the connection before the answer.</summary>
    public bool LosesAnswer { get; set; }

    /// <summary>Lets the game wait before anything else happens.</summary>
    public double DelaySeconds { get; set; }

    /// <summary>Answers with this HTTP status; 0 answers as ever.</summary>
    public int Status { get; set; }

    /// <summary>The error code that goes with the status.</summary>
    public string Code { get; set; } = "FAULT_ON_DEMAND";

    /// <summary>How many requests are hit before all is well again; 0 hits every one.</summary>
    public int Times { get; set; }

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (DelaySeconds is < 0 or > 1_000_000 || Status is not (0 or (>= 200 and < 600)))
            throw new SlipException("the delay or the status is none that can be.");
    }
}
