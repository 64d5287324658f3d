namespace Tessary.World.Features;

internal static class BattleService
{
    /// <summary>Gives up a battle in the spire. All other battles are decided at once.</summary>
    public static ArmyDetailsVO Retreat(Turn turn, RequestBattleServiceRetreat request)
    {
        SpireFights.Retreat(turn.City, request.battleId);
        return ArmyRecords.Of(turn.City);
    }
}
