namespace Tessary.Platform.Drawing;

/// <summary>Sorts components by the order in which they are drawn. Sorting is fast while the order stays the same.</summary>
internal sealed class DrawOrder
{
    private readonly List<SortedComponent> members = [];
    private long joined;

    public void Add(SortedComponent member)
    {
        member.Slot = members.Count;
        member.SortKey = (0, 0, 0, ++joined);
        members.Add(member);
    }

    public void Remove(SortedComponent member)
    {
        var last = members[^1];
        members[last.Slot = member.Slot] = last;
        members.RemoveAt(members.Count - 1);
    }

    /// <summary>
    /// Returns all components, from the bottom to the top. The list is not a copy, and changes when components are added or
    /// removed.
    /// </summary>
    public List<SortedComponent> Sorted()
    {
        var inOrder = true;
        for (var i = 0; i < members.Count; i++)
        {
            var member = members[i];
            var layer = member.LayerRank ??= member.Stage.Get<Renderer>().RankOf(member.SortingLayer);
            member.SortKey = (layer, member.SortingOrder, -member.Node.Depth, member.SortKey.Age);
            inOrder = inOrder && (i == 0 || members[i - 1].SortKey.CompareTo(member.SortKey) < 0);
        }

        if (inOrder)
            return members;
        members.Sort(static (a, b) => a.SortKey.CompareTo(b.SortKey));
        for (var i = 0; i < members.Count; i++)
            members[i].Slot = i;
        return members;
    }

    public void Render(Painter painter, Camera? camera)
    {
        var sorted = Sorted();
        for (var i = 0; i < sorted.Count; i++)
            sorted[i].Render(painter, camera);
    }
}
