using System.Diagnostics.CodeAnalysis;

namespace Tessary.Client.Core.Frame.Extensions;

public static class DictionaryExtensions
{
    /// <summary>The value under the key, or the fallback if the key is missing or null.</summary>
    [return: NotNullIfNotNull(nameof(fallback))]
    public static TValue? GetOptional<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue> dictionary, TKey? key, TValue? fallback = default) where TKey : notnull =>
        key is not null && dictionary.TryGetValue(key, out var value) ? value : fallback;

    /// <summary>The first key that has the given value, or the fallback if there is none.</summary>
    public static TKey? GetOptionalKey<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue> dictionary, TValue? value, TKey? fallback = default)
    {
        foreach (var entry in dictionary)
        {
            if (value is not null && EqualityComparer<TValue>.Default.Equals(entry.Value, value))
                return entry.Key;
        }

        return fallback;
    }

    public static TValue? RandomValue<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary) =>
        dictionary.Values.ElementAtOrDefault(Stage.Current.Get<RandomSource>().Range(0, dictionary.Count));

    /// <summary>The value under the key. If the value is missing or null, a new one is added first.</summary>
    public static TValue GetOrCreate<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) where TValue : new()
    {
        dictionary.Init(key);
        return dictionary[key];
    }

    /// <summary>Adds a new value if the value under the key is missing or null. Returns whether a value was added.</summary>
    public static bool Init<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) where TValue : new()
    {
        if (dictionary.TryGetValue(key, out var value) && value is not null)
            return false;
        dictionary[key] = new TValue();
        return true;
    }

    /// <summary>
    /// Adds all values. If several have the same key, the last one is kept if duplicate keys are allowed. If they are not
    /// allowed, the first one is kept and an error is logged.
    /// </summary>
    public static void AddRange<TKey, TValue>(
        this IDictionary<TKey, TValue> dictionary,
        Func<TValue, TKey> keyFunc,
        IEnumerable<TValue> values,
        bool isAllowingDuplicateKeys = false)
    {
        foreach (var value in values)
        {
            var key = keyFunc(value);
            if (isAllowingDuplicateKeys)
                dictionary[key] = value;
            else if (!dictionary.TryAdd(key, value))
                Log.Error($"Key: {key} was already present in dictionary.");
        }
    }

    /// <summary>Adds all values. If several have the same key, the first one is kept, and no error is logged.</summary>
    public static void AddRangeSafe<TKey, TValue>(
        this IDictionary<TKey, TValue> dictionary, Func<TValue, TKey> keyFunc, IEnumerable<TValue> values)
    {
        foreach (var value in values)
            dictionary.TryAdd(keyFunc(value), value);
    }
}
