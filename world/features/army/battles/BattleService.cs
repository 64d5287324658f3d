namespace Tessary.World.Features;

internal static class BattleService
{
    /// <summary>
    /// Gives up a battle in the spire. No other battle can be given up, because each ends within a single request.
    /// </summary>
    public static ArmyDetailsVO Retreat(Turn turn, RequestBattleServiceRetreat request)
    {
        SpireFightRules.Retreat(turn.City, request.battleId);
        return ArmyRecords.Of(turn.City);
    }
}
