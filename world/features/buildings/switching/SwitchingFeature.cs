namespace Tessary.World.Features;

/// <summary>The college, a building that makes whichever of its products the player chooses.</summary>
internal sealed class SwitchingFeature : Feature
{
    private const int Hour = 3600;

    public override IEnumerable<Design> AddedDesigns(People people) =>
    [
        new(Role.CultureResidence, "College", $"A_{people.Label}_College", "College of Either and Or",
            "Scholars live here, argue, and turn their hands to whatever you need.")
        {
            Width = 4, Length = 4, Levels = 3, Culture = 600, Population = 180, Money = 110_000, Supplies = 17_000,
                Seconds = 3600,
            Technology = "switching_s",
            Choices =
            [
                new Product(1, "Lecture Fees", Resources.Money, 8 * Hour, Resources.Money, 9000, []),
                new Product(2, "Practical Exercises", "supplies_3", 8 * Hour, Resources.Supplies, 900, []),
                new Product(3, "Research Notes", Resources.Mana, 8 * Hour, Resources.Mana, 60, []) { ByItself = 10 },
            ],
        },
    ];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start == StartingWorld.Advanced)
            TownPlan.Fill(city, "College").ForEach(college => Production.Rest(city, college, city.Now - Hour));
    }
}
