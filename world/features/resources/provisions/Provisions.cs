namespace Tessary.World.Features;

/// <summary>
/// Provisions, such as prosperity. Some buildings provide them, and others need them. Like population, they are not used up.
/// </summary>
internal static class Provisions
{
    public const string Prosperity = "prosperity";

    public static readonly string[] All = [Prosperity, Resources.Prestige];

    /// <summary>
    /// The id of the resource that tells the client how much the city's buildings need of a provision, such as prosperity.
    /// </summary>
    public static string NeededOf(string provision) => $"required_{provision}";

    public static int Needed(City city, string provision) =>
        city.Buildings.Sum(building => building.Blueprint.Needed(provision));

    public static int Free(City city, string provision) => city.Buildings
        .Sum(building => building.IsConnected ? ProvidedBy(city, building, provision) : 0) - Needed(city, provision);

    public static void Require(City city, Blueprint blueprint)
    {
        foreach (var provision in blueprint.Design.Needs.Keys)
        {
            if (blueprint.Needed(provision) - (blueprint.Previous?.Needed(provision) ?? 0) is > 0 and var more
                && more > Free(city, provision))
                throw provision == Prosperity
                    ? new RefusalException("Not enough prosperity", "Build something first that makes your city prosper.")
                    : new RefusalException("Not enough prestige", "Give the Amuni an oasis first.");
        }
    }

    private static int ProvidedBy(City city, Building building, string provision)
    {
        var provided = building.Finished?.Provided(provision) ?? 0;

        // Calls `Raise` only when needed, because it is slow: it goes through all buildings of the city.
        return provision == Resources.Prestige && provided > 0 ? Renown.Raise(city, provided) : provided;
    }
}
