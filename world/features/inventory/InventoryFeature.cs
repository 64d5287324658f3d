using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class InventoryFeature : Feature
{
    private const string Badge = "inventory_items";

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("city.Items", InstantItem.Records()), StaticTables.Of("effects.EffectConfigs", InstantItem.Effects()),
    ];

    public override IEnumerable<Resource> AddedResources => InstantItem.All.Select(item =>
        Resources.Plain(item.Id.ToLowerInvariant(), item.Name, item.Description, "instant_items"));

    public static ResponseInventoryServiceUpdateItems Describe(Turn turn) => new()
    {
        ResponseData = turn.City.Inventory.FindAll(item => item.IsKnown).ConvertAll(item => new InventoryItemVO
        {
            id = item.Id,
            amount = item.Amount,
            type = item.Type,
            subtype = item.SubType,
            isNew = item.ChangedAt > turn.City.InventorySeen,
            changedAt = (int)item.ChangedAt,
            properties =
            [
                .. item.Chapter > 0 ? [new ChapterBasedInventoryItemPropertyVO { chapter = item.Chapter }]
                    : Array.Empty<AbstractInventoryItemPropertyVO>(),
                .. item.Stage > 0 ? [new InventoryItemEvoBuildingPropertyVO { stage = item.Stage }]
                : Array.Empty<AbstractInventoryItemPropertyVO>(),
            ],
        }),
    };

    public override void Found(City city, StartingWorld start, Random chance)
    {
        city.Inventory = [];
        if (start is StartingWorld.Fresh or StartingWorld.AfterTutorial)
            return;
        foreach (var item in InstantItem.All)
        {
            if (item.Id != InstantItem.VideoRemedy && (start == StartingWorld.Advanced || item.Rarity < 3))
                Inventory.Add(city, Inventory.Items, item.Id, start == StartingWorld.Advanced ? 6 - item.Rarity : 1);
        }

        if (start == StartingWorld.Advanced)
        {
            foreach (var kit in RewardsFeature.Kits)
                Inventory.Add(city, Inventory.Kits, kit.Id, 2);
        }

        Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, "Culture1").Id, 2);
        Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, "Cobbled").Id, 12);
        if (start != StartingWorld.Advanced)
            return;
        Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, "Culture3").Id);
        Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, "Residential", 5).Id);
        Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, "Workshop", 4).Id);
    }

    public override IEnumerable<IndicatorVO> Badges(Turn turn) =>
    [
        new() { id = Badge, group = "inventory",
            value = turn.City.Inventory.Count(item => item.ChangedAt > turn.City.InventorySeen) },
    ];

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Looked { Badge: Badge })
            turn.City.InventorySeen = turn.Now;
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) => [Describe(turn)];
}
