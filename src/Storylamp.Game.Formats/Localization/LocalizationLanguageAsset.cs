using Storylamp.Engine.Records;

namespace Storylamp.Game.Localization;

/// <summary>The text table of one language.</summary>
public sealed class LocalizationLanguageAsset : IRecordHooks
{
    /// <summary>Keys that may have no text.</summary>
    public static readonly IReadOnlySet<string> AllowedEmptyTags = new HashSet<string>
    {
        "#book_tag_lgbt", "#book_tag_bisexual",
    };

    /// <summary>The table's age; a larger number is a newer table.</summary>
    public long generationDate;

    [RecordField]
    private string[] _localizationKeys = [];

    [RecordField]
    private string[] _localizationValues = [];

    private Dictionary<string, string> _localization = [];

    /// <summary>Makes a table of texts as they are authored, by key.</summary>
    public static LocalizationLanguageAsset From(long generationDate, IEnumerable<KeyValuePair<string, string>> texts)
    {
        var table = new LocalizationLanguageAsset { generationDate = generationDate };
        foreach (var (key, text) in texts)
            table.Add(key, text);
        return table;
    }

    /// <summary>The text, or null without a word in the log.</summary>
    public string? TryGetByKey(string key) => _localization.GetValueOrDefault(key);

    public string? GetByKey(string key)
    {
        var text = TryGetByKey(key);
        if (string.IsNullOrEmpty(text))
            Ovrix.LogWarning("No localization key " + key + " found");
        return text;
    }

    public void Add(string key, string text)
    {
        if (_localization.ContainsKey(key))
            Ovrix.LogWarning($"Localization already contains key '{key}' with value '{text}'");
        if (key.Length > 0 && text.Length > 0)
            _localization[key] = text.Replace('\n', ' ');
    }

    void IRecordHooks.BeforeWriting()
    {
        _localizationKeys = [.. _localization.Keys];
        _localizationValues = [.. _localization.Values];
    }

    void IRecordHooks.AfterReading()
    {
        _localization = [];
        if (_localizationKeys.Length != _localizationValues.Length)
            return;
        foreach (var (key, text) in _localizationKeys.Zip(_localizationValues))
            _localization[key] = text;
    }
}
