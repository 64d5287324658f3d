using System.Diagnostics.CodeAnalysis;

namespace Tessary.Client.Core.Frame.Extensions;

public static class DictionaryExtensions
{
    /// <summary>The value under the key, else the fallback; a null key is simply not there.</summary>
    [return: NotNullIfNotNull(nameof(fallback))]
    public static TValue? GetOptional<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue> dictionary, TKey? key, TValue? fallback = default) where TKey : notnull =>
        key is not null && dictionary.TryGetValue(key, out var value) ? value : fallback;

    /// <summary>The first key under which that value is stored, else the fallback.</summary>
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

    /// <summary>The value under the key, where a new one is put first if need be.</summary>
    public static TValue GetOrCreate<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) where TValue : new()
    {
        dictionary.Init(key);
        return dictionary[key];
    }

    /// <summary>Puts a new value under the key unless one is there; true if it did.</summary>
    public static bool Init<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) where TValue : new()
    {
        if (dictionary.TryGetValue(key, out var value) && value is not null)
            return false;
        dictionary[key] = new TValue();
        return true;
    }

    /// <summary>
    /// Of values with the same key the last wins if that is allowed; otherwise the first, and an error is logged.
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

    /// <summary>Of values with the same key the first wins, silently.</summary>
    public static void AddRangeSafe<TKey, TValue>(
        this IDictionary<TKey, TValue> dictionary, Func<TValue, TKey> keyFunc, IEnumerable<TValue> values)
    {
        foreach (var value in values)
            dictionary.TryAdd(keyFunc(value), value);
    }
}
