using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>The points that a fellowship has saved for later tournaments, or for later climbs of the spire.</summary>
public sealed class SeasonalEventPointsArchive(SeasonalEventPointsArchiveVO? vo)
{
    public int Points { get; } = vo?.points ?? 0;

    public int Size { get; } = vo?.size ?? 0;

    public int PointsToUnlock { get; } = vo?.pointsToUnlock ?? 0;
}
