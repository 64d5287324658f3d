namespace Tessary.Client.Core.Frame.Settings;

/// <summary>
/// A settings record that maps keys to values. Its file has a list of keys and a list of values, in the same order.
/// </summary>
public abstract class ConfigurationObject<TKey, TValue, TSerializedKey> where TKey : notnull
{
    [Wired] private readonly List<TSerializedKey> allSerializedKeys = [];
    [Wired] private readonly List<TValue> allValues = [];

    /// <summary>If a key is listed twice, its later value counts.</summary>
    private Dictionary<TKey, TValue?> Content
    {
        get
        {
            if (field is not null)
                return field;
            field = [];
            foreach (var (index, key) in allSerializedKeys.Select(DeserializeKey).Index())
                field[key] = index < allValues.Count ? allValues[index] : GetDefaultValue(key);
            return field;
        }
    }

    public TValue? GetValue(TKey key) => Content.TryGetValue(key, out var value) ? value : GetDefaultValue(key);

    protected abstract TKey DeserializeKey(TSerializedKey key);

    protected virtual TValue? GetDefaultValue(TKey key) => default;
}
