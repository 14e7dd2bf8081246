using System.Text.Json;

namespace Quenvell.Game;

/// <summary>
/// Provides values that can be changed from outside and have built-in defaults, and passes events on. The game starts after the first fetch, even if that
/// fails.
/// </summary>
public sealed class FirebaseManager(
    IRemoteConfig service, FirebaseRemoteConfigDefaults defaults, LocalAnalytics analytics, FirebaseManager.Settings settings,
    SignalBus signalBus, Lifetime lifetime, Waits waits, GameTime time, TimeProvider clock, ILogger<FirebaseManager> logger) : IInitializable, ITickable
{
    private const float SecondsBetweenLooks = 1;

    /// <summary>Values that were already converted, since some features ask for them often.</summary>
    private readonly Dictionary<(string Key, Type Type), object?> _objects = [];

    /// <summary>Values that can't be read.</summary>
    private readonly HashSet<string> _unread = [];

    private Dictionary<string, JsonElement> _values = [];
    private string? _lastFailure;
    private bool _isFetching;
    private bool _isRemoteConfigFetched;
    private float _sinceLook;

    /// <summary>Whether the first fetch is over, successful or not.</summary>
    public bool IsInitialized { get; private set; }

    public void Initialize() => waits.Start(async () =>
    {
        // By the next tick, everything that waits for the signal has subscribed.
        await waits.NextTick(lifetime);
        await Fetch();
        IsInitialized = true;
        signalBus.Fire<FirebaseInitializationSignal>();
    });

    /// <summary>Once per second of play, retries a failed fetch or looks for changes.</summary>
    public void Tick()
    {
        if (!IsInitialized || _isFetching) return;
        _sinceLook += time.Delta;
        if (_sinceLook < SecondsBetweenLooks) return;
        _sinceLook = 0;
        if (!_isRemoteConfigFetched || service.HasNews) waits.Start(Fetch);
    }

    public string GetStringValue(string key) => Read(key, RemoteValues.ReadText) ?? "";

    public int GetIntValue(string key) => Read(key, RemoteValues.ReadInteger);

    /// <summary>
    /// Returns the value as an object, or null if it is empty. A value from outside that is not sound is replaced by the built-in one. Callers share the object
    /// and must not change it.
    /// </summary>
    public T? GetJsonObject<T>(string key, Func<T?, bool>? isSound = null) where T : class
    {
        if (!_objects.TryGetValue((key, typeof(T)), out var known)) _objects[(key, typeof(T))] = known = Read(key, ReadSound);
        return (T?)known;

        T? ReadSound(JsonElement value)
        {
            var read = RemoteValues.Read<T>(value);
            return isSound is null || isSound(read) ? read : throw new FormatException("it is out of bounds");
        }
    }

    /// <summary>Returns a price or a reward.</summary>
    public Dictionary<ResourceTypeEnum, double> GetAmounts(string key) =>
        GetJsonObject<Dictionary<ResourceTypeEnum, double>>(key, AreSound) ?? [];

    /// <summary>Whether the amounts are valid for a price or a reward.</summary>
    public static bool AreSound(Dictionary<ResourceTypeEnum, double>? amounts) =>
        amounts?.Values.All(static amount => amount is >= 0 and <= int.MaxValue) ?? true;

    /// <summary>Whether the built-in value stands in for one that could not be fetched or read. Ask after reading the value.</summary>
    public bool IsMissing(string key) => !_isRemoteConfigFetched || _unread.Contains(key);

    public void LogEvent(string name) => analytics.LogEvent(name);

    private async Task Fetch()
    {
        _isFetching = true;
        try
        {
            var fetch = service.Fetch();
            var start = clock.GetTimestamp();
            await waits.Until(() => fetch.IsCompleted || clock.GetElapsedTime(start).TotalSeconds >= settings.SecondsToAnswer, lifetime);
            if (!fetch.IsCompleted) throw new TimeoutException("no answer in time");
            Activate(await fetch);
        }
        catch (Exception exception) when (!lifetime.Ended)
        {
            // Since the fetch is repeated every second, the same reason is not logged again.
            if (exception.Message != _lastFailure) logger.LogWarning("[Firebase][RemoteConfig] The values were not fetched: {Reason}", exception.Message);
            _lastFailure = exception.Message;
        }
        finally
        {
            _isFetching = false;
        }
    }

    private void Activate(Dictionary<string, JsonElement> values)
    {
        var updated = values.Where(pair => !_values.TryGetValue(pair.Key, out var old) || !JsonElement.DeepEquals(old, pair.Value)).Select(pair => pair.Key);
        logger.LogInformation("[Firebase][RemoteConfig] Updated keys: {Keys}", string.Join(", ", updated.Union(_values.Keys.Except(values.Keys))));
        _values = values;
        _objects.Clear();
        _unread.Clear();
        _isRemoteConfigFetched = true;
    }

    private T? Read<T>(string key, Func<JsonElement, T?> read)
    {
        if (_values.TryGetValue(key, out var value) && value.ValueKind != JsonValueKind.Null)
        {
            try
            {
                return read(value);
            }
            catch (Exception exception) when (exception is JsonException or InvalidOperationException or FormatException or OverflowException)
            {
                _unread.Add(key);
                logger.LogWarning("The value of {Key} is not used, since it can't be read: {Reason}", key, exception.Message);
            }
        }

        return defaults.Retrieve().TryGetValue(key, out var builtIn) ? read(builtIn) : default;
    }

    public sealed class Settings
    {
        /// <summary>Seconds that the game waits for the values before it continues without them.</summary>
        public double SecondsToAnswer { get; set; } = 3;

        /// <summary>Whether events are written to a file on this machine.</summary>
        public bool LogsEvents { get; set; }
    }
}
