namespace Tessary.Client.Game.Tutorial.Registry;

/// <summary>Stores items by key. If items have the same key, <see cref="Get"/> returns the first one.</summary>
public sealed class TutorialRegistryCategory<T> where T : class
{
    private readonly List<(string Key, T Item)> entries = [];

    /// <summary>Does nothing if the key is null.</summary>
    public void Register(string? key, T item)
    {
        if (key is null)
            return;
        if (HasKey(key))
            ErrorTracking.Log($"Another {typeof(T).Name} is registered for the tutorial under \"{key}\" already.");
        entries.Add((key, item));
    }

    public void Unregister(string? key, T item) => entries.RemoveAll(entry => entry.Key == key && entry.Item == item);

    public T? Get(string? key) => entries.Find(entry => entry.Key == key).Item;

    public IEnumerable<T> GetAll(string? key) => entries.Where(entry => entry.Key == key).Select(entry => entry.Item);

    public bool HasKey(string? key) => Get(key) is not null;
}
