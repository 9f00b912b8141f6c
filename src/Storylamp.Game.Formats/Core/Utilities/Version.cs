/*
 * Keeps three numbers and orders versions by them. The operators, both Equals and
 * IsGreaterThanOrEqual all rest on CompareTo, so a change to the order there reaches each of them.
 * Text comes in through FromString and goes out through ToString, which writes all three numbers,
 * so "2.5" comes back as "2.5.0".
 */
using System.Globalization;

namespace Storylamp.Game.Core;

/// <summary>A version of the application, of content or of the saved state, written major.minor.patch.</summary>
public struct Version(int major, int minor, int patch) : IEquatable<Version>, IComparable<Version>
{
    /// <summary>
    /// Not the same as default(Version), which skips the constructor and is 0.0.0.
    /// </summary>
    public static readonly Version Default = new(1, 0, 0);

    /// <summary>The version of the running game.</summary>
    public static readonly Version Application = Of(typeof(Version).Assembly.GetName().Version!);

    public int major = major;
    public int minor = minor;
    public int patch = patch;

    public static bool operator ==(Version a, Version b) => a.Equals(b);

    public static bool operator !=(Version a, Version b) => !a.Equals(b);

    public static bool operator >(Version a, Version b) => a.CompareTo(b) > 0;

    public static bool operator <(Version a, Version b) => a.CompareTo(b) < 0;

    public static bool operator >=(Version a, Version b) => a.CompareTo(b) >= 0;

    public static bool operator <=(Version a, Version b) => a.CompareTo(b) <= 0;

    /// <summary>Reads "2", "2.5" or "2.5.7", missing numbers being 0; null for anything else.</summary>
    public static Version? FromString(string? version)
    {
        if (string.IsNullOrEmpty(version))
            return null;
        var numbers = new int[3];
        var pieces = version.Split('.');
        for (var i = 0; i < Math.Min(pieces.Length, 3); i++)
        {
            // An empty piece fails too, so "2." gives null.
            if (!int.TryParse(pieces[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }
        return new Version(numbers[0], numbers[1], numbers[2]);
    }

    /// <summary>Whether the second version is at least the first; mind the order.</summary>
    public static bool IsGreaterThanOrEqual(Version baseVersion, Version currentVersion) => currentVersion >= baseVersion;

    public readonly bool IsGreaterThan(Version compared) => this > compared;

    /// <summary>
    /// Tuples compare from the left, so a later number counts only when those before it are equal:
    /// 2.0.9 is below 2.1.0.
    /// </summary>
    public readonly int CompareTo(Version other) =>
        (major, minor, patch).CompareTo((other.major, other.minor, other.patch));

    public readonly bool Equals(Version other) => CompareTo(other) == 0;

    public override readonly bool Equals(object? obj) => obj is Version other && Equals(other);

    /// <summary>
    /// Takes the fields that CompareTo uses, so that equal versions share a hash code.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(major, minor, patch);

    public override readonly string ToString() => string.Create(CultureInfo.InvariantCulture, $"{major}.{minor}.{patch}");

    private static Version Of(System.Version version) => new(version.Major, version.Minor, version.Build);
}
