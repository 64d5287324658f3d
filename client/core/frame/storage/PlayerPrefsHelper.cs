using System.Text.Json;

namespace Tessary.Client.Core.Frame.Storage;

/// <summary>
/// Small values that the client saves on the device. A getter returns the fallback, an empty collection or the smallest date if
/// the key is missing or its value cannot be read. For the main thread only.
/// </summary>
public static class PlayerPrefsHelper
{
    private static readonly JsonSerializerOptions Json = new() { IncludeFields = true };

    public static IPlayerPrefsSaveStrategy Strategy
    {
        private get => Stage.Current.Get<State>().Strategy ??= new EnginePlayerPrefsSaveStrategy();
        set => Stage.Current.Get<State>().Strategy = value;
    }

    public static string GetUserSpecificKey<TId>(string key, TId userId) => $"{key}_{userId}";

    public static bool HasKey(string key) => Strategy.HasKey(key);

    public static string GetString(string key, string fallback = "") => Strategy.GetString(key, fallback);

    public static int GetInt(string key, int fallback = 0) => Strategy.GetInt(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Strategy.GetFloat(key, fallback);

    public static bool GetBool(string key, bool fallback = false) => GetInt(key, fallback ? 1 : 0) != 0;

    public static DateTime GetDate(string key) => GetJson<DateTime>(key);

    public static List<T> GetList<T>(string key) => GetJson<List<T>>(key) ?? [];

    public static Dictionary<TKey, TValue> GetDictionary<TKey, TValue>(string key) where TKey : notnull =>
        GetJson<Dictionary<TKey, TValue>>(key) ?? [];

    public static void SetString(string key, string value)
    {
        Strategy.SetString(key, value);
        Save();
    }

    public static void SetInt(string key, int value)
    {
        Strategy.SetInt(key, value);
        Save();
    }

    public static void SetFloat(string key, float value)
    {
        Strategy.SetFloat(key, value);
        Save();
    }

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static void SetDate(string key, DateTime date) => SetJson(key, date);

    public static void SetList<T>(string key, IEnumerable<T> list) => SetJson(key, list);

    public static void SetDictionary<TKey, TValue>(string key, IReadOnlyDictionary<TKey, TValue> value) => SetJson(key, value);

    public static void DeleteKey(string key) => DeleteKeys([key]);

    public static void DeleteKeys(params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Strategy.DeleteKey(key);
        Save();
    }

    /// <summary>Unlike all other changes, this one is not saved until <see cref="Save"/> is called.</summary>
    public static void DeleteAll() => Strategy.DeleteAll();

    public static void Save() => Strategy.Save();

    private static void SetJson<T>(string key, T value) => SetString(key, JsonSerializer.Serialize(value, Json));

    private static T? GetJson<T>(string key)
    {
        try
        {
            return GetString(key) is { Length: > 0 } text ? JsonSerializer.Deserialize<T>(text, Json) : default;
        }
        catch (JsonException exception)
        {
            ErrorTracking.RecordException(
                "StoredPreferenceUnreadable", $"The value of \"{key}\" is damaged and ignored.", exception);
            return default;
        }
    }

    private sealed class State
    {
        public IPlayerPrefsSaveStrategy? Strategy { get; set; }
    }
}
