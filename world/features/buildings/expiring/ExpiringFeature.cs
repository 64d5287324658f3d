using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Buildings that stop working some days after their construction, such as fairs, festivals and wishing wells.</summary>
internal sealed class ExpiringFeature : Feature
{
    public const string Well = "WishingWell";

    private const int Hour = 3600, Day = 24 * Hour, FirstEffect = 300;

    private static IEnumerable<Design> Designs =>
        Blueprints.All.Where(each => each.Level == 1 && each.Design.LastingSeconds > 0).Select(each => each.Design)
            .DistinctBy(each => each.BaseName);

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", Designs.Select((design, index) => new EffectConfigVO
        {
            effectId = FirstEffect + index,
            action = design.Key == Well ? "wishing_well" : design.Boost > 0 ? "festival_boost" : "limited_production",
            modifier = "factor",
            type = "building",
            origins = [design.BaseName],
            targets = [],
            values = Enumerable.Range(1, design.Levels).ToDictionary(level => level, _ => design.Boost / 100.0),
            duration = design.LastingSeconds,
            metadata = design.Boost == 0 ? null : new EffectConfigMetadataVO
            {
                iconId = "res_money", name = "Coins and supplies:", format = "sign_percentage", calculator = "default",
                    boosted = true,
            },
        })),
        StaticTables.Of("effects.EffectConfigTooltips", Designs.Index().Where(each => each.Item.Boost > 0).Select(each =>
            new EffectConfigMetadataTooltipVO
            {
                effectConfigId = $"{FirstEffect + each.Index}",
                title = each.Item.Name,
                description = each.Item.Description,
                rows =
                [
                    new() { title = "Coins and supplies:", iconId = "res_money", format = "sign_percentage",
                        calculator = "default", boosted = true },
                ],
            })),
    ];

    public override IEnumerable<Design> AddedDesigns(People people)
    {
        Design For(string key, int size, string name, string description) =>
            new(Role.Expiring, key, $"A_{people.Label}_{key}", name, description)
            {
                Width = size,
                Length = size,
                Seconds = 120,
                Technology = "wealth_s_3",
            };

        return
        [
            For("Fair", 3, "Traveling Fair", "Stalls, stilts and sticky fingers. It moves on when the last pie is gone.") with
            {
                Technology = "wealth_s_2", Levels = 2, Culture = 120, Money = 6000, Supplies = 400, LastingSeconds = 5 * Day,
                UpgradesTakeRestoration = true,
                Orders =
                [
                    new Product(1, "Matinee", Resources.Money, Hour, Resources.Money, 600, []),
                    new Product(2, "Evening Show", Resources.Money, 4 * Hour, Resources.Money, 2000, []),
                    new Product(3, "Grand Parade", Resources.Money, Day, Resources.Money, 9000, []),
                ],
            },
            For("Festival", 2, "Lantern Festival", "While the lanterns burn, nobody minds working late.") with
            {
                Culture = 200, Money = 9000, Supplies = 600, LastingSeconds = 3 * Day, Boost = 15,
            },
            For("Caravan", 3, "Desert Caravan", "Tell the drivers what you lack, and they will know somebody.") with
            {
                Culture = 80, Money = 12_000, Supplies = 900, LastingSeconds = 7 * Day,
                Choices =
                [
                    new Product(1, "Crystal", "crystal_1", 6 * Hour, "crystal", 12, []),
                    new Product(2, "Scrolls", "scrolls_1", 6 * Hour, "scrolls", 12, []),
                    new Product(3, "Silk", "silk_1", 6 * Hour, "silk", 12, []),
                ],
            },
            For(Well, 2, "Wishing Well", "Throw in a coin and wish for two. It works for a while: then the well is full.") with
            {
                BaseName = "A_Evt_Wishing_Well", IsForAll = true, Culture = 60, Money = 4000, Supplies = 300,
                    LastingSeconds = 4 * Day,
                Yield = new Product(1, "A Handful of Wishes", Resources.Random, 8 * Hour, Resources.Random, 1, []),
            },
        ];
    }

    public override void Found(City city, StartingWorld start, Random chance)
    {
        city.PowerEnds = [];
        if (start != StartingWorld.Advanced)
            return;
        foreach (var visitor in ((string[])["Fair", "Festival", "Caravan", Well]).SelectMany(key => TownPlan.Fill(city, key)))
            Production.Rest(city, visitor, city.Now - 2 * Hour);
        city.Stock.Add(Resources.Restoration, 2);
    }

    // Stops the wishing wells whose time is over, and sends their new state to the client.
    public override void CatchUp(Turn turn) => turn.Awaited.UnionWith(Expiry.CatchUp(turn.City));

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Built)
            Expiry.CatchUp(turn.City);
    }

    public override IEnumerable<EffectVO> Effects(Turn turn)
    {
        Design[] designs = [.. Designs];
        return Expiry.Working(turn.City).Select(each => new EffectVO
        {
            confId = FirstEffect + Array.FindIndex(designs, design => design.BaseName == each.Building.Blueprint.Design.BaseName),
            ownerId = $"{each.Building.Id}",
            level = each.Building.Finished!.Level,
            remainingTime = each.Seconds,
            type = "building",
        });
    }
}
