using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Adds a resource called prosperity: markets provide it, and terraces need it.</summary>
internal sealed class ProvisionsFeature : Feature
{
    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(
            Provisions.Prosperity, "Prosperity", "When it goes well for all, it goes best for each.",
            "provisions requirements_ch21"),
        Resources.Plain(
            Provisions.NeededOf(Provisions.Prosperity), "Prosperity", "What your buildings need of it.", "required_provisions"),
        Resources.Plain(
            Provisions.NeededOf(Resources.Population), "Population", "What your buildings need of it.", "required_provisions"),
    ];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of(
            "city.ProvidedRequirements", [new ProvidedRequirementVO { resourceId = Provisions.Prosperity, chapter = "21" }]),
    ];

    public override IEnumerable<Design> AddedDesigns(People people) =>
    [
        new(
            Role.Culture, "GrandMarket", $"A_{people.Label}_GrandMarket", "Market of Many",
            "Everyone leaves with more than they brought.")
        {
            Width = 3, Length = 3, Levels = 3, Culture = 700, Money = 170_000, Supplies = 28_000, Seconds = 3600,
            Technology = "provisions_s", Provides = new Amounts { [Provisions.Prosperity] = 120 },
            Yield = new Product(1, "Helping Hands", Resources.Work, 8 * 3600, Resources.Work, 10, []),
            UpgradeGoods = [Resources.Work],
        },
        new(
            Role.CultureResidence, "Terrace", $"A_{people.Label}_Terrace", "Sunny Terrace",
            "The waiting list is handed down in families.")
        {
            Width = 2, Length = 2, Levels = 3, Culture = 150, Population = 450, Money = 150_000, Supplies = 20_000,
                Seconds = 2400,
            Technology = "residence_5", Needs = new Amounts { [Provisions.Prosperity] = 70 }, UpgradeGoods = [Resources.Work],
        },
    ];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        foreach (var key in (string[])["GrandMarket", "Terrace"])
            Inventory.Add(city, Inventory.Buildings, Blueprints.Get(city.People, key).Id);
    }
}
