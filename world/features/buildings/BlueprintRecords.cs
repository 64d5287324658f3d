namespace Tessary.World.Features;

/// <summary>Converts buildings into the records of the client's tables.</summary>
internal static class BlueprintRecords
{
    public static string TypeOf(Role role) => role switch
    {
        Role.TownHall => "main_building",
        Role.WorkerHut => "worker_hut",
        Role.Residence => "residential",
        Role.Workshop => "production",
        Role.Manufactory => "goods",
        Role.Barracks => "military",
        Role.Wonder => "ancient_wonder",
        Role.CultureResidence => "culture_residential",
        Role.Settlement => "goods",
        _ => role.ToString().ToLowerInvariant(),
    };

    public static string QueueOf(Design design) => design.Role switch
    {
        Role.Barracks => design.GuestRace is { } guests ? $"{guests}_military_production" : "military_production",
        Role.Portal => $"{design.GuestRace}_production",
        _ => "spell_production",
    };

    /// <param name="place">The blueprint's index among all blueprints of its people, for the order of the build menu.</param>
    public static CityEntityVO ToRecord(Blueprint blueprint, int place) => new()
    {
        id = blueprint.Id,
        base_name = blueprint.Design.BaseName,
        name = blueprint.Design.Name,
        description = blueprint.Design.Description,
        race = blueprint.Race,
        type = (blueprint is { Role: Role.Residence, Design.Diamonds: > 0 } ? "premium_" : "") + TypeOf(blueprint.Role),
        category = blueprint.Level > 1 || blueprint.Design.IsPrize ? "non_purchasable" : CategoryOf(blueprint.Role),
        is_premium_entity = blueprint.Design.Diamonds > 0,
        level = blueprint.Level,
        displayOrder = CategoryOf(blueprint.Role) is "wealth" or "races" or "military"
            ? place + ColumnOf(blueprint) * Blueprints.All.Length
            : place,
        width = blueprint.Width,
        length = blueprint.Length,
        construction_time = blueprint.Seconds,
        resaleable = !blueprint.Design.IsPermanent,
        resale_resources = Resources.RecordIfAny(blueprint.Resale),
        expected_production_boost = 1,
        premium_cost_factor = 1,
        rankingPoints = Scores.Of(blueprint),
        rarity = 1,
        spellFragments = blueprint.SpellFragments,
        capacity = Resources.RecordIfAny(blueprint.Capacity),
        production = ProductionOf(blueprint),
        unlockedSlots = blueprint.QueueSlots,
        use_neighbourly_help_charge = blueprint.Seconds >= Helping.ShortestHelped,
        coins_bonus = blueprint.Role == Role.TownHall ? Helping.CoinsFor(blueprint) : 0,
        coins_reward = blueprint.Role == Role.TownHall ? Helping.CoinsFor(blueprint) : 0,
        productionTimeReduction = blueprint.TrainingSpeed,
        requirements = RequirementsOf(blueprint, over: null),
        upgradeRequirements = RequirementsOf(blueprint, over: blueprint.Previous),
        components = ComponentsOf(blueprint.Design),
        provisions = ProvisionsOf(blueprint),
    };

    public static StreetTypeVO Inhabitants() => new()
    {
        connectionStrategyId = Connections.ByStreet,
        inhabitants =
        [
            .. People.Both.SelectMany(_ => Enumerable.Range(0, 4), (people, figure) => new StreetInhabitantVO
            {
                assetId = $"{people.Id}_{figure}",
                conditions = [new StreetInhabitantRaceConditionVO { id = people.Id }],
            }),
        ],
    };

    public static CityEntityCapVO Caps() => new()
    {
        current_caps = Blueprints.All.Where(each => each is { Level: 1, Design.IsUnique: true })
            .DistinctBy(each => each.Id).ToDictionary(each => each.Design.BaseName, _ => 1),
    };

    // The column of the research tree in which the building is unlocked. Some categories of the build menu are in this order.
    private static int ColumnOf(Blueprint blueprint) =>
        Technologies.Unlocking(Blueprints.Get(blueprint.People, blueprint.Design.Key))?.Column ?? 0;

    private static Dictionary<string, EntityComponentVO>? ComponentsOf(Design design)
    {
        Dictionary<string, EntityComponentVO>? components = null;
        Add("is_evolving_building", design.Stages > 0);
        Add("is_chapter_based", design.IsChapterBased);
        Add("is_event_building", design.IsPrize);
        return components;

        void Add(string id, bool applies)
        {
            if (applies)
                (components ??= [])[id] = new EntityBooleanComponentVO { id = id };
        }
    }

    private static string CategoryOf(Role role) => role switch
    {
        Role.TownHall or Role.WorkerHut => "non_purchasable",
        Role.Barracks or Role.Armory => "military",
        Role.Manufactory => "manufactories",
        Role.Culture or Role.CultureResidence or Role.Expiring => "wealth",
        Role.Wonder => "ancient_wonders",
        Role.Portal or Role.Settlement => "races",
        _ => "basics",
    };

    private static CityEntityProvisionsVO? ProvisionsOf(Blueprint blueprint)
    {
        var provides = blueprint.Design.Provides;
        if (provides.Count == 0 && blueprint is { Population: 0, Culture: 0 })
            return null;
        var resources = new CityResourceVO { resources = new Amounts(provides.Count + 2) };
        foreach (var (id, amount) in provides)
            resources.Put(id, amount * blueprint.Level);
        resources.Put(Resources.Population, blueprint.Population);
        resources.Put(Resources.Culture, blueprint.Culture);
        return new CityEntityProvisionsVO { resources = resources };
    }

    private static CityEntityRequirementsVO RequirementsOf(Blueprint blueprint, Blueprint? over)
    {
        var needs = blueprint.Design.Needs;
        var resources = new CityResourceVO { resources = new Amounts(blueprint.Costs.Count + needs.Count + 2) };
        foreach (var (id, amount) in blueprint.Costs)
            resources.Put(id, amount);
        foreach (var (id, amount) in needs)
            resources.Put(id, amount * (blueprint.Level - (over?.Level ?? 0)));
        resources.Put(Resources.Population, blueprint.PopulationDemand - (over?.PopulationDemand ?? 0));
        resources.Put(Resources.Culture, blueprint.CultureDemand - (over?.CultureDemand ?? 0));
        return new CityEntityRequirementsVO
        {
            worker = blueprint.Builders,
            chapter = over is not null && blueprint.Design.IsPrize ? blueprint.Level : 0,
            connectionStrategyId = Connections.Of(blueprint.Design),
            requiredResources = needs.Count == 0
                ? null : [.. needs.Keys.Select(id => new ProvidedRequirementVO { resourceId = id })],
            resources = resources,
        };
    }

    private static AbstractProductionTypeVO? ProductionOf(Blueprint blueprint)
    {
        List<CityEntityProductVO> products = [.. blueprint.Products.Select(product => product.ToRecord())];

        // Lower levels already show the added product as locked. A manufactory does not, because it gains products only in late
        // chapters, but stands in the youngest cities.
        if (blueprint.Role != Role.Manufactory)
        {
            foreach (var added in products.Skip(blueprint.Previous?.Products.Length ?? products.Count))
                added.teasedAtLevel = blueprint.Level;
        }

        QueuedProductionVO Queued(string queueTitle, string productionTitle) => new()
        {
            products = products,
            queueId = QueueOf(blueprint.Design),
            queueTitle = queueTitle,
            productionTitle = productionTitle,
        };

        return blueprint.Role switch
        {
            _ when blueprint.Design.Choices.Length > 0 =>
                new SwitchableProductionVO
                {
                    products = products,
                    earlyPickupTime = blueprint.Products.Max(blueprint.EarlyPickupOf)
                },
            _ when blueprint.IsAutomatic =>
                new AutomaticProductionVO
                {
                    products = products,
                    earlyPickupTime = blueprint.EarlyPickupOf(blueprint.Products[0])
                },
            Role.Armory or Role.Expiring when products.Count == 0 => null,
            Role.Workshop or Role.Manufactory or Role.Armory or Role.Expiring or Role.Settlement =>
                new ManualProductionVO { products = products },
            Role.Barracks => Queued("In training", "Train troops"),
            Role.Portal => Queued("On their way", "What your guests can bring"),
            Role.Academy => Queued("In preparation", "Prepare enchantments"),
            _ => null,
        };
    }
}
