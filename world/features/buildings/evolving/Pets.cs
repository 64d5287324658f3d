namespace Tessary.World.Features;

/// <summary>
/// Buildings that can be fed. For some hours after it was fed, a pet raises the coins and supplies of its city.
/// </summary>
internal static class Pets
{
    /// <summary>
    /// By how many percent a fed pet raises the production of coins and supplies, for each stage of the pet's growth.
    /// </summary>
    public const int PercentByStage = 3;

    public const int FirstEffect = 350, LeftoversEffect = 349;

    /// <summary>The building that yields seeds whenever a pet is fed. <see cref="Leftovers"/> says how many.</summary>
    public const string Patch = "LettucePatch";

    public const int Leftovers = 3;

    public static readonly Design[] All = [
        .. Blueprints.All.Select(each => each.Design).Where(each => each.IsPet).DistinctBy(each => each.BaseName)];

    public static int EffectOf(Design pet) => FirstEffect + Array.FindIndex(All, each => each.BaseName == pet.BaseName);

    /// <summary>The city's lettuce patches that yield seeds when a pet is fed.</summary>
    public static IEnumerable<Building> PatchesOf(City city) =>
        city.Buildings.Where(each => each.Blueprint.Design.Key == Patch && each is { Finished: not null, IsConnected: true });

    public static int Boost(City city) => PercentByStage * (
        from spell in city.Enchantments
        where spell.Spell == Spells.PetFood
        join building in city.Buildings on spell.BuildingId equals building.Id
        select building.Stage).Sum();
}
