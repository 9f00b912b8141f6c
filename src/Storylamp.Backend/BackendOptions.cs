using System.Net;

namespace Storylamp.Backend;

/// <summary>What a backend is started with.</summary>
public sealed class BackendOptions
{
    /// <summary>Where the backend keeps what it must remember, and where an operator's own settings file lies.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The bundles that are delivered; by default those beside the program.</summary>
    public string BundleFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "assetbundles", "android");

    /// <summary>Where it listens. By default, only programs on the same machine reach it.</summary>
    public IPAddress Address { get; init; } = IPAddress.Loopback;

    /// <summary>The port there; 0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>How the games call the server where that is not how its requests arrive, as behind a proxy; null elsewhere.</summary>
    public Uri? PublicUrl { get; init; }

    /// <summary>Whether the server itself runs in another program, which alone may replace a damaged database.</summary>
    public bool IsBesideServer { get; init; }

    /// <summary>
    /// Whether it goes on with nothing when nothing can be read of a damaged database. A game brings its progress again; of those
    /// who share a server nobody would be known.
    /// </summary>
    public bool MayForgetAll { get; init; } = true;

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>
    /// Tells the day by which the dates in the operator's settings go. A developer may have set the game to another one, while
    /// accounts and payments keep to <see cref="Clock"/>.
    /// </summary>
    public TimeProvider SettingsClock { get => field ?? Clock; init; }

    /// <summary>Told of every failure that is not the client's; called from any thread.</summary>
    public Action<Exception> OnFailure { get; init; } = exception => Console.Error.WriteLine(exception);

    /// <summary>Told of each mistake in the operator's settings, in a line, and of faults that may have been forgotten there.</summary>
    public Action<string> OnSlip { get; init; } = Console.Error.WriteLine;
}
