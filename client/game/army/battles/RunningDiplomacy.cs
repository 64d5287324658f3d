using Tessary.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>A negotiation in the spire that was still running on the server when the player last left.</summary>
public sealed record RunningDiplomacy(int SpireId, int PointId)
{
    public static RunningDiplomacy? CreateFromVO(SpireRunningDiplomacyVO? vo) => vo is null ? null : new(vo.spireId, vo.pointId);
}
