using System.Runtime.InteropServices;

namespace Tessary.Client.Engine.Animation;

/// <summary>A named list. In a template, it is written as <c>&lt;Item name="stars" entries="left right" /&gt;</c>.</summary>
public sealed class SetContainer<TEntry>
{
    public string Name { get; set; } = "";

    public List<TEntry> Entries { get; set; } = [];
}

/// <summary>
/// Holds named sets of objects for the animator on the same node. For example, a state of the animator can start all animations
/// of a set. A set that does not exist counts as empty.
/// </summary>
public abstract class AbstractManager<TEntry> : Component
{
    public List<SetContainer<TEntry>> Sets { get; set; } = [];

    /// <summary>Returns the first set with that name, or null.</summary>
    public SetContainer<TEntry>? GetSet(string setName)
    {
        foreach (var set in Sets)
        {
            if (set.Name == setName)
                return set;
        }

        return null;
    }

    protected ReadOnlySpan<TEntry> EntriesOf(string setName) => CollectionsMarshal.AsSpan(GetSet(setName)?.Entries);
}
