/*
 * Keeps the values in a dictionary that is loaded at the first use and answers every later
 * question from memory. A change that alters something hands the whole dictionary to RecordFiles
 * as one JSON text. Numbers are stored as culture-independent text beside the others.
 */
using System.Globalization;

namespace Storylamp.Engine.Records;

/// <summary>Small values by key, kept in one file and saved at each change.</summary>
public sealed class Preferences(RecordFiles files, string path)
{
    private Dictionary<string, string>? _values;
    private bool _isErased;

    private Dictionary<string, string> Values => _values ??= Load();

    public bool Has(string key) => Values.ContainsKey(key);

    public string GetText(string key, string fallback = "") => Values.GetValueOrDefault(key, fallback);

    /// <summary>
    /// Text that is no whole number, such as "1.5", gives the fallback too.
    /// </summary>
    public int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public void Set(string key, string value)
    {
        if (Values.TryGetValue(key, out var old) && old == value)
            return;
        Values[key] = value;
        Save();
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Remove(string key)
    {
        if (Values.Remove(key))
            Save();
    }

    /// <summary>Deletes them for good: what is set from now on is not saved.</summary>
    public void Erase()
    {
        _isErased = true;
        // Empty and not null, or the next access would load again.
        _values = [];
        files.Erase(path);
    }

    private Dictionary<string, string> Load()
    {
        // The newest text comes first, so the former one counts only when that gives no values.
        foreach (var (file, text) in files.Read(path))
        {
            try
            {
                if (RecordJson.Read<Dictionary<string, string>>(text) is { } values)
                    return values;
            }
            catch (System.Text.Json.JsonException)
            {
                // Left in place, the damaged file would become the former one at the next save and
                // replace a good text there.
                files.SetAside(file);
            }
        }
        return [];
    }

    private void Save()
    {
        if (!_isErased)
            files.Save(path, RecordJson.Write(Values, indented: true));
    }
}
