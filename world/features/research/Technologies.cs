namespace Tessary.World.Features;

/// <summary>The research tree. Every technology needs all those of the column before it.</summary>
internal static class Technologies
{
    public static readonly Technology[] All =
    [
        Step(0, "root", "A New Beginning", "Someone drove a stake into the ground and said: here."),
        Step(1, "main_hall_s", "Town Charter", "A city needs a hall, and a hall needs room to grow.", ("Townhall", 2))
            with { Opens = [GameParts.WorldMap] },
        Step(2, "workshop_s", "Craftsmanship", "A bench, good light, and someone who knows how.", ("Workshop", 1)),
        Step(3, "wealth_s_1", "Civic Pride", "People work better for a place they like to look at.", ("Culture1", 1)),
        Step(4, "good_bonus_1", "Native Stone", "Your land is rich in marble, if you know where to dig.", ("Marble", 1))
            with { IsBonusGood = true },
        Step(4, "barracks_s", "Town Watch", "Not every visitor comes to trade.", ("Barracks", 1)),
        Land(4, 1, "Surveying", "A rope, some pegs, and an argument with the neighbours."),
        Step(5, "goods_1", "Forge and Saw", "What stone cannot do, steel and timber can.", ("Steel", 1), ("Planks", 1)),
        Step(5, "wealth_s_2", "Waterworks", "Clear water, where everyone can admire it.", ("Culture2", 1)),
        Step(6, "trader_s", "Open Market", "Other cities have what you lack.", ("Trader", 1)) with { Opens = [GameParts.Neighbourhood] },
        Step(6, "street_1", "Paving", "An end to lost boots.", ("Cobbled", 1)),
        Land(6, 2, "Land Clearing", "The brambles have had their turn."),
        Step(7, "residence_1", "Upper Storeys", "When the street is full, build towards the sky.", ("Residential", 5)),
        Step(7, "workshop_1", "Guild Rules", "Masters, journeymen, and a proper way to do things.", ("Workshop", 5)),
        Step(8, "main_hall_1", "City Council", "More voices, and a bigger room to raise them in.", ("Townhall", 5))
            with { Opens = [GameParts.Fellowships] },
        Land(8, 3, "Drainage", "Yesterday's marsh is tomorrow's market square."),
        Step(9, "manufactories_1", "Water Power", "Let the river do the heavy work.", ("Marble", 5), ("Steel", 5), ("Planks", 5)),
        Step(9, "armory_s", "Standing Army", "A sword for every recruit, and one to spare.", ("Armory", 1), ("Barracks", 5)),
        Step(10, "goods_2", "Fine Crafts", "Some things are worth doing slowly.", ("Crystal", 1), ("Scrolls", 1), ("Silk", 1)),
        Land(10, 4, "Terracing", "A hill is only level ground that has not been asked."),
        Step(11, "wealth_s_3", "Gardening", "Nature, with the untidy parts left out.", ("Culture3", 1)),
        Step(11, "academy_s", "Arcane Studies", "The old relics still have something to say.", ("MagicAcademy", 1))
            with { Opens = [GameParts.Crafting, GameParts.Tournaments] },
        Land(12, 5, "Outer Walls", "The city has outgrown its coat again."),
        Step(13, "residence_2", "Town Houses", "Tall windows, and neighbours to be seen from them.", ("Residential", 10)),
        Step(13, "workshop_2", "Master Workshops", "Apprentices now come from three valleys away.", ("Workshop", 10)),
        Step(14, "street_2", "Mosaics", "Why should the ground be the dullest part of town?", ("Ornate", 1))
            with { Opens = [GameParts.Wonders, GameParts.Adventures] },
        Land(14, 6, "Bridges", "The far bank has been looking at you for years."),
        Step(15, "goods_3", "Precious Arts", "Small things of great worth.", ("Elixir", 1), ("MagicDust", 1), ("Gems", 1)),
        Step(16, "main_hall_2", "Seat of the Realm", "Envoys should have something to write home about.", ("Townhall", 10))
            with { Opens = [GameParts.Spire] },
        Land(16, 7, "Garden Suburbs", "Close enough for market, far enough for birdsong."),
        Step(17, "wealth_s_4", "High Culture", "A city is what it does in the evening.", ("Culture4", 1))
            with { Opens = [GameParts.Cauldron] },
        Step(18, "manufactories_2", "Clockwork", "Wheels within wheels, and all of them working.", ("Marble", 10), ("Steel", 10),
            ("Planks", 10)),
        Step(18, "barracks_2", "War College", "Battles are cheaper on paper.", ("Barracks", 10), ("Armory", 10)),
        Step(19, "manufactories_3", "Grand Ateliers", "Your seal is known in every port.", ("Crystal", 10), ("Scrolls", 10),
            ("Silk", 10)),
        Land(20, 8, "Far Horizons", "From the tower, everything you can see is home."),
    ];

    public static readonly TechnologySectionVO[] Chapters =
    [
        .. Chapter.All.Select((chapter, index) =>
            new TechnologySectionVO { index = index + 1, description = chapter.Name, guestRace = chapter.GuestRace }),
    ];

    public static Technology? Find(People people, string? id) => Array.Find(All, technology => technology.IdFor(people) == id);

    public static IEnumerable<Technology> InColumn(int column) => All.Where(technology => technology.Column == column);

    public static Technology? Unlocking(Blueprint blueprint) =>
        Array.Find(All, technology => technology.Unlocks.Contains((blueprint.Design.Key, blueprint.Level)));

    public static IEnumerable<ResearchTechnologyConfigVO> Records(People people) => All.Select(technology =>
    {
        var premium = Math.Max(1, Prices.OfMissing(technology.Costs));
        return new ResearchTechnologyConfigVO
        {
            id = technology.IdFor(people),
            iconId = technology.Key,
            name = technology.Name,
            description = technology.Description,
            race = people.Id,
            level = technology.Column,
            section = technology.Chapter,
            category = technology.IsBonusGood ? "bonusgood" : "city",
            maxSP = technology.Knowledge,
            requirements = Resources.Record(technology.Costs),
            parentIds = [.. InColumn(technology.Column - 1).Select(parent => parent.IdFor(people))],
            childrenIds = [.. InColumn(technology.Column + 1).Select(child => child.IdFor(people))],
            rewards = [.. RewardsOf(technology, people)],
            premiumMax = premium,
            score = premium,
            expectedProductionBoost = 1,
        };
    });

    private static IEnumerable<ResearchRewardVO> RewardsOf(Technology technology, People people)
    {
        foreach (var (design, level) in technology.Unlocks)
            yield return new ResearchRewardVO { type = "building", value = Blueprints.Get(people, design, level).Id, amount = 1 };
        if (technology.GivesExpansion)
            yield return new ResearchRewardVO { type = "expansion", amount = 1 };
    }

    private static Technology Step(int column, string key, string name, string description, params (string, int)[] unlocks) =>
        new(key, name, description, column, unlocks);

    private static Technology Land(int column, int number, string name, string description) =>
        Step(column, $"expansion_{number}", name, description) with { GivesExpansion = true };
}
