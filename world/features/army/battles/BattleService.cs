namespace Tessary.World.Features;

internal static class BattleService
{
    /// <summary>Only the spire's battles go on for a while; from any other there is nothing to run.</summary>
    public static ArmyDetailsVO Retreat(Turn turn, RequestBattleServiceRetreat request)
    {
        SpireFights.Retreat(turn.City, request.battleId);
        return ArmyRecords.Of(turn.City);
    }
}
