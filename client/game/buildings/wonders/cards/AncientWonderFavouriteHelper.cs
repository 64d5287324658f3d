namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>
/// Remembers which players have used the flag that marks a favourite wonder. For all other players, the flag is animated.
/// </summary>
public static class AncientWonderFavouriteHelper
{
    private const string PLAYERPREFSKEY_FLAG = "AncientWonderFavouriteFlagAnimationPlayer";

    public static bool HasPlayedIntroAnimationForPlayer(int playerId) =>
        PlayerPrefsHelper.GetBool(PLAYERPREFSKEY_FLAG + playerId);

    public static void PlayerDidUseFavouriteFlag(int playerId)
    {
        if (!HasPlayedIntroAnimationForPlayer(playerId))
            PlayerPrefsHelper.SetBool(PLAYERPREFSKEY_FLAG + playerId, true);
    }
}
