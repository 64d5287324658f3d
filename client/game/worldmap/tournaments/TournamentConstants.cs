namespace Tessary.Client.Game.WorldMap.Tournaments;

public static class TournamentConstants
{
    /// <summary>The last level of a province. After this level, the province is finished.</summary>
    public const int TOURNAMENT_PROVINCE_MAX_LEVEL = 6;

    public const string TOURNAMENTS_ASSET_BUNDLE_NAME = "tournament_ui";

    /// <summary>Prefixes of the keys that <see cref="ITournamentDataProvider.GetBonusAnimationPlayerPrefKey"/> returns.</summary>
    public const string BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID = "BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID",
        BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID = "BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID";
}
