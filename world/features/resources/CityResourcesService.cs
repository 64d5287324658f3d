/*
 * Answers requests for the city's stock and sells knowledge points, either as a package or
 * straight into a wonder; both purchases return the list of packages.
 */
namespace Tessary.World.Features;

internal static class CityResourcesService
{
    public static CityResourceVO GetResources(Turn turn, RequestCityResourcesServiceGetResources _) =>
        ResourceRecords.Stock(turn.City);

    public static List<PackageVO> BuyResourcePackage(Turn turn, RequestCityResourcesServiceBuyResourcePackage request)
    {
        var isForCity = request.type == "KNOWLEDGE_POINTS_PLAYER";
        // Another type, or an id that is not a number, becomes 0, which is no key in
        // Prices.KnowledgePackages.
        Research.BuyKnowledge(turn.City, isForCity && int.TryParse(request.packageId, out var id) ? id : 0);
        return ResearchRecords.KnowledgePackages(turn.City);
    }

    /// <summary>Buys knowledge points that go straight into a wonder.</summary>
    public static List<PackageVO> BuyInstantAwKp(Turn turn, RequestCityResourcesServiceBuyInstantAwKp request)
    {
        if (request.knowledgePoints is < 1 or > 10_000 || request.target is not AncientWonderKnowledgePointsDataVO wonder)
            throw new RefusalException("Not needed", "This wonder takes no knowledge points now.");
        // The price depends on how many points the wonder took, so this comes before the payment:
        // 5 taken cost 100 diamonds.
        var taken = Wonders.Invest(turn, wonder.ownerPlayerId, wonder.baseName, request.knowledgePoints);
        Treasury.Pay(turn.City, Resources.Premium, taken * Prices.KnowledgePoint);
        AncientWonderService.TellOthers(turn, wonder.ownerPlayerId);
        return ResearchRecords.KnowledgePackages(turn.City);
    }
}
