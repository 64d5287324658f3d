namespace Tessary.World.Features;

/// <summary>
/// The buildings of humans or elves, in the order of the build menu. Their ids and sizes must match the pictures.
/// </summary>
internal static class DesignTable
{
    private static readonly string[] ManufactoryNames =
    [
        "Marble Quarry", "Steelworks", "Sawmill", "Crystal Grotto", "Scriptorium", "Silk Weavery", "Distillery", "Dust Mill",
        "Gem Cuttery",
    ];

    public static IEnumerable<Design> Of(People people)
    {
        Design Named(Role role, char prefix, string key, string name, string description) =>
            new(role, key, $"{prefix}_{people.Label}_{key}", name, description);

        Design Sight(string key, int size, int culture, (string Id, string Name, string Description) what) =>
            Named(Role.Culture, 'A', what.Id, what.Name, what.Description) with
            {
                Key = key,
                Width = size,
                Length = size,
                Culture = culture,
                Money = 12 * culture * size,
                Supplies = culture * size,
                Seconds = 10 * size * size * size * size,
            };

        Design Street(string key, string name, int money, int culture, string description) =>
            Named(Role.Street, 'S', key, name, description) with { Money = money, Supplies = money / 20, Culture = culture };

        return
        [
            Named(Role.TownHall, 'H', "Townhall", "Main Hall", "All streets lead here, and so do your coins and supplies.") with
            {
                Width = 6, Length = people.Pick(7, 6), Levels = 15, Money = 3000, Supplies = 200, Seconds = 40,
                CultureDemand = 15,
            },
            Named(Role.WorkerHut, 'Z', "WorkerHut", "Builders' Hut", "Each level makes room for one more builder.") with
            {
                Width = people.Pick(2, 3), Length = 3, Levels = 5, Seconds = 2,
            },
            Named(Role.Residence, 'R', "Residential", "Residence", "A home for your people, who pay for it in coins.") with
            {
                Width = 2, Length = 2, Levels = 15, Money = 200, Supplies = 10, Seconds = 10, CultureDemand = 3,
            },
            Named(Role.Workshop, 'P', "Workshop", "Workshop", "Busy hands turn out the supplies that a city runs on.") with
            {
                Width = 2, Length = 2, Levels = 15, Money = 300, Supplies = 10, Seconds = 15, PopulationDemand = 8,
                CultureDemand = 4,
            },
            Street("Trail", "Trail", 10, 0, "Trodden earth. It gets everyone to the Main Hall, if not with clean shoes."),
            Street("Cobbled", "Cobbled Street", 300, 8, "Dry underfoot in any weather, and pleasant to look at."),
            Street("Ornate", "Ornate Street", 2000, 20, "So finely laid that people take the long way round."),
            Named(Role.Trader, 'Y', "Trader", "Trader", "Where what you have too much of becomes what you lack.") with
            {
                Width = 3, Length = 3, Levels = 9, Money = 2500, Supplies = 200, Seconds = 60, PopulationDemand = 20,
                CultureDemand = 30,
            },
            Named(Role.Academy, 'D', "MagicAcademy", "Magic Academy", "Scholars coax enchantments out of old relics here.") with
            {
                Width = 4, Length = 4, Levels = 5, Money = 9000, Supplies = 800, Seconds = 900, PopulationDemand = 40,
                CultureDemand = 40,
            },
            Named(Role.Barracks, 'M', "Barracks", "Barracks", "Trains your troops, and faster with every level.") with
            {
                Width = 4, Length = 4, Levels = 15, Money = 1200, Supplies = 100, Seconds = 30, PopulationDemand = 25,
                CultureDemand = 10,
            },
            new(
                Role.Barracks, "MercenaryCamp", "M_Orcs_Barracks", "Mercenary Camp",
                "Hires out troops who are loyal to the last coin, and then to the last sausage.")
            {
                IsForAll = true, GuestRace = "orcs", Width = 4, Length = 4, Levels = 3, Money = 90_000, Supplies = 7000,
                Seconds = 3600, PopulationDemand = 220, CultureDemand = 80,
            },
            new(
                Role.Barracks, "TrainingGrounds", "M_Fairies_Barracks", "Training Grounds",
                "Trains the champions of the woodland. Lessons begin at dawn, with bowing.")
            {
                IsForAll = true, GuestRace = "fairies", Width = 4, Length = 4, Levels = 3, Money = 120_000, Supplies = 9000,
                Seconds = 5400, PopulationDemand = 260, CultureDemand = 100,
            },
            Named(Role.Armory, 'O', "Armory", "Armory", "Equips more recruits at a time for your Barracks.") with
            {
                Width = 3, Length = 3, Levels = 15, Money = 900, Supplies = 80, Seconds = 25, PopulationDemand = 15,
                CultureDemand = 6,
            },
            .. Good.All.Zip(ManufactoryNames, (good, name) =>
                Named(Role.Manufactory, 'G', good.Label, name, $"Produces {good.Name}. {good.Description}") with
                {
                    Width = 3, Length = 3, Levels = 15, Good = good, Money = 700 * good.Quality, Supplies = 60 * good.Quality,
                    Seconds = 20 * good.Quality, PopulationDemand = 10 + 10 * good.Quality, CultureDemand = 4 + 2 * good.Quality,
                }),
            Sight("Culture1", 1, 25, people.Pick(
                ("Statue", "Town Monument", "A hero, a clock or a pump: every square gets one of its own."),
                ("Signpost", "Woodland Marvel", "A signpost, a harp or a snail: no two are quite alike."))),
            Sight("Culture2", 2, 140, people.Pick(
                ("Fountain", "Market Fountain", "Half the town comes for water, the other half for the news."),
                ("Moonwell", "Moonwell", "Keeps last night's moon until the next one rises."))),
            Sight("Culture3", 3, 400, people.Pick(
                ("Garden", "Rose Garden", "Clipped hedges, gravel paths and a bench for every mood."),
                ("Grove", "Elder Grove", "The trees were here first, and are gracious about it."))),
            Sight("Culture4", 4, 900, people.Pick(
                ("Theatre", "Grand Theater", "Kings fall here every evening, and twice on feast days."),
                ("Observatory", "Star Observatory", "For those who like to know what the sky is planning."))),
        ];
    }
}
