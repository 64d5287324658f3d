/*
 * Builds the client's view of research from the technology tables and the city's state, and
 * changes neither. One group of methods describes the tree for a people, with ids that depend on
 * that people; another adds what a city has invested, opened or finished. RewardsOf is shared by
 * the tree and by Unlocks, so a new kind of reward shows up in the tree at once, but in Unlocks
 * only if its type is let through there.
 */
namespace Tessary.World.Features;

/// <summary>Describes technologies, and a city's progress in them, to the client.</summary>
internal static class ResearchRecords
{
    /// <summary>
    /// Runs once for each people, as ids, icons and rewards differ between them. A favored quality
    /// decides the category before Category does, and a technology with neither is sent as "city".
    /// </summary>
    public static IEnumerable<ResearchTechnologyConfigVO> Of(People people) => Technologies.All.Select(technology =>
    {
        // Kept at 1 or more, even if the costs come to nothing in diamonds. The same number serves
        // as premiumMax and score.
        var premium = Math.Max(1, Prices.OfMissing(technology.Costs));
        return new ResearchTechnologyConfigVO
        {
            id = technology.IdFor(people),
            iconId = TechnologyIcons.Of(technology, people),
            name = technology.Name,
            description = technology.Description,
            race = people.Id,
            level = technology.Column,
            section = technology.Chapter,
            category = technology.FavouredQuality > 0 ? "bonusgood" : technology.Category ?? "city",
            maxSP = technology.Knowledge,
            requirements = Resources.Record(technology.Costs),
            parentIds = [.. Technologies.ParentsOf(technology).Select(parent => parent.IdFor(people))],
            childrenIds = [.. Technologies.ChildrenOf(technology).Select(child => child.IdFor(people))],
            rewards = [.. RewardsOf(technology, people)],
            gate = technology.Gate == 0 ? null : new ResearchGateVO
            {
                completedProvinces = technology.Gate,
                rewards = Resources.Record(technology.GateReward),
            },
            focusMarker = technology.Marker is null ? null : FocusMarkers.IdOf(technology.Marker),
            premiumMax = premium,
            score = premium,
            expectedProductionBoost = 1,
        };
    });

    /// <summary>
    /// Chapters count from 1 and Chapter.All from 0, so chapter 6 is read from position 5. A number
    /// below 1 or beyond the list throws.
    /// </summary>
    public static TechnologySectionVO OfChapter(int number) => new()
    {
        index = number,
        description = Chapter.All[number - 1].Name,
        guestRace = Chapter.All[number - 1].GuestRace,
    };

    /// <summary>
    /// The quality counts from 1 and BoostedGoods from 0, so the city needs as many boosted goods
    /// as the highest quality in the tree, which is 3.
    /// </summary>
    public static TechnologyVO Of(City city, Technology technology) => new()
    {
        id = technology.IdFor(city.People),
        boosted_good = technology.FavouredQuality > 0 ? city.BoostedGoods[technology.FavouredQuality - 1] : null,
        progress = new ResearchTechnologyProgressVO
        {
            tech_id = technology.IdFor(city.People),
            currentSP = city.Invested.GetValueOrDefault(technology.Key),
            gate_unlocked = Research.IsOpen(city, technology),
            is_paid = city.Researched.Contains(technology.Key),
        },
    };

    /// <summary>
    /// Joins the parts opened by finished technologies with those that each feature reports for
    /// this turn. Duplicates are not removed.
    /// </summary>
    public static FeaturesVO Features(Turn turn) => new()
    {
        unlocked =
        [
            .. Research.Done(turn.City).SelectMany(technology => technology.Opens),
            .. Feature.All.SelectMany(feature => feature.UnlockedParts(turn)),
        ],
    };

    /// <summary>
    /// Gives one record for each pair of technology and part. A technology that opens nothing
    /// yields none, and one that opens two parts would yield two.
    /// </summary>
    public static List<FeatureTechnologyVO> FeatureTechnologies(People people) =>
    [
        .. from technology in Technologies.All
           from part in technology.Opens
           select new FeatureTechnologyVO { featureId = part, techId = technology.IdFor(people) },
    ];

    /// <summary>
    /// The buildings, spells and portal goods that research unlocks, and whether the city has them yet. The client treats all
    /// others as unlocked.
    /// </summary>
    public static List<UnlockItemVO> Unlocks(City city) =>
    [
        .. from technology in Technologies.All
           from reward in RewardsOf(technology, city.People)
           where reward.type is "building" or "spells" or "portal_production"
           select new UnlockItemVO { name = reward.value, unlocked = city.Researched.Contains(technology.Key) },
    ];

    /// <summary>
    /// The cost already includes the city's earlier purchases, so this has to be sent again after
    /// each one. A package with a fixed price has null for its increase. The gain of 1 matches what
    /// Research.BuyKnowledge adds to the stock.
    /// </summary>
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

    /// <summary>
    /// Yields the rewards one by one, in this order, and a technology can have several. Unlocks
    /// picks them by the type strings, so a type changed here must be changed there too.
    /// </summary>
    private static IEnumerable<ResearchRewardVO> RewardsOf(Technology technology, People people)
    {
        foreach (var blueprint in Technologies.UnlockedBy(technology, people))
            yield return Reward("building", blueprint.Id);
        if (technology.Spell is not null)
            yield return Reward("spells", technology.Spell);
        if (technology.PortalGood is not null)
            yield return Reward("portal_production", technology.PortalGood);
        // Sent as "resource" and not "building", which keeps wonders out of Unlocks.
        if (technology.Wonder > 0)
            yield return Reward("resource", Blueprints.Get(people, $"Wonder{technology.Wonder}").Id);
        // The value is the size of one step, "12", and not the city's new total.
        if (technology.GivesSquadSize)
            yield return Reward("clustersize", $"{Research.SquadSizeStep}");
        if (technology.Drill is not null)
            yield return Reward("unit_type_id", Units.ImprovedBy(technology, people).Id);
        if (technology.GivesExpansion)
            yield return Reward("expansion");
        if (technology.Portrait is not null)
            yield return Reward("avatar", technology.Portrait);
    }

    private static ResearchRewardVO Reward(string type, string? value = null) => new() { type = type, value = value, amount = 1 };
}
