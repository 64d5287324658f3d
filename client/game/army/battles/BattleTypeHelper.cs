/*
 * Turns a text into a BattleType by exact, case-sensitive match; null or any other text is
 * recorded as an error and gives UNKNOWN, so callers must expect that value.
 */
namespace Tessary.Client.Game.Army.Battles;

public static class BattleTypeHelper
{
    public static BattleType FromString(string? text)
    {
        switch (text)
        {
            case "world_map": return BattleType.WORLD_MAP;
            case "tournament": return BattleType.TOURNAMENT;
            case "spire": return BattleType.SPIRE;
            default:
                ErrorTracking.RecordException("UnknownBattleType", $"'{text}' was provided but is unknown to the client");
                return BattleType.UNKNOWN;
        }
    }
}
