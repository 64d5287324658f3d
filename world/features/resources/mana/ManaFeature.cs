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

    /// <summary>
    /// Lets mana fade for each night that has passed. Must be called before potions that have run out are removed, because they
    /// may have worked in some of these nights.
    /// </summary>
    public static void Fade(City city)
    {
        var today = city.Now / Day;
        for (var day = city.ManaDay + 1; city.ManaDay != 0 && day <= today && city.Stock[Resources.Mana] > 0; day++)
        {
            var kept = Math.Min(1, KeptOvernight + PotionKind.StrengthOf(city, PotionKind.Decay, day * Day));
            city.Stock.Amounts[Resources.Mana] = (int)(city.Stock[Resources.Mana] * kept);
        }

        city.ManaDay = today;
    }

    public override void StartUp(Turn turn, StartupVO data) => data.decayTimer = (int)(Day - turn.Now % Day);
}
