namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>The types as the server spells them.</summary>
public static class TrophyConstants
{
    public const string SPIRE_ORBS_TROPHY_TYPE = "spire_orbs", SPIRE_REWARDS_TROPHY_TYPE = "spire",
        TOURNAMENT_TROPHY_TYPE = "tournament_chests", TOURNAMENT_BONUS_CHESTS_TROPHY_TYPE = "tournament_bonus_chests";
}
