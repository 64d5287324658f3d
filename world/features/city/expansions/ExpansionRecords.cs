namespace Tessary.World.Features;

internal static class ExpansionRecords
{
    public static List<CityEntityExpansionVO> Offers(City city)
    {
        var premium = new CityEntityPremiumExpansionVO
        {
            requirements = PriceOf(Expansions.FullPremiumPrice(city)),
            discount = PriceOf(Expansions.PremiumPrice(city)),
            discountPercent = Sales.DiscountOnLand(city),
            is_premium_entity = true,
        };
        List<CityEntityExpansionVO> offers =
        [
            Offer(new CityEntityResearchExpansionVO(), "tileset_reward", "City Expansion", Expansions.Earned(city)),
            Offer(
                new CityEntityProvinceExpansionVO
                {
                    required_provinces = Expansions.ProvincesForNext(city), cleared_provinces = Expansions.ClearedProvinces(city),
                },
                "tileset_victory", "Province Expansion", Expansions.EarnedByProvinces(city)),
            Offer(new CityEntityItemExpansionVO(), "tileset_item", "Land from an Item", Expansions.LandItem(city)?.Amount ?? 0),
            Offer(premium, "tileset_premium", "Premium Expansion", Expansions.SquaresLeft(city)),
        ];

        // Without land left, even an expansion that the player has earned cannot be placed.
        offers.ForEach(offer => offer.amount = Math.Min(offer.amount, Expansions.SquaresLeft(city)));
        return offers;
    }

    private static CityEntityRequirementsVO PriceOf(int diamonds) =>
        new() { resources = Resources.Record(Resources.Premium, diamonds) };

    private static CityEntityExpansionVO Offer(CityEntityExpansionVO offer, string type, string name, int amount)
    {
        offer.id = type;
        offer.base_name = type;
        offer.type = type;
        offer.category = "expansions";
        offer.race = "all";
        offer.name = name;
        offer.description = "Five by five fields of good building land.";
        offer.width = Grid.Square;
        offer.length = Grid.Square;
        offer.level = 1;
        offer.amount = amount;
        offer.requirements ??= new CityEntityRequirementsVO { resources = Resources.Record([]) };
        return offer;
    }
}
