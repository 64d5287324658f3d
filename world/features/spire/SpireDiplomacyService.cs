namespace Tessary.World.Features;

internal static class SpireDiplomacyService
{
    public static SpireDiplomacyVO GetData(Turn turn, RequestSpireDiplomacyServiceGetData request) =>
        SpireTalks.Describe(turn, request.pointId);

    public static SpireDiplomacyVO Submit(Turn turn, RequestSpireDiplomacyServiceSubmit request) =>
        SpireTalks.Offer(turn, request.pointId, request.chosenOptions, request.submittedTurnNumber);

    public static SpireDiplomacyVO BuyExtraTurn(Turn turn, RequestSpireDiplomacyServiceBuyExtraTurn request) =>
        SpireTalks.BuyTurn(turn, request.pointId, request.boughtTurn);

    public static void Cancel(Turn turn, RequestSpireDiplomacyServiceCancel request) => SpireTalks.Cancel(turn, request.pointId);
}
