namespace Tessary.Client.Core.Frame.Storage;

/// <summary>Stores preferences. A getter returns the fallback if the key is missing or its value has a different type.</summary>
public interface IPlayerPrefsSaveStrategy
{
    bool HasKey(string key);

    string GetString(string key, string fallback);

    float GetFloat(string key, float fallback);

    int GetInt(string key, int fallback);

    void SetString(string key, string value);

    void SetFloat(string key, float value);

    void SetInt(string key, int value);

    void DeleteKey(string key);

    void Save();

    void DeleteAll();
}
