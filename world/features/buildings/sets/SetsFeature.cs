using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class SetsFeature : Feature
{
    private const int Hour = 3600;

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("city.SetBuildings", BuildingSet.All.Select(set => new BuildingSetVO
        {
            id = set.Id,
            name = set.Name,
            buildings = [.. set.Members.Select(
                member => new SetBuildingVO { baseName = NameOf(member), bonuses = BonusesOf(member) })],
        })),
        StaticTables.Of("city.SetOverviews", BuildingSet.All.Select(set => new SetOverviewVO
        {
            setId = set.Id,
            // Buildings in front come last, since the client draws them in this order.
            nodes = [.. set.Members.OrderBy(member => member.Y)
                .Select(member => new SetOverviewNodeVO { baseName = NameOf(member), x = member.X, y = member.Y })],
        })),
        StaticTables.Of("help.FeaturesHelpData",
        [
            new HelpDataComponentVO
            {
                type = "set_buildings",
                subType = "set_buildings",
                title = "Building sets",
                rules = [],
                tabs =
                [
                    new()
                    {
                        title = "Building sets",
                        headline = "Good neighbors",
                        description = "Some buildings belong together. Side by side they bring more.",
                        instructions =
                        [
                            "Place buildings of one set so that they touch.",
                            "Each different neighbor from the set unlocks another bonus.",
                            "You receive the bonuses whenever you collect.",
                        ],
                    },
                ],
            },
        ]),
    ];

    public override IEnumerable<Design> AddedDesigns(People people)
    {
        Design For(string key, int size, int culture, string resource, int amount, string name, string description) =>
            new(Role.CultureResidence, key, "A_All_" + key, name, description)
            {
                Width = size,
                Length = size,
                Levels = Chapter.All.Length,
                Culture = culture,
                Money = 1000,
                Seconds = 10,
                IsForAll = true,
                IsPrize = true,
                IsPartOfSet = true,
                Yield = new Product(1, "Visitors", resource, 8 * Hour, resource, amount, []),
            };

        return
        [
            For("LaughingFountain", 2, 220, Resources.Money, 900, "Laughing Fountain", "Nobody has found out what is so funny."),
            For("SilverPool", 2, 240, Resources.Money, 700, "Silver Pool", "Throw a coin in. The pool will."),
            For("FrogBasin", 2, 180, Resources.Supplies, 90, "Frog Basin", "Concerts nightly, whether you like it or not."),
            For("BoatmansGarden", 3, 420, Resources.Supplies, 160, "Boatman's Garden", "He is still waiting for the tide."),
            For("BlueStudio", 2, 150, Resources.Money, 800, "Blue Studio", "It used to be green, but the painter had a feeling."),
            For("RedStudio", 2, 150, Resources.Supplies, 100, "Red Studio", "Its neighbor's worst critic, and best customer."),
            For("PigmentMill", 2, 160, Resources.Supplies, 110, "Pigment Mill", "The miller has not been one color for years."),
            For("FramersShop", 2, 170, Resources.Money, 750,
                "Framer's Shop", "Makes anything look as if it were meant that way. Needs a painter next door.") with { NeedsCompany = true },
            For(
                "OpenAirGallery", 3, 460, Resources.Money, 1500, "Open-Air Gallery",
                "When it rains, everything becomes a watercolor."),
            For("SnailFountain", 2, 170, Resources.Money, 650, "Snail Fountain", "The water takes its time, too."),
            For(
                "LettucePatch", 3, 380, Resources.Supplies, 150, "Lettuce Patch",
                "Nobody has ever seen who eats it. After each feeding, there are seeds."),
        ];
    }

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        foreach (var member in BuildingSet.All.SelectMany(set => set.Members))
        {
            if (Blueprints.Get(city.People, member.Design, Research.ChapterOf(city)) is { Design.Stages: 0 } blueprint)
                Inventory.Add(city, Inventory.Buildings, blueprint.Id);
        }
    }

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Built)
            BuildingSet.Recount(turn.City);
    }

    private static string NameOf(SetMember member) => Reward.NameOf(People.Both[0], member.Design);

    private static List<SetBonusVO> BonusesOf(SetMember member) =>
    [
        .. member.Bonuses.Select((bonus, index) => new SetBonusVO
        {
            adjacencyCount = index + 1, type = bonus.Type, factor = bonus.Factor, value = bonus.Value,
        }),
    ];
}
