/*
 * Sorts by growing a sorted front part, one element at a time.
 */
namespace Tessary.Client.Game.Resources;

public static class InsertionSorter
{
    /// <summary>Sorts a short list in place; equal elements keep their order.</summary>
    public static void Sort<T>(IList<T> list, Comparison<T> comparison)
    {
        ArgumentNullException.ThrowIfNull(list);
        ArgumentNullException.ThrowIfNull(comparison);
        for (var next = 1; next < list.Count; next++)
        {
            var taken = list[next];
            var gap = next;
            // Stopping at an equal element is what keeps the order. For 1, 3, 2 only the 3 moves,
            // and 2 lands at index 1.
            for (; gap > 0 && comparison(list[gap - 1], taken) > 0; gap--)
                list[gap] = list[gap - 1];
            list[gap] = taken;
        }
    }
}
