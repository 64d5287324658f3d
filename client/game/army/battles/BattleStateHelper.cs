/*
 * Turns a text into a BattleState by exact, case-sensitive match; null or any other text is
 * recorded as an error and gives UNKNOWN.
 */
namespace Tessary.Client.Game.Army.Battles;

public static class BattleStateHelper
{
    public static BattleState FromString(string? text)
    {
        switch (text)
        {
            case "manual": return BattleState.MANUAL;
            case "waves": return BattleState.WAVES;
            default:
                ErrorTracking.RecordException("UnknownBattleState", $"'{text}' was provided but is unknown to the client");
                return BattleState.UNKNOWN;
        }
    }
}
