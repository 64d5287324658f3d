using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>The points that a fellowship keeps from one tournament, or one climb of the spire, to the next.</summary>
public sealed class SeasonalEventPointsArchive(SeasonalEventPointsArchiveVO? vo)
{
    public int Points { get; } = vo?.points ?? 0;

    public int Size { get; } = vo?.size ?? 0;

    public int PointsToUnlock { get; } = vo?.pointsToUnlock ?? 0;
}
