namespace Tessary.World.Features;

/// <summary>
/// Fits an adventure to the progress of a fellowship's cities. The more advanced the cities are, the more coins, supplies and
/// goods the chests ask for. Every fellowship needs the same number of adventure items, such as badges.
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
