namespace Tessary.World.Features;

internal static class AmbrinService
{
    /// <summary>Everybody plays the same game here, so nobody belongs to a group.</summary>
    public static List<AmbrinAssignmentVO> GetData(Turn turn, RequestAmbrinServiceGetData _) => [];
}
