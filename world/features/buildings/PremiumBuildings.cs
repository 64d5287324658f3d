using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Buildings that cost diamonds. The game recommends them to players who lack population or culture.</summary>
internal sealed class PremiumBuildings : Feature
{
    /// <summary>
    /// How long a building for diamonds is under construction. In this time, players can change their minds: a sale brings all
    /// diamonds back.
    /// </summary>
    public const int Seconds = 15;

    private static readonly string[] Villas = ["Villa1", "Villa2"], Sights = ["Monument1", "Monument2"];

    public override IEnumerable<StaticTables.Table> Tables =>
        People.Both.Select(people => StaticTables.Of(
            people.Pick("city.PremiumBuildingHintsHumans", "city.PremiumBuildingHintsElves"),
            Hints(people, Villas, Resources.Population).Concat(Hints(people, Sights, Resources.Culture))));

    public override IEnumerable<Design> AddedDesigns(People people)
    {
        Design For(int diamonds, Role role, char prefix, string key, int size, string name, string description) =>
            new(role, key, $"{prefix}_{people.Label}_{key}", name, description)
            {
                Width = size,
                Length = size,
                Diamonds = diamonds,
                Seconds = Seconds,
                Technology = "wealth_s_1",
            };

        return
        [
            For(300, Role.Residence, 'R', "Villa1", 2, "Guild House", "Room for a whole guild, and for its opinions.") with
            {
                Population = 150,
            },
            For(900, Role.Residence, 'R', "Villa2", 2, "Merchant's Palace",
                "The merchant has one room. The others have the rest.") with
            {
                Population = 700, Technology = "residence_1",
            },
            For(250, Role.Culture, 'A', "Monument1", 2, "Wishing Fountain",
                "It has heard everything, and grants about a tenth.") with
            {
                Culture = 350,
            },
            For(800, Role.Culture, 'A', "Monument2", 3, "Garden of Wonders", "Nobody remembers planting it.") with
            {
                Culture = 1600, Technology = "wealth_s_2",
            },
        ];
    }

    private static IEnumerable<PremiumBuildingHintVO> Hints(People people, string[] keys, string category) =>
        keys.Select((key, index) => new PremiumBuildingHintVO
        {
            id = Blueprints.Get(people, key).Id,
            section = index + 1,
            category = category,
        });
}
