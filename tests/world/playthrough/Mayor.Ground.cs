using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

internal sealed partial class Mayor
{
    public static bool IsKnown(City city, Blueprint blueprint) =>
        Technologies.Unlocking(blueprint) is not { } technology || city.Researched.Contains(technology.Key);

    private List<Building> AllOf(string key) => city.Buildings.FindAll(each => each.Blueprint.Design.Key == key);

    private bool Upgrade(string key) =>
        AllOf(key).Where(each => each.Activity != Activity.UnderConstruction).MinBy(each => each.Blueprint.Level) is { } lowest
        && Raise(lowest, isNeeded: false);

    /// <summary>Upgrades the best building that is below this level, or places a new building.</summary>
    private bool Raise(string key, int level) =>
        level > 1 && AllOf(key).Where(each => each.Blueprint.Level < level).MaxBy(each => each.Blueprint.Level) is { } best
            ? Raise(best, isNeeded: true)
            : Place(Blueprints.Get(city.People, key));

    private bool Raise(Building building, bool isNeeded) =>
        building is { Activity: not Activity.UnderConstruction, Blueprint.Next: { } next }
        && Prepare(next, isNeeded)
        && Order(
            new RequestCityMapServiceUpgradeBuilding(building.Id, building.X, building.Y),
            () => Construction.Upgrade(city, building.Id));

    private bool Place(Blueprint blueprint, bool isNeeded = true)
    {
        if (!Prepare(blueprint, isNeeded) || Ground.FindPlace(city, blueprint) is not var (x, y, way)
            || !Order(
                new RequestCityMapServicePlaceBuilding(blueprint.Id, x, y), () => Construction.Place(city, blueprint.Id, x, y)))
            return false;
        way.ForEach(Pave);
        return true;
    }

    /// <summary>
    /// Returns whether the building can be begun. If people or culture are missing, builds something that provides them,
    /// and returns false.
    /// </summary>
    private bool Prepare(Blueprint blueprint, bool isNeeded)
    {
        if (!IsKnown(city, blueprint))
            return false;
        var census = Census.Of(city);
        if (blueprint.CultureDemand - (blueprint.Previous?.CultureDemand ?? 0) > census.FreeCulture)
            return Beautify() && false;
        if (blueprint.PopulationDemand - (blueprint.Previous?.PopulationDemand ?? 0) > census.FreePopulation)
            return Improve("Residential", Homes) && false;
        var price = blueprint.Costs.GetValueOrDefault(Resources.Money);
        if (isNeeded && city.Stock[Resources.Money] < price)
            saved = blueprint.Costs;
        if (!isNeeded && price > purse)
            return false;
        purse = Math.Max(0, purse - price);
        return true;
    }

    private bool Beautify()
    {
        foreach (var better in (string[])["Ornate", "Cobbled"])
        {
            var street = Blueprints.Get(city.People, better);
            var worse = city.Buildings.FindAll(
                each => each.Blueprint.Role == Role.Street && each.Blueprint.Culture < street.Culture);
            if (worse.Take(10).Count(old => Repave(old, street)) > 0)
                return true;
        }

        // Leaves out the buildings of guest peoples, because these buildings need the portal of their people.
        return Blueprints.All.Where(
            each => each.People == city.People && each is { Role: Role.Culture, Level: 1, Design.Diamonds: 0 }
                && GuestPeople.All.All(guests => guests.Race != Connections.Of(each.Design)))
            .OrderByDescending(each => (double)each.Culture / (each.Design.Width * each.Design.Length)).ToList()
            .Exists(sight => Place(sight));
    }

    private bool Repave(Building old, Blueprint street) =>
        IsKnown(city, street) && city.Stock.MissingFor(street.Costs).Count == 0 && Order(
        new RequestCityMapServiceReplaceBuildings([new ConstructionRequestVO { cityEntityId = street.Id, x = old.X, y = old.Y }]),
        () => Construction.Pave(city, street.Id, old.X, old.Y));

    private void Pave(Cell cell)
    {
        var trail = Blueprints.Get(city.People, "Trail").Id;
        Order(
            new RequestCityMapServicePlaceBuilding(trail, cell.X, cell.Y), () => Construction.Place(city, trail, cell.X, cell.Y));
    }
}
