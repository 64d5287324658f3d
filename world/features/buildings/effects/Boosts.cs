namespace Tessary.World.Features;

/// <summary>Everything that raises the yields of buildings, such as spare culture, potions and relics.</summary>
internal static class Boosts
{
    public static readonly (int Relics, int Percent)[] RelicLevels = [(0, 0), (1, 10), (5, 25), (15, 50), (40, 100), (100, 150)];

    private static readonly string[] NotForPrizes = ["pet", "relics", "potion_effect_manufactories"];

    public static IEnumerable<(string Resource, string Category, int Percent)> Of(City city)
    {
        var culture = Census.CultureBonuses[Census.Of(city).CultureLevel];
        yield return (Resources.Money, "culture", culture);
        yield return (Resources.Supplies, "culture", culture);
        yield return (Resources.Money, "event", Expiry.Boost(city));
        yield return (Resources.Supplies, "event", Expiry.Boost(city));
        yield return (Resources.Money, "pet", Pets.Boost(city));
        yield return (Resources.Supplies, "pet", Pets.Boost(city));
        foreach (var potion in PotionKind.Boosts(city))
            yield return potion;
        if (city.BuildersBonus is { } bonus && bonus.Ends > city.Now)
            yield return (bonus.Resource, "builders_bonus", BuildersHelp.Percent);
        foreach (var (good, percent) in GuestPeople.Boosts(city))
            yield return (good, "headquarter", percent);
        foreach (var boost in RelicBoost.Of(city).Where(boost => boost.IsActive(city)))
        {
            var relics = city.Stock[boost.Good.Relic];
            yield return (boost.Resource, "relics", RelicLevels.Last(level => level.Relics <= relics).Percent);
        }
    }

    /// <summary>What spells add to the yield of single buildings.</summary>
    public static IEnumerable<(int BuildingId, string Resource, double Factor)> OfSpells(City city) =>
        from spell in city.Enchantments
        where spell.Spell != Spells.PetFood
        let building = city.Buildings.Find(each => each.Id == spell.BuildingId)
        where building is not null
        from resource in building.Blueprint.Products.Select(product => product.Resource).Distinct()
        select (building.Id, resource, Spells.Get(spell.Spell).Value);

    /// <summary>Adds all boosts to a yield. The result must be exactly the one that the client computes.</summary>
    public static int Apply(City city, Building building, string resource, int amount)
    {
        amount += BuildingSet.Raise(building, amount);
        var boosted = amount + Of(city)
            .Where(boost => boost.Resource == resource
                && !(building.Blueprint.Design.IsPrize && NotForPrizes.Contains(boost.Category))).Sum(
                    boost => RoundUp((float)(boost.Percent / 100.0) * amount));
        return boosted + OfSpells(city)
            .Where(boost => boost.BuildingId == building.Id && boost.Resource == resource)
            .Sum(boost => RoundUp((float)boost.Factor * boosted));
    }

    // In single precision, a large yield can be rounded up by one too much. Players see that amount before they collect it.
    private static int RoundUp(float exact) => (int)Math.Ceiling(Math.Round(exact, 3));
}
