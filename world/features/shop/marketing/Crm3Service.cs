namespace Tessary.World.Features;

internal static class Crm3Service
{
    public static SuccessVO AcceptInterstitial(Turn turn, RequestCrm3ServiceAcceptInterstitial request) =>
        Answer(turn, request.targetId);

    public static SuccessVO RejectInterstitial(Turn turn, RequestCrm3ServiceRejectInterstitial request) =>
        Answer(turn, request.targetId);

    public static SuccessVO SuppressInterstitial(Turn turn, RequestCrm3ServiceSuppressInterstitial request) =>
        Answer(turn, request.targetId);

    /// <summary>Does nothing: an interstitial that the player has only seen may be shown again.</summary>
    public static SuccessVO MarkInterstitialSeen(Turn turn, RequestCrm3ServiceMarkInterstitialSeen _) => new();

    private static SuccessVO Answer(Turn turn, string id)
    {
        Interstitials.Answer(turn, id);
        return new SuccessVO();
    }
}
