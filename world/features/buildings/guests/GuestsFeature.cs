using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>The portals and settlements of guest peoples.</summary>
internal sealed class GuestsFeature : Feature
{
    private const int Hour = 3600, FirstEffect = 420, FirstOfProsperity = 430;

    public override IEnumerable<Resource> AddedResources =>
    [
        OfGuests("ore", "Ore", "The dwarves weigh it twice, and trust neither scale.", "dwarfs"),
        OfGuests("copper", "Copper", "Warm, red and easily flattered.", "dwarfs"),
        OfGuests("granite", "Granite", "It was here before you, and means to stay.", "dwarfs"),
        OfGuests("dew", "Morning Dew", "Gathered by hand, one drop at a time.", "fairies"),
        OfGuests("sunset", "Sunset Essence", "The last quarter of an hour of a good day.", "fairies"),
        OfGuests("night", "Night Essence", "Opens only in the dark. Do not ask how one checks.", "fairies"),
        OfGuests("unurium", "Unurium", "Red, heavy, and warm on the side that faces the desert.", "gr8"),
        OfGuests("papyrus", "Papyrus", "Roll it up while it is still in the mood.", "gr8"),
        OfGuests("cogwheels", "Cogwheels", "Each one fits exactly one other. Finding it is the work.", "gr9"),
        OfGuests("mainsprings", "Mainsprings", "Wound up since the beginning, and very polite about it.", "gr9"),
        OfGuests("lenses", "Lenses", "Look through one and it looks back.", "gr9"),
    ];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", GuestPeople.All.Select((people, index) => new EffectConfigVO
        {
            effectId = FirstEffect + index,
            action = "portal_resources_boost",
            modifier = "factor",
            type = "building",
            origins = [people.BaseNameOf(people.Portal)],
            targets = [people.Good],
            values = GuestPeople.PortalBoosts.Index().ToDictionary(level => level.Index + 1, level => level.Item / 100.0),
        })),
        StaticTables.Of("effects.EffectConfigs", GuestPeople.All.Select((people, index) => new EffectConfigVO
        {
            effectId = FirstOfProsperity + index,
            action = "portal_requirement_factor",
            modifier = "factor",
            type = "building",
            source = SourceOf(people),
            origins = [people.BaseNameOf(people.Portal)],
            targets = [],
            values = [],
        })),
    ];

    public override IEnumerable<Design> AddedDesigns(People people)
    {
        Design For(Role role, GuestPeople guests, string key, string name, string description) =>
            new(role, key, guests.BaseNameOf(key), name, description)
            {
                IsForAll = true,
                GuestRace = guests.Race,
                UpgradeGoods = [role == Role.Portal ? guests.Brings[^1] : guests.Brings[0]],
                Levels = 3,
            };

        Product Brought(int option, string name, string resource, int hours, int amount, string good, int price) =>
            new(
                option, name, resource, hours * Hour, resource,
                amount, new Amounts { [good] = price, [Resources.Supplies] = 50 * hours });

        Product Made(int option, string name, string resource, int hours, int amount) =>
            new(option, name, resource, hours * Hour, resource, amount, new Amounts { [Resources.Money] = 150 * amount });

        var dwarfs = GuestPeople.All[0];
        var fairies = GuestPeople.All[1];
        var constructs = GuestPeople.All[^1];
        return
        [
            For(Role.Portal, dwarfs, "DwarfPortal", "Dwarven Gate", "Knock three times, and wipe your boots.") with
            {
                Width = 4, Length = 4, Money = 60_000, Supplies = 6000, Seconds = 1800, Technology = "dwarfs_portal",
                Orders = [Brought(1, "Copper", "copper", 2, 20, "ore", 12), Brought(2, "Granite", "granite", 4, 15, "ore", 20)],
            },
            For(Role.Settlement, dwarfs, "DwarfMine", "Dwarven Mine", "The singing stops when they find something.") with
            {
                Width = 3, Length = 3, Money = 20_000, Supplies = 2000, Seconds = 900, Technology = "dwarfs_settlement",
                Orders = [Made(1, "Day Shift", "ore", 3, 10), Made(2, "Double Shift", "ore", 9, 24),
                    Made(3, "Deep Dig", "ore", 24, 50)],
            },
            For(Role.Portal, fairies, "FairyPortal", "Door of Petals", "It is always ajar, and never where you left it.") with
            {
                Width = 4, Length = 4, Money = 90_000, Supplies = 9000, Seconds = 2400, Technology = "fairies_portal",
                Orders =
                [
                    Brought(1, "Sunset Essence", "sunset", 3, 20, "dew", 14),
                        Brought(2, "Night Essence", "night", 5, 15, "dew", 22),
                ],
            },
            For(Role.Settlement, fairies, "FairyGarden", "Fairy Garden", "Tended at dawn by gardeners the size of a thumb.") with
            {
                Width = 3, Length = 3, Money = 30_000, Supplies = 3000, Seconds = 1200, Technology = "fairies_settlement",
                Orders = [Made(1, "First Light", "dew", 3, 10), Made(2, "Long Morning", "dew", 9, 24),
                    Made(3, "Day of Mist", "dew", 24, 50)],
            },
            For(Role.Portal, GuestPeople.Amuni, "AmuniPortal", "Gate of the Sun",
                "It opens at dawn. The cats have been waiting since midnight.") with
            {
                Width = 3, Length = 3, GrowsAt = 2, Money = 100_000, Supplies = 10_000, Seconds = 2700, Technology = "amuni_s",
                Provides = new Amounts { [Resources.Prestige] = 100 },
                Orders = [Brought(1, "Papyrus", "papyrus", 4, 20, "unurium", 15)],
            },
            For(Role.Settlement, GuestPeople.Amuni, "AmuniPress", "Crystal Press",
                "The crystals go in angry and come out resigned.") with
            {
                Width = 3, Length = 3, Money = 35_000, Supplies = 3500, Seconds = 1400, Technology = "amuni_s",
                Needs = new Amounts { [Resources.Prestige] = 60 },
                Orders =
                [
                    Made(1, "Morning Shade", "unurium", 3, 10), Made(2, "Evening Breeze", "unurium", 9, 24),
                        Made(3, "Day of Sand", "unurium", 24, 50),
                ],
            },
            For(Role.Culture, GuestPeople.Amuni, "AmuniOasis", "Oasis of Rumors", "Whoever has been there tells ten others.") with
            {
                Width = 2, Length = 2, Culture = 260, Money = 30_000, Supplies = 3000, Seconds = 1200, Technology = "amuni_s",
                UpgradeGoods = ["seeds"],
            },
            For(Role.Portal, constructs, constructs.Portal, "Clockwork Gate",
                "Whoever steps through arrives in parts, with a manual.") with
            {
                Width = 4, Length = 4, Money = 110_000, Supplies = 11_000, Seconds = 3000, Technology = "constructs_s",
                Orders =
                [
                    Brought(1, "Mainsprings", "mainsprings", 4, 20, "cogwheels", 16),
                        Brought(2, "Lenses", "lenses", 6, 15, "cogwheels", 24),
                ],
            },
            For(Role.Settlement, constructs, constructs.Settlement, "Assembly Works",
                "They make their own spare parts, and now and then a cousin.") with
            {
                Width = 3, Length = 3, Money = 40_000, Supplies = 4000, Seconds = 1500, Technology = "constructs_works",
                Orders =
                [
                    Made(1, "One Turn", "cogwheels", 3, 10), Made(2, "Full Revolution", "cogwheels", 9, 24),
                    Made(3, "Perpetual Motion", "cogwheels", 24, 50),
                ],
            },
        ];
    }

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        foreach (var people in GuestPeople.All)
        {
            // The Amuni's portal stays at level 1, because it takes more ground from level 2 on.
            TownPlan.Fill(city, people.Portal, level: people == GuestPeople.Amuni ? 1 : 2);
            TownPlan.Fill(city, people.Settlement, level: 2);
        }
    }

    public override IEnumerable<EffectSourceVO> Sources(Turn turn) =>
        from portal in ProsperousPortals(turn.City)
        select new EffectSourceVO
        {
            name = SourceOf(portal.People),
            value = GuestPeople.OfPortal(turn.City, portal.Building.Finished!) / 100.0
        };

    public override IEnumerable<EffectVO> Effects(Turn turn) =>
        from portal in ProsperousPortals(turn.City)
        select new EffectVO
        {
            confId = FirstOfProsperity + Array.IndexOf(GuestPeople.All, portal.People),
            ownerId = $"{portal.Building.Id}",
            owner = portal.Building.Blueprint.Design.BaseName,
            level = portal.Building.Finished!.Level,
            permanent = true,
        };

    private static IEnumerable<(GuestPeople People, Building Building)> ProsperousPortals(City city) =>
        from building in GuestPeople.IsProsperous(city) ? city.Buildings : []
        where building is { Finished: not null, Blueprint.Role: Role.Portal }
        select (Array.Find(GuestPeople.All, people => people.Portal == building.Blueprint.Design.Key)!, building);

    private static string SourceOf(GuestPeople people) => $"prosperity_{people.Race}";

    // The client has a separate list of goods for each chapter, so a good is added to the list of every chapter that uses it.
    private static Resource OfGuests(string id, string name, string description, string race) => new(
        new GoodConfigurationVO { id = id, name = name, description = description, limitStorage = true },
        string.Join(' ', Chapter.All.Where((_, index) => GuestPeople.In(index + 1)?.Race == race).Select(each => each.GuestRace)
            .Prepend("good_resources")));
}
