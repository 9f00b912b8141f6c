using System.IO.Compression;
using System.Text;
using Storylamp.Engine.Audio;
using Storylamp.Engine.Records;

namespace Storylamp.Engine.Bundles;

/// <summary>
/// A named set of assets that is delivered as one file: texts, records, pictures and sounds in a fixed order. An asset is
/// found by its name, with or without its ending. A record may hold pictures of its own bundle as <see cref="Sprite"/>s.
/// </summary>
/// <remarks>
/// A picture's name ends in ".png" and a sound's in ".ogg"; everything else is text. The pictures of a bundle whose own
/// name ends in ".sd", such as covers, stay in the file until they are shown.
/// </remarks>
public sealed class Bundle
{
    /// <summary>A picture whose name ends so stays in the file until it is needed.</summary>
    public const string ShownLater = ".later";

    private readonly Dictionary<string, object> _assets;
    private readonly Dictionary<string, string> _fullNames = [];

    private Bundle(string name, IReadOnlyList<string> assetNames, Dictionary<string, object> assets)
    {
        Name = name;
        AssetNames = assetNames;
        _assets = assets;
        foreach (var assetName in assetNames)
            _fullNames.TryAdd(Path.ChangeExtension(assetName, null), assetName);
    }

    public string Name { get; }

    public IReadOnlyList<string> AssetNames { get; }

    public bool IsLoaded { get; private set; } = true;

    /// <inheritdoc cref="Open(string, Stream)"/>
    public static Bundle Open(string name, byte[] file) => Open(name, new MemoryStream(file, writable: false));

    /// <summary>Decodes what a bundle's file holds. This takes a while: call it away from the main thread.</summary>
    /// <param name="name">The bundle's name.</param>
    /// <param name="file">Belongs to the bundle's pictures from now on, and closes when none of them is left.</param>
    /// <exception cref="InvalidDataException">The bytes are no bundle, or an asset of it cannot be read.</exception>
    public static Bundle Open(string name, Stream file)
    {
        var archive = new ZipArchive(file, ZipArchiveMode.Read);
        var names = archive.Entries.Select(entry => entry.FullName).ToList();
        var contents = archive.Entries.Select(Read).ToList();
        var assets = new object[names.Count];
        var isShownLater = name.EndsWith(".sd", StringComparison.Ordinal);
        try
        {
            Parallel.For(0, names.Count, i => assets[i] = Decode(archive.Entries[i], contents[i], isShownLater));
        }
        catch (AggregateException failures)
        {
            archive.Dispose();
            throw new InvalidDataException($"The bundle {name} cannot be read: {failures.InnerException!.Message}", failures.InnerException);
        }
        if (!assets.OfType<Sprite>().Any(picture => !picture.IsDecoded))
            archive.Dispose();
        return new Bundle(name, names, names.Zip(assets).ToDictionary());
    }

    public bool Has(string assetName) => Find(assetName) != null;

    /// <summary>
    /// The asset as a text, a <see cref="Sprite"/>, an <see cref="AudioClip"/>, or as the record that a text describes.
    /// Null when there is no such asset, or it is of another kind.
    /// </summary>
    public T? Load<T>(string assetName) where T : class => Find(assetName) switch
    {
        T asset => asset,
        string text when typeof(T) != typeof(Sprite) && typeof(T) != typeof(AudioClip) => ReadRecord<T>(text),
        _ => null,
    };

    /// <summary>
    /// Lets the file's contents go. Pictures that are in use elsewhere stay usable, unless they are to go as well: then
    /// they show nothing from now on.
    /// </summary>
    public void Unload(bool withPictures)
    {
        if (!IsLoaded)
            return;
        IsLoaded = false;
        if (withPictures)
        {
            foreach (var asset in _assets.Values.OfType<IDisposable>())
                asset.Dispose();
        }
        _assets.Clear();
    }

    private static byte[] Read(ZipArchiveEntry entry)
    {
        var content = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(content);
        return content;
    }

    private static object Decode(ZipArchiveEntry entry, byte[] content, bool isShownLater) => Path.GetExtension(entry.FullName) switch
    {
        ".png" => new Sprite(Path.GetFileNameWithoutExtension(entry.FullName), content,
            isShownLater || entry.FullName.EndsWith(ShownLater + ".png", StringComparison.Ordinal) ? () => ReadAgain(entry) : null),
        ".ogg" => AudioClip.Open(Path.GetFileNameWithoutExtension(entry.FullName), content),
        _ => Encoding.UTF8.GetString(content),
    };

    /// <summary>From any thread. Nothing, if the file has become unreadable: the game goes on without that picture.</summary>
    private static byte[] ReadAgain(ZipArchiveEntry entry)
    {
        try
        {
            lock (entry.Archive)
                return Read(entry);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            return [];
        }
    }

    private object? Find(string assetName) =>
        _assets.GetValueOrDefault(assetName) ?? _assets.GetValueOrDefault(_fullNames.GetValueOrDefault(assetName, ""));

    private T? ReadRecord<T>(string text)
    {
        using var scope = SpriteConverter.Resolve(name => Load<Sprite>(name + ".png")
            ?? throw new InvalidDataException($"The bundle {Name} has no picture {name}."));
        return RecordJson.Read<T>(text);
    }
}
