using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Operator;

/// <summary>The way to every value that an operator can tune.</summary>
[OperatorValue("test_ab", Form = typeof(string), Default = "defaultValue")]
public sealed class RemoteConfigControllerMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "RemoteConfigControllerMediator";
    public const string OnAnalyticsServiceInitializedIfSuccessful = "OnAnalyticsServiceInitializedIfSuccessful";

    private const string Channel = "Remote config";
    private const int HoursForUpdateCacheValues = 2;

    /// <summary>What is shorter has a zero too many. A pass that was paid would be over at once.</summary>
    private const double LeastHours = 0.1;

    private readonly RemoteConfigProxy _store = facade.GetRemoteConfigProxy();
    private readonly Dictionary<string, string> _overrides = [];
    private readonly HashSet<string> _toldSlips = [];

    private delegate bool Parser<T>(string text, out T value);

    /// <summary>Whether the operator's values were asked for in this run.</summary>
    public bool isInitialized { get; private set; }

    public IEnumerable<string> keys => _store.keys.Union(_overrides.Keys);

    public void SetDefaults() => _store.SetDefaults(_store.defaultValues);

    /// <summary>Fetches the values if they are older than two hours or the server is this game's own, and makes them count.</summary>
    public async Task InitializeAsync()
    {
        if (IsFetchDue())
            await _store.FetchAsync();
        _store.ActivateFetched();
        isInitialized = true;
        SendNotification(OnAnalyticsServiceInitializedIfSuccessful);
    }

    /// <summary>The text of a key; null, with an error in the log, for a key that nobody knows.</summary>
    public string? GetValueFromRemoteConfig(string key)
    {
        if (_overrides.TryGetValue(key, out var replaced))
            return replaced;
        var (value, source) = _store.GetValue(key);
        if (source != ConfigValueSource.Static)
            return value;
        Ovrix.LogError($"The key \"{key}\" was not found in the remote configuration", Channel);
        return null;
    }

    public bool? GetBoolFromRemoteConfig(string key) => GetTyped<bool>(key, bool.TryParse);

    public int? GetIntFromRemoteConfig(string key) => GetTyped(
        key, (string text, out int value) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value));

    /// <remarks>"1.5" is one and a half in every country.</remarks>
    public float? GetFloatFromRemoteConfig(string key) => GetTyped(
        key, (string text, out float value) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value));

    /// <summary>The value as a record; the default for an empty or unreadable one.</summary>
    public T GetObjectFromRemoteConfig<T>(string key, T defaultValue) where T : class?
    {
        var text = GetValueFromRemoteConfig(key);
        return string.IsNullOrEmpty(text) ? defaultValue : new RecordCheck(Tell).Read<T>(text, key) ?? defaultValue;
    }

    /// <summary>How long something takes; what is usual for an impossible time.</summary>
    public TimeSpan GetHoursFromRemoteConfig(string key, double usual)
    {
        var hours = GetFloatFromRemoteConfig(key) ?? usual;
        if ((Slip.OfHours(hours, key) ?? Slip.If(hours < LeastHours, $"nobody means less than {LeastHours * 60} minutes")) is not { } slip)
            return TimeSpan.FromHours(hours);
        Tell($"{key}: {slip}");
        return TimeSpan.FromHours(usual);
    }

    /// <summary>Tells the operator what is wrong in a value, whether anybody needs it or not.</summary>
    public void Check(string key)
    {
        var form = SettingsForms.RemoteConfig.GetValueOrDefault(key)?.Form;
        if (form == null)
            Tell($"{key}: there is no such setting");
        else if (form == typeof(bool))
            GetBoolFromRemoteConfig(key);
        else if (form == typeof(int))
            GetIntFromRemoteConfig(key);
        else if (form == typeof(TimeSpan))
            CheckHours(key, double.Parse(SettingsForms.RemoteConfig[key].Default, CultureInfo.InvariantCulture));
        else if (form != typeof(string) && GetValueFromRemoteConfig(key) is { Length: > 0 } text)
            new RecordCheck(Tell).CheckAll(text, key, form);
    }

    public string? GetAbIntegrationValue() => GetValueFromRemoteConfig("test_ab");

    /// <summary>Replaces a value for this run; for developers.</summary>
    public void SetOverride(string key, string value) => _overrides[key] = value;

    public void RemoveOverride(string key) => _overrides.Remove(key);

    private void CheckHours(string key, double usual)
    {
        if (Slip.OfWait(GetHoursFromRemoteConfig(key, usual).TotalHours, usual, key) is { } slip)
            Tell($"{key}: {slip}");
    }

    private bool IsFetchDue()
    {
        var lifetime = facade.GetEnvironmentProxy().isProd ? TimeSpan.FromHours(HoursForUpdateCacheValues) : TimeSpan.Zero;
        var age = facade.host.Clock.GetUtcNow().UtcDateTime - _store.fetchTime;
        // A fetch in the future is from before the clock was set back.
        return _store.isServiceAtHand || _store.lastStatus != FetchStatus.Success || age >= lifetime || age < TimeSpan.Zero;
    }

    /// <summary>Tells the operator of a mistake, once in a run.</summary>
    private void Tell(string slip)
    {
        if (_toldSlips.Add(slip))
            Ovrix.LogError(slip, Channel);
    }

    private T? GetTyped<T>(string key, Parser<T> parse) where T : struct
    {
        var text = GetValueFromRemoteConfig(key);
        if (text == null)
            return null;
        if (parse(text, out var value))
            return value;
        if (text.Length > 0)
            Tell($"{key}: \"{text}\" is not what belongs here");
        return null;
    }
}
