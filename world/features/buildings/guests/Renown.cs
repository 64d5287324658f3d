using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>
/// The prestige of a city. The portal of the Amuni, a guest people, provides prestige, and their settlements need it.
/// </summary>
internal sealed class Renown : Feature
{
    private const int OfOasis = 456, OfPortal = 457;

    private const double PerLevel = 0.25;

    private const string Oases = "prestige_of_oases", Oasis = "AmuniOasis";

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs",
        [
            new EffectConfigVO
            {
                effectId = OfOasis,
                action = "available_prestige_bonus",
                modifier = "factor",
                type = "building",
                origins = [BaseNameOf(Oasis)],
                targets = [],
                values = Enumerable.Range(1, 3).ToDictionary(level => level, level => level * PerLevel),
            },
            new EffectConfigVO
            {
                effectId = OfPortal,
                action = "total_prestige_bonus",
                modifier = "factor",
                type = "building",
                source = Oases,
                origins = [BaseNameOf(GuestPeople.Amuni.Portal)],
                targets = [],
                values = [],
            },
        ]),
    ];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        TownPlan.Fill(city, Oasis);
        Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, GuestPeople.Amuni.Settlement).Id);
        city.Stock.Add("seeds", 30);
    }

    /// <summary>The prestige that a portal brings, raised by the city's oases.</summary>
    public static int Raise(City city, int prestige) => (int)MathF.Round((float)(1 + BonusOf(city)) * prestige);

    public override IEnumerable<EffectSourceVO> Sources(Turn turn) => [new() { name = Oases, value = BonusOf(turn.City) }];

    public override IEnumerable<EffectVO> Effects(Turn turn) =>
        from building in turn.City.Buildings
        where building is { Finished: not null, IsConnected: true }
        let key = building.Blueprint.Design.Key
        where key == Oasis || key == GuestPeople.Amuni.Portal
        select new EffectVO
        {
            confId = key == Oasis ? OfOasis : OfPortal,
            ownerId = $"{building.Id}",
            owner = building.Blueprint.Design.BaseName,
            level = building.Finished!.Level,
            permanent = true,
        };

    private static double BonusOf(City city) => PerLevel * city.Buildings
        .Where(each => each.Blueprint.Design.Key == Oasis && each.IsConnected).Sum(each => each.Finished?.Level ?? 0);

    private static string BaseNameOf(string design) => Reward.NameOf(People.Both[0], design);
}
