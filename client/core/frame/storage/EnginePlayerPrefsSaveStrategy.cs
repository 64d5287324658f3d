namespace Tessary.Client.Core.Frame.Storage;

/// <summary>Keeps preferences in the platform's store, on disk.</summary>
public sealed class EnginePlayerPrefsSaveStrategy : IPlayerPrefsSaveStrategy
{
    private readonly Preferences store = Stage.Current.Get<Preferences>();

    public bool HasKey(string key) => store.HasKey(key);

    public string GetString(string key, string fallback) => store.GetString(key, fallback);

    public float GetFloat(string key, float fallback) => store.GetFloat(key, fallback);

    public int GetInt(string key, int fallback) => store.GetInt(key, fallback);

    public void SetString(string key, string value) => store.SetString(key, value);

    public void SetFloat(string key, float value) => store.SetFloat(key, value);

    public void SetInt(string key, int value) => store.SetInt(key, value);

    public void DeleteKey(string key) => store.DeleteKey(key);

    public void Save() => store.Save();

    public void DeleteAll() => store.DeleteAll();
}
