namespace Tessary.World.Features;

internal static class DisenchantService
{
    public static void DisenchantItems(Turn turn, RequestDisenchantServiceDisenchantItems request)
    {
        var item = Inventory.Take(turn.City, request.itemId, request.amount);
        var fragments = item.Type switch
        {
            Inventory.Buildings => Blueprints.Find(item.SubType)!.SpellFragments,
            Inventory.Kits => RewardsFeature.FragmentsOf(item.SubType),
            _ => InstantItem.Find(item.SubType)!.SpellFragments,
        };
        Gain(turn.City, fragments, request.amount);
    }

    public static void DisenchantSpells(Turn turn, RequestDisenchantServiceDisenchantSpells request)
    {
        if (Array.Find(Spells.All, spell => spell.Id == request.spellId) is null || request.amount < 1)
            throw new RefusalException("Unknown spell", "Nobody here knows that spell.");
        Treasury.Pay(turn.City, request.spellId, request.amount);
        Gain(turn.City, Spells.Fragments, request.amount);
    }

    // Rounds the fragments for one piece before multiplying, to get the same number as the client.
    private static void Gain(City city, int fragments, int pieces)
    {
        var level = Crafting.AcademyLevel(city);
        if (!Crafting.IsOpen(city) || level == 0)
            throw new RefusalException("No academy", "Disenchanting needs a finished Magic Academy with a street.");
        var factor = (float)Crafting.FragmentFactors[level - 1] + (float)PotionKind.StrengthOf(city, PotionKind.Fragments);
        city.Stock.Add(Resources.Fragments, (long)MathF.Round(fragments * factor) * pieces);
    }
}
