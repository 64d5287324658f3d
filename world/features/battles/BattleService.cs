namespace Tessary.World.Features;

internal static class BattleService
{
    /// <summary>Battles are decided at once, so there is never one to run from; the client gets its army back as it is.</summary>
    public static ArmyDetailsVO Retreat(Turn turn, RequestBattleServiceRetreat _) => ArmyRecords.Of(turn.City);
}
