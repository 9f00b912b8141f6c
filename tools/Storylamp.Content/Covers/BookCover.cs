using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Covers;

/// <summary>The cover of one book.</summary>
public sealed class BookCover
{
    private readonly Book _book;
    private readonly Drawings _art;
    private readonly string _path;
    private readonly CoverSource _source;

    /// <summary>All forms of the cover show the same place.</summary>
    private readonly Lazy<SKImage> _place;

    public BookCover(Book book, Drawings art)
    {
        _book = book;
        _art = art;
        _path = book.CoverPath;
        _source = SourceReader.Read<CoverSource>(_path);
        _place = new Lazy<SKImage>(PaintPlace);
    }

    private string Place => _art.PathOf("backgrounds", _source.background);

    /// <summary>Everything that the cover is made from.</summary>
    public IEnumerable<string> Files =>
    [
        _path,
        Place,
        .. _source.people.SelectMany(person => CoverFigure.Drawings(person, _art)),
        .. _source.items.Select(item => _art.PathOf("items", item.id + ".svg")),
    ];

    /// <summary>Finds what cover.json asks for, and nobody has drawn.</summary>
    public void Check(Problems problems)
    {
        Need(_source.background, Place);
        foreach (var person in _source.people)
            Need(person.id, [.. CoverFigure.Drawings(person, _art)]);
        foreach (var item in _source.items)
            Need(item.id, _art.PathOf("items", item.id + ".svg"));
        Need(_source.font, FontFor(Translations.Usual));

        void Need(string id, params string[] files)
        {
            if (Array.Find(files, file => !File.Exists(file)) is not { } missing)
                return;
            var folder = Path.GetDirectoryName(missing)!;
            problems.AddAt(_path, $"\"{id}\"", $"{id} cannot be painted: {_art.NameOf(Directory.Exists(folder) ? missing : folder)} is missing");
        }
    }

    /// <summary>The cover without words.</summary>
    public SKBitmap Paint(CoverForm form) => new CoverPainter(_source, _art, _place.Value).Paint(form);

    /// <summary>The words on the shelf cover; none for books of the exclusive collection, whose cover serves all languages.</summary>
    public string TitleIn(string language) =>
        _book.Source.isExclusiveCollectionBook ? "" : _book.Source.texts.In(language).lobbyBookName;

    /// <summary>A copy of a painted cover with the title on it.</summary>
    public SKBitmap AddTitle(SKBitmap cover, string language)
    {
        var titled = cover.Copy();
        if (TitleIn(language) is { Length: > 0 } title)
            new CoverTitle(title, FontFor(language), SKColor.Parse(_source.light)).Paint(titled);
        return titled;
    }

    private SKImage PaintPlace()
    {
        using var place = PlacePainter.Paint(SvgParts.Whole(Place), Place, 1620, 1920);
        return SKImage.FromBitmap(place);
    }

    private string FontFor(string language) => _art.PathOf("fonts", language switch
    {
        "ar" => "Amiri-Bold.ttf",
        "th" => "Trirong-Bold.ttf",
        _ => _source.font + ".ttf",
    });
}
