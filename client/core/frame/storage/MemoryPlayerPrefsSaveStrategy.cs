namespace Tessary.Client.Core.Frame.Storage;

/// <summary>Keeps preferences in memory until the program ends. All instances share the same values.</summary>
public sealed class MemoryPlayerPrefsSaveStrategy : IPlayerPrefsSaveStrategy
{
    private readonly Values values = Stage.Current.Get<Values>();

    public bool HasKey(string key) => values.ContainsKey(key);

    public string GetString(string key, string fallback) => Get(key, fallback);

    public float GetFloat(string key, float fallback) => Get(key, fallback);

    public int GetInt(string key, int fallback) => Get(key, fallback);

    public void SetString(string key, string value) => values[key] = value;

    public void SetFloat(string key, float value) => values[key] = value;

    public void SetInt(string key, int value) => values[key] = value;

    public void DeleteKey(string key) => values.Remove(key);

    public void Save()
    {
    }

    public void DeleteAll() => values.Clear();

    private T Get<T>(string key, T fallback) => values.GetValueOrDefault(key) is T value ? value : fallback;

    private sealed class Values : Dictionary<string, object>;
}
