namespace Tessary.World.Features;

/// <summary>How far a city's research has come, as the client is told.</summary>
internal static class ResearchRecords
{
    public static FeaturesVO Features(City city) =>
        new() { unlocked = [.. Research.Done(city).SelectMany(technology => technology.Opens)] };

    public static List<UnlockItemVO> Unlocks(City city) =>
    [
        .. from technology in Technologies.All
           from unlock in technology.Unlocks
           select new UnlockItemVO
           {
               name = Blueprints.Get(city.People, unlock.Design, unlock.Level).Id,
               unlocked = city.Researched.Contains(technology.Key),
           },
    ];

    public static TechnologyVO Of(City city, Technology technology) => new()
    {
        id = technology.IdFor(city.People),
        boosted_good = technology.IsBonusGood ? city.BoostedGoods[0] : null,
        progress = new ResearchTechnologyProgressVO
        {
            tech_id = technology.IdFor(city.People),
            currentSP = city.Invested.GetValueOrDefault(technology.Key),
            is_paid = city.Researched.Contains(technology.Key),
        },
    };

    public static List<PackageVO> KnowledgePackages(City city) =>
    [
        .. Prices.KnowledgePackages.Select(package => new PackageVO
        {
            id = package.Key,
            cost = Resources.Record(package.Value.Resource, Research.PriceOfPackage(city, package.Key)),
            costIncreasePerPurchase =
                package.Value.Increase > 0 ? Resources.Record(package.Value.Resource, package.Value.Increase) : null,
            gain = Resources.Record(Resources.Knowledge, 1),
        }),
    ];
}
