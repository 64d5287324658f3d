namespace Tessary.Client.Game.Resources;

/// <summary>Never finds two keys equal, so that a sorted container holds both. Such a container cannot look a key up.</summary>
public sealed class DuplicateKeyComparer<TKey> : IComparer<TKey> where TKey : IComparable<TKey>
{
    public int Compare(TKey? x, TKey? y) => Comparer<TKey>.Default.Compare(x, y) is var order and not 0 ? order : 1;
}
