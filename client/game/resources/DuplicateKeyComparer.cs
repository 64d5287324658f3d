namespace Tessary.Client.Game.Resources;

/// <summary>Never treats two keys as equal, so a sorted container can hold both. Looking up a key does not work.</summary>
public sealed class DuplicateKeyComparer<TKey> : IComparer<TKey> where TKey : IComparable<TKey>
{
    public int Compare(TKey? x, TKey? y) => Comparer<TKey>.Default.Compare(x, y) is var order and not 0 ? order : 1;
}
