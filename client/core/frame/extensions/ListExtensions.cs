namespace Tessary.Client.Core.Frame.Extensions;

public static class ListExtensions
{
    /// <summary>Returns a random element, or the default value if the list is null or empty.</summary>
    public static T? RandomValue<T>(this IReadOnlyList<T>? list) => Stage.Current.Get<RandomSource>().Pick(list ?? []);

    public static bool RemoveLast<T>(this IList<T> list)
    {
        if (list.Count == 0)
            return false;
        list.RemoveAt(list.Count - 1);
        return true;
    }

    /// <summary>Replaces the first element that equals <paramref name="current"/>. Returns false if there is none.</summary>
    public static bool Replace<T>(this List<T> list, T current, T replacement)
    {
        var index = list.IndexOf(current);
        if (index >= 0)
            list[index] = replacement;
        return index >= 0;
    }

    /// <summary>Replaces the first element that matches. If none does, adds the replacement at the end.</summary>
    public static void ReplaceOrAdd<T>(this List<T> list, Predicate<T>? match, T replacement)
    {
        if (match is not null && list.FindIndex(match) is >= 0 and var index)
            list[index] = replacement;
        else
            list.Add(replacement);
    }

    public static T FindItemNotInOtherList<T>(this IEnumerable<T> list, IEnumerable<T> other, T fallback) =>
        list.FirstOrDefault(item => !other.Contains(item), fallback);

    public static bool ContainsList<T>(this IEnumerable<T> list, IEnumerable<T> other) => other.All(list.Contains);

    public static bool ContainsAnyFromList<T>(this IEnumerable<T> list, IEnumerable<T> other) => other.Any(list.Contains);

    /// <summary>
    /// Returns a new list that starts with <paramref name="first"/>. The elements before it are moved to the end. If the list
    /// does not contain <paramref name="first"/>, returns the list itself.
    /// </summary>
    public static List<T> MoveRangeToFrontOfList<T>(this List<T> list, T first) =>
        list.IndexOf(first) is >= 0 and var index ? [.. list[index..], .. list[..index]] : list;

    public static string Implode(
        this IReadOnlyCollection<string> list, string connection, bool isAppendedToLastElement = false) =>
        string.Join(connection, list) + (isAppendedToLastElement && list.Count > 0 ? connection : "");

    public static T? PeekOptional<T>(this Stack<T> stack, T? fallback = default) => stack.TryPeek(out var top) ? top : fallback;
}
