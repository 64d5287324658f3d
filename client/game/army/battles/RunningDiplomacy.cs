using Tessary.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>A negotiation in the spire that was still unfinished on the server when the player logged in.</summary>
public sealed record RunningDiplomacy(int SpireId, int PointId)
{
    public static RunningDiplomacy? CreateFromVO(SpireRunningDiplomacyVO? vo) => vo is null ? null : new(vo.spireId, vo.pointId);
}
