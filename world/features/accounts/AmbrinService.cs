namespace Tessary.World.Features;

internal static class AmbrinService
{
    /// <summary>Returns the player's groups in A/B tests. There are none, because all players play the same game.</summary>
    public static List<AmbrinAssignmentVO> GetData(Turn turn, RequestAmbrinServiceGetData _) => [];
}
