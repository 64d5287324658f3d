namespace Tessary.World.Features;

/// <summary>How much the chests of an adventure ask for, which depends on how advanced the fellowship's cities are.</summary>
/// <param name="Suffix">The end of the chests' ids, which is different for each size.</param>
internal sealed record AdventureSize(int FromChapter, double Share, string Suffix)
{
    public static readonly AdventureSize[] All = [new(0, 0.4, "_small"), new(8, 1, ""), new(15, 2.5, "_large")];

    /// <summary>
    /// The size for a fellowship, by the average chapter of its members' cities. Computer-run players do not count.
    /// </summary>
    public static int For(Turn turn, Fellowship fellowship)
    {
        var chapters = fellowship.Members.Keys.Where(id => !Locals.IsLocal(id)).Select(id => turn.Players.Find(id)?.Chapter ?? 0);
        var usual = chapters.DefaultIfEmpty().Average();
        return Array.FindLastIndex(All, size => size.FromChapter <= usual);
    }

    public int Of(AdventureCost cost) => AdventurePlace.Items.Contains(cost.Resource) ? cost.Amount : (int)(cost.Amount * Share);
}
