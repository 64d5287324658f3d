using System.Runtime.InteropServices;

namespace Tessary.Client.Engine.Animation;

/// <summary>A named list, as a template writes it: <c>&lt;Item name="stars" entries="left right" /&gt;</c>.</summary>
public sealed class SetContainer<TEntry>
{
    public string Name { get; set; } = "";

    public List<TEntry> Entries { get; set; } = [];
}

/// <summary>
/// Sits beside an animator and holds the named sets on which the behaviours of its states act. A name without a set does nothing.
/// </summary>
public abstract class AbstractManager<TEntry> : Component
{
    public List<SetContainer<TEntry>> Sets { get; set; } = [];

    /// <summary>The first of that name.</summary>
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
