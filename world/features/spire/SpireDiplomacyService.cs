namespace Tessary.World.Features;

internal static class SpireDiplomacyService
{
    public static SpireDiplomacyVO GetData(Turn turn, RequestSpireDiplomacyServiceGetData request) =>
        SpireTalkRules.Describe(turn, request.pointId);

    public static SpireDiplomacyVO Submit(Turn turn, RequestSpireDiplomacyServiceSubmit request) =>
        SpireTalkRules.Offer(turn, request.pointId, request.chosenOptions, request.submittedTurnNumber);

    public static SpireDiplomacyVO BuyExtraTurn(Turn turn, RequestSpireDiplomacyServiceBuyExtraTurn request) =>
        SpireTalkRules.BuyTurn(turn, request.pointId, request.boughtTurn);

    public static void Cancel(Turn turn, RequestSpireDiplomacyServiceCancel request) =>
        SpireTalkRules.Cancel(turn, request.pointId);
}
