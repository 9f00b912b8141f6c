using System.Globalization;

namespace Storylamp.Engine.Records;

/// <summary>Small values by key, kept in one file and saved at each change.</summary>
public sealed class Preferences
{
    private readonly string _path;
    private readonly Dictionary<string, string> _values;

    public Preferences(string path)
    {
        _path = path;
        _values = Load(path);
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public string GetText(string key, string fallback = "") => _values.GetValueOrDefault(key, fallback);

    public int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        float.TryParse(GetText(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public void Set(string key, string value)
    {
        if (_values.TryGetValue(key, out var old) && old == value)
            return;
        _values[key] = value;
        Save();
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Remove(string key)
    {
        if (_values.Remove(key))
            Save();
    }

    private static Dictionary<string, string> Load(string path)
    {
        if (!File.Exists(path))
            return [];
        try
        {
            return RecordJson.Read<Dictionary<string, string>>(File.ReadAllText(path)) ?? [];
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or IOException)
        {
            SafeFile.SetAside(path);
            return [];
        }
    }

    private void Save() => SafeFile.WriteText(_path, RecordJson.Write(_values, indented: true));
}
