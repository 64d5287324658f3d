namespace Tessary.Client.Game.Social.Players;

public static class PlayerConstants
{
    /// <summary>The id of placeholders that stand for no real player.</summary>
    public const int UNDEFINED_PLAYER_ID = -1;
}
