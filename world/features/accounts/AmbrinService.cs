namespace Tessary.World.Features;

internal static class AmbrinService
{
    /// <summary>Tells the client the player's groups in A/B tests: none, because everybody plays the same game here.</summary>
    public static List<AmbrinAssignmentVO> GetData(Turn turn, RequestAmbrinServiceGetData _) => [];
}
