namespace Tessary.World.Features;

internal static class CityResourcesService
{
    public static CityResourceVO GetResources(Turn turn, RequestCityResourcesServiceGetResources _) =>
        ResourceRecords.Stock(turn.City);

    public static List<PackageVO> BuyResourcePackage(Turn turn, RequestCityResourcesServiceBuyResourcePackage request)
    {
        var isForCity = request.type == "KNOWLEDGE_POINTS_PLAYER";
        Research.BuyKnowledge(turn.City, isForCity && int.TryParse(request.packageId, out var id) ? id : 0);
        return ResearchRecords.KnowledgePackages(turn.City);
    }
}
