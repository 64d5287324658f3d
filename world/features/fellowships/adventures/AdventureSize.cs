namespace Tessary.World.Features;

/// <summary>
/// Fits an adventure to the size of the members' cities: the further these have come, the more coins, supplies and goods the
/// chests ask for. Items that are earned on the adventure itself cost every fellowship the same.
/// </summary>
/// <param name="Suffix">The end of the chests' ids, which tells chests of different sizes apart.</param>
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
