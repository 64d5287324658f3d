namespace Tessary.World.Features;

/// <summary>Adds gardens that produce mana, and makes a tenth of a city's mana fade every night.</summary>
internal sealed class ManaFeature : Feature
{
    private const int Day = 86_400;
    private const double KeptOvernight = 0.9;

    public override IEnumerable<Design> AddedDesigns(People people) =>
    [
        new(
            Role.Culture, "ManaGarden", $"A_{people.Label}_ManaGarden", "Mana Garden",
            "The flowers hum. Collect what they sing before it fades.")
        {
            Width = 3, Length = 3, Culture = 900, Money = 250_000, Supplies = 30_000, Seconds = 3600, Technology = "mana_s",
            Yield = new Product(1, "Mana", Resources.Mana, 8 * 3600, Resources.Mana, 120, []),
        },
    ];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start == StartingWorld.Advanced)
            city.Stock.Add(Resources.Mana, 800);
    }

    public override void CatchUp(Turn turn)
    {
        var city = turn.City;
        var today = turn.Now / Day;
        if (city.ManaDay != 0 && today > city.ManaDay)
            city.Stock.Amounts[Resources.Mana] = (int)(city.Stock[Resources.Mana] * Math.Pow(
                KeptOvernight + PotionKind.StrengthOf(city, PotionKind.Decay), today - city.ManaDay));
        city.ManaDay = today;
    }

    public override void StartUp(Turn turn, StartupVO data) => data.decayTimer = (int)(Day - turn.Now % Day);
}
