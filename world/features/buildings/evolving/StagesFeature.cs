using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>
/// Buildings that grow in stages. Each further stage costs an item, and adds as much yield as the first stage has.
/// </summary>
internal sealed class StagesFeature : Feature
{
    private const int Stages = 5, Hour = 3600;

    private static IEnumerable<Design> Designs =>
        Blueprints.All.Select(each => each.Design).Where(each => each.Stages > 0).DistinctBy(each => each.BaseName);

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("city.EvolvingBuildings", Designs.Select(design => new StageConfigurationVO
        {
            baseName = design.BaseName,
            costs = Resources.Record(design.EvolveItem!, 1),
            stages =
            [
                .. Enumerable.Range(1, design.Stages).Select(stage => new StageVO
                {
                    id = stage,
                    products = [new StageProductVO { index = 0, goodId = "", factor = stage }],
                    provisions =
                    [
                        new StageProvisionVO { name = Resources.Culture, value = stage },
                        new StageProvisionVO { name = Resources.Population, value = stage },
                    ],
                }),
            ],
        })),
        StaticTables.Of("effects.EffectConfigs", Pets.All.Select(pet => new EffectConfigVO
        {
            effectId = Pets.EffectOf(pet),
            action = "pet_boost",
            modifier = "factor",
            type = "spell",
            origins = [],
            targets = [Resources.Money, Resources.Supplies],
            values = Enumerable.Range(1, pet.Levels).ToDictionary(level => level, _ => 1.0),
            valuesStages = Enumerable.Range(1, pet.Stages)
                .ToDictionary(stage => stage, stage => stage * Pets.PercentByStage / 100.0),
            duration = Spells.Get(Spells.PetFood).Seconds,
            relatedEffectId = Spells.EffectOf(Spells.Get(Spells.PetFood)),
            proxyBuildingId = pet.BaseName,
            metadata = new EffectConfigMetadataVO
            {
                iconId = "res_money", name = "Coins and supplies", format = "sign_percentage", calculator = "default",
                    boosted = true,
            },
        })),
        StaticTables.Of("effects.EffectConfigs",
        [
            new EffectConfigVO
            {
                effectId = Pets.LeftoversEffect,
                action = "goods_per_spell_usage",
                modifier = "value",
                type = "building",
                origins = [],
                targets = ["seeds"],
                values = new() { [1] = Pets.Leftovers },
                proxyBuildingId = Reward.NameOf(People.Both[0], Pets.Patch),
            },
        ]),
        StaticTables.Of("effects.EffectConfigTooltips", Pets.All.Select(pet => new EffectConfigMetadataTooltipVO
        {
            effectConfigId = $"{Pets.EffectOf(pet)}",
            title = pet.Name,
            description = "Well fed, it lends the whole city a hand. The higher its stage, the bigger the hand.",
            rows =
            [
                new() { title = "Coins", iconId = "res_money", format = "sign_percentage", calculator = "default",
                    boosted = true },
                new() { title = "Supplies", iconId = "res_supplies", format = "sign_percentage", calculator = "default",
                    boosted = true },
            ],
        })),
    ];

    public override IEnumerable<Design> AddedDesigns(People people)
    {
        Design For(string key, int size, string item, string name, string description, string product,
            string resource, int amount) =>
            new(Role.CultureResidence, key, "A_All_" + key, name, description)
            {
                Width = size,
                Length = size,
                Levels = Chapter.All.Length,
                Stages = Stages,
                EvolveItem = item,
                Money = 500,
                Seconds = 10,
                IsForAll = true,
                IsPrize = true,
                Yield = new Product(1, product, resource, 8 * Hour, resource, amount, []),
            };

        return
        [
            For("FamilyHouse", 2, "INS_EVO_FAMILYHOUSE", "House of Five Generations",
                "Every generation adds a floor, and an opinion.", "Rent", Resources.Money, 400) with { Population = 18,
                Culture = 10 },
            For("Tortoise", 3, "INS_EVO_TORTOISE", "Bramble the Hill Tortoise",
                "From above he looks like a garden. He prefers it so.", "Herbs from his back", Resources.Supplies, 60) with
            {
                Culture = 60, IsPet = true, IsPartOfSet = true,
            },
        ];
    }

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        foreach (var design in Designs)
        {
            Inventory.Add(
                city, Inventory.Buildings, Blueprints.Get(city.People, design.Key, Research.ChapterOf(city)).Id, stage: 1);
            Inventory.Add(city, Inventory.Items, design.EvolveItem!, 2);
        }
    }

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Cast { Spell: Spells.PetFood })
            Treasury.Receive(turn.City, "seeds", Pets.Leftovers * Pets.PatchesOf(turn.City).Count());
    }

    public override IEnumerable<EffectVO> Effects(Turn turn) => Pets.PatchesOf(turn.City).Select(patch => new EffectVO
    {
        confId = Pets.LeftoversEffect,
        ownerId = $"{patch.Id}",
        owner = patch.Blueprint.Design.BaseName,
        level = 1,
        permanent = true,
    });

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not BuildingTargetVO { entityId: var id } || item.Action != InstantItem.Evolution)
            return false;
        var building = turn.City.Get(id);
        if (building.Blueprint.Design.EvolveItem != item.Id || building.Stage >= building.Blueprint.Design.Stages
            || building.Activity == Activity.UnderConstruction)
            return false;
        Production.WindUp(turn.City, building);
        Production.Rest(turn.City, building with { Growth = building.Growth + 1 }, turn.Now);
        return true;
    }
}
