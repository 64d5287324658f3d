namespace Tessary.World.Features;

/// <summary>A set of buildings that yield more if they stand side by side.</summary>
/// <param name="Id">Equals the <see cref="Theme.Id"/> of the event in which players can win the buildings.</param>
internal sealed record BuildingSet(string Id, string Name, params SetMember[] Members)
{
    public static readonly BuildingSet[] All =
    [
        new("scroll_aquatic", "The Water Walk",
            new("LaughingFountain", 200, 190, new SetBonus("self", 0.2), new SetBonus("self", 0.3), new SetBonus("self", 0.5)),
            new("SilverPool", 330, 250, new SetBonus("self", 0.2), new SetBonus("self", 0.4)),
            new("FrogBasin", 210, 310, new SetBonus("self", 0.4), new SetBonus(Resources.Mana, Value: 25)),
            new("BoatmansGarden", 450, 190, new SetBonus("self", 0.1), new SetBonus("self", 0.15))),
        new("theater_easter", "The Painters' Yard",
            new("BlueStudio", 170, 200, new SetBonus("multiple", 0.1), new SetBonus("multiple", 0.15)),
            new("RedStudio", 300, 150, new SetBonus("multiple", 0.1), new SetBonus("multiple", 0.15)),
            new("PigmentMill", 300, 290, new SetBonus("self", 0.25), new SetBonus("self", 0.25)),
            new("FramersShop", 430, 230, new SetBonus("self", 0.25), new SetBonus("self", 0.25)),
            new("OpenAirGallery", 470, 330, new SetBonus("self", 0.1), new SetBonus("self", 0.2), new SetBonus("self", 0.3))),
        new("shuffle_garden", "Bramble's Garden",
            new("Tortoise", 320, 225, new SetBonus("self", 0.2), new SetBonus("self", 0.3)),
            new("SnailFountain", 185, 158, new SetBonus("self", 0.2), new SetBonus(Resources.Mana, Value: 25)),
            new("LettucePatch", 482, 306, new SetBonus("self", 0.2), new SetBonus("self", 0.1))),
    ];

    private static readonly Dictionary<string, (BuildingSet Set, SetMember Member)> ByDesign =
        All.SelectMany(set => set.Members, (set, member) => (set, member)).ToDictionary(each => each.member.Design);

    /// <summary>What a building brings besides its yield, because it touches other kinds of buildings of its set.</summary>
    public static IEnumerable<(string Resource, int Amount)> Extras(Building building, string resource, int amount) =>
        from bonus in Reached(building)
        where !bonus.RaisesYield
        select (
            bonus.Type == SetBonus.Self ? resource : bonus.Type,
            bonus.Value > 0 ? bonus.Value : RoundUp((float)bonus.Factor * amount));

    /// <summary>How much the set adds to the building's yield before all other boosts are computed.</summary>
    public static int Raise(Building building, int amount) =>
        RoundUp((float)Math.Round(Reached(building).Where(bonus => bonus.RaisesYield).Sum(bonus => bonus.Factor) * amount, 3));

    /// <summary>Counts for each building how many other kinds of buildings from the same set it touches.</summary>
    public static void Recount(City city)
    {
        foreach (var building in city.Buildings.FindAll(each => ByDesign.ContainsKey(each.Blueprint.Design.Key)))
        {
            var company = building.Finished is null ? 0 : NeighboursOf(city, building)
                .Where(other => other.Finished is not null).Select(other => other.Blueprint.Design.Key).Distinct().Count();
            if (company != building.Company)
                city.Put(building with { Company = company });
        }
    }

    /// <summary>The buildings of the same set, but of other kinds, that touch a building. They may be unfinished.</summary>
    public static IEnumerable<Building> NeighboursOf(City city, Building building) => city.Buildings.Where(other =>
        other.Blueprint.Design.Key != building.Blueprint.Design.Key && Grid.Touch(building, other)
        && ByDesign.TryGetValue(other.Blueprint.Design.Key, out var its)
        && its.Set == ByDesign.GetValueOrDefault(building.Blueprint.Design.Key).Set);

    private static IEnumerable<SetBonus> Reached(Building building) =>
        ByDesign.TryGetValue(building.Blueprint.Design.Key, out var its) ? its.Member.Bonuses.Take(building.Company) : [];

    private static int RoundUp(float exact) => (int)MathF.Ceiling(exact);
}

/// <param name="X">The horizontal position of the building's centre in the picture of the whole set.</param>
internal sealed record SetMember(string Design, int X, int Y, params SetBonus[] Bonuses);

/// <summary>A building gets one more of its bonuses for each other kind of building from its set that it touches.</summary>
/// <param name="Type">
/// A resource, or "self" for what the building produces. "multiple" is like "self", but other boosts raise it too.
/// </param>
/// <param name="Factor">The bonus as a fraction of the building's yield; 0 if the bonus has a fixed value.</param>
internal sealed record SetBonus(string Type, double Factor = 0, int Value = 0)
{
    public const string Self = "self";

    public bool RaisesYield => Type == "multiple";
}
