using Tessary.World.Catalogue;
using Tessary.World.Rules;
using Tessary.World.State;

namespace Tessary.World.Game;

/// <summary>How far a city has come, and what is on offer to it, as the client is told.</summary>
internal static class ProgressRecords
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

    public static List<CityEntityExpansionVO> ExpansionOffers(City city)
    {
        var price =
            new CityEntityRequirementsVO { resources = Resources.Record(Resources.Premium, Expansions.PremiumPrice(city)) };
        var premium = new CityEntityPremiumExpansionVO { requirements = price, discount = price, is_premium_entity = true };
        return
        [
            Offer(new CityEntityResearchExpansionVO(), "tileset_reward", "City Expansion", Expansions.Earned(city)),
            Offer(new CityEntityProvinceExpansionVO { required_provinces = 1 }, "tileset_victory", "Province Expansion", 0),
            Offer(premium, "tileset_premium", "Premium Expansion", Expansions.SquaresLeft(city)),
        ];
    }

    /// <summary>The client starts its tutorial for as long as the list holds a quest of that type.</summary>
    public static List<QuestVO> Quests(City city) => !city.IsTutorialPending ? [] :
    [
        new QuestVO
        {
            id = 1,
            type = "tutorial",
            state = "accepted",
            race = city.Race,
            questGiverId = $"{city.Race}_mentor",
            title = "A Place to Begin",
            headline = "Welcome home",
            description = "It is not much yet: a hall, a hut and a few trails. Walk with me, and we shall make a town of it.",
            rewards = [],
            successConditions = [new QuestSuccessConditionVO { id = 1, description = "Follow your mentor", maxProgress = 1 }],
        },
    ];

    private static CityEntityExpansionVO Offer(CityEntityExpansionVO offer, string type, string name, int amount)
    {
        (offer.id, offer.base_name, offer.type, offer.category, offer.race) = (type, type, type, "expansions", "all");
        (offer.name, offer.description) = (name, "Five by five fields of good building land.");
        (offer.width, offer.length, offer.level, offer.amount) = (Grid.Square, Grid.Square, 1, amount);
        offer.requirements ??= new CityEntityRequirementsVO { resources = Resources.Record([]) };
        return offer;
    }
}
