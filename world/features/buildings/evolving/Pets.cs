namespace Tessary.World.Features;

/// <summary>Buildings that can be fed. A fed one lends its city a hand for some hours.</summary>
internal static class Pets
{
    /// <summary>By how many percent each stage of a fed pet raises coins and supplies.</summary>
    public const int PercentByStage = 3;

    public const int FirstEffect = 350;

    public static readonly Design[] All = [.. Blueprints.All.Select(each => each.Design).Where(each => each.IsPet).DistinctBy(each => each.BaseName)];

    public static int EffectOf(Design pet) => FirstEffect + Array.FindIndex(All, each => each.BaseName == pet.BaseName);

    public static int Boost(City city) => PercentByStage * (
        from spell in city.Enchantments
        where spell.Spell == Spells.PetFood
        join building in city.Buildings on spell.BuildingId equals building.Id
        select building.Stage).Sum();
}
