namespace Tessary.Client.Game.WorldMap.Tournaments;

public static class TournamentConstants
{
    /// <summary>A province whose encounters are done at this level is finished.</summary>
    public const int TOURNAMENT_PROVINCE_MAX_LEVEL = 6;

    public const string TOURNAMENTS_ASSET_BUNDLE_NAME = "tournament_ui";

    /// <summary>
    /// Names of stored preferences. <see cref="ITournamentDataProvider.GetBonusAnimationPlayerPrefKey"/> adds the player and the
    /// world to them, and so makes the keys.
    /// </summary>
    public const string BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID = "BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID",
        BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID = "BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID";
}
