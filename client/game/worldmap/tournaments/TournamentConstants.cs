namespace Tessary.Client.Game.WorldMap.Tournaments;

public static class TournamentConstants
{
    /// <summary>A province whose encounters are done at this level is finished.</summary>
    public const int TOURNAMENT_PROVINCE_MAX_LEVEL = 6;

    public const string TOURNAMENTS_ASSET_BUNDLE_NAME = "tournament_ui";

    /// <summary>
    /// Stored preferences, for which <see cref="ITournamentDataProvider.GetBonusAnimationPlayerPrefKey"/> gives the key.
    /// </summary>
    public const string BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID = "BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID",
        BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID = "BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID";
}
