namespace Tessary.World.Features;

internal static class Construction
{
    // The price that the client computes may be lower by this many diamonds.
    private const int PriceTolerance = 1;

    public static int Place(City city, string? blueprintId, int x, int y, bool withDiamonds = false)
    {
        if (Blueprints.Find(blueprintId) is not { Level: 1, Design: { IsPermanent: false, IsPrize: false } } blueprint
            || (blueprint.People != city.People && !blueprint.Design.IsForAll))
            throw new RefusalException("Unknown building", "Your builders have no plans for that.");
        if (blueprint.Design.IsUnique && city.Buildings.Exists(each => each.Blueprint.Design.Key == blueprint.Design.Key))
            throw new RefusalException("Already built", $"A city can have only one {blueprint.Design.Name}.");
        Grid.RequireRoom(city, blueprint, x, y);
        var paid = Commission(city, blueprint, withDiamonds);
        return Begin(city, city.Add(blueprint, x, y), paid);
    }

    /// <summary>Places a building from the inventory. It costs nothing, and needs no research.</summary>
    public static int PlaceStored(City city, string blueprintId, int x, int y, int stage = 1)
    {
        var blueprint = Blueprints.Find(blueprintId)!;
        if (blueprint.Role == Role.Street)
            city.Buildings.RemoveAll(old => (old.X, old.Y) == (x, y) && old.Blueprint.Role == Role.Street);
        Grid.RequireRoom(city, blueprint, x, y);
        RequirePeople(city, blueprint);
        return Begin(city, city.Put(city.Add(blueprint, x, y) with { Growth = stage - 1 }), paid: null);
    }

    /// <summary>Takes a building off the map and puts it into the inventory. It keeps its level and stage.</summary>
    public static void PutAway(City city, Building building)
    {
        city.Buildings.RemoveAll(each => each.Id == building.Id);
        Inventory.Add(
            city, Inventory.Buildings, building.BlueprintId, stage: building.Blueprint.Design.Stages > 0 ? building.Stage : 0);
        Connections.Renew(city);
    }

    /// <summary>Lays a street. If there is a street of another kind, it is replaced.</summary>
    public static int Pave(City city, string? blueprintId, int x, int y)
    {
        if (Blueprints.Find(blueprintId)?.Role != Role.Street)
            throw new RefusalException("Not a street", "Only streets can be laid in a row.");
        city.Buildings.RemoveAll(
            old => (old.X, old.Y) == (x, y) && old.Blueprint.Role == Role.Street && old.BlueprintId != blueprintId);
        return Place(city, blueprintId, x, y);
    }

    public static void Upgrade(City city, int id, bool withDiamonds = false)
    {
        var building = city.Get(id);
        if (building.Activity == Activity.UnderConstruction)
            throw new RefusalException("Builders at work", "This building must be finished before it can be upgraded.");
        var next = building.Blueprint.Next
            ?? throw new RefusalException("Highest level", "This building cannot be improved any further.");
        if (next.Design.IsPrize && next.Level > Research.ChapterOf(city))
            throw new RefusalException("Not researched", "This building grows with your chapters. Reach the next one first.");
        Grid.RequireRoom(city, next, building.X, building.Y, except: building);
        var paid = Commission(city, next, withDiamonds);
        Production.WindUp(city, building);
        city.Put(building with
        {
            BlueprintId = next.Id,
            Activity = Activity.UnderConstruction,
            Option = building.Blueprint.IsAutomatic ? building.Option : 0,
            Due = city.NowAt(building) + Helping.Shorten(city, next.Seconds),
            Paid = paid,
            OrderedProduct = null,
        });

        // The next level may need more room, and so touch more buildings.
        Connections.Renew(city);
    }

    public static void CancelUpgrade(City city, int id)
    {
        if (city.Get(id) is not { Activity: Activity.UnderConstruction, Finished: { } before } building)
            throw new RefusalException("Nothing to cancel", "This building is not being upgraded.");
        Production.Rest(city, building with { BlueprintId = before.Id, Paid = null }, city.NowAt(building));
        Connections.Renew(city);
        Treasury.Receive(city, building.Paid ?? LatePrices.Before(building.Blueprint));
    }

    /// <summary>
    /// Finishes a construction for diamonds. It costs at most the price that was shown, and nothing if the work has ended.
    /// </summary>
    public static void Hurry(City city, int id, int shownPrice)
    {
        if (city.Get(id) is not { Activity: Activity.UnderConstruction } building)
            return;
        var price = Prices.OfHurrying(Timeline.Remaining(city, building, building.Due));
        if (shownPrice < price - PriceTolerance)
            throw new PriceRisenException(price);
        Treasury.Pay(city, Resources.Premium, Math.Min(price, shownPrice));
        Production.Complete(city, building, city.NowAt(building));
    }

    public static void Move(City city, int id, int x, int y)
    {
        var building = city.Get(id);
        Grid.RequireRoom(city, building.Blueprint, x, y, except: building);
        if (building is { Activity: Activity.Producing, Blueprint.Design.IsPartOfSet: true })
            Production.WindUp(city, building);
        city.Put(city.Get(id) with { X = x, Y = y });
        Connections.Renew(city);
    }

    /// <summary>Sells a finished building, or cancels the construction of a new one.</summary>
    public static void Sell(City city, int id)
    {
        var building = city.Get(id);
        if (building.Blueprint.Design.IsPermanent)
            throw new RefusalException("Cannot be sold", $"Your city cannot do without its {building.Blueprint.Design.Name}.");
        if (building.IsUnpacked)
        {
            PutAway(city, building);
            return;
        }

        if (building.Finished is not null)
        {
            // Pays the refund first, while there is room in storage, as the client does.
            Treasury.Collect(city, building.Blueprint.Resale);
            Production.WindUp(city, building);
        }
        else if (building.Blueprint.Role != Role.Wonder)
        {
            Treasury.Receive(city, building.Paid ?? LatePrices.Before(building.Blueprint));
        }

        city.Buildings.RemoveAll(each => each.Id == id);
        Connections.Renew(city);
    }

    /// <param name="paid">The price; null for a building from the inventory.</param>
    private static int Begin(City city, Building building, Amounts? paid)
    {
        if (building.Blueprint.Seconds is > 0 and var seconds)
        {
            city.Put(building with
            {
                Activity = Activity.UnderConstruction,
                IsUnpacked = paid is null,
                Paid = paid,
                Due = city.Now + Helping.Shorten(city, seconds),
            });
        }
        else
        {
            city.Did(new Built(building));
        }

        Connections.Renew(city);
        return building.Id;
    }

    /// <summary>Pays for a building or level, and returns the price.</summary>
    private static Amounts Commission(City city, Blueprint blueprint, bool withDiamonds)
    {
        if (Technologies.Unlocking(blueprint) is { } technology && !city.Researched.Contains(technology.Key))
            throw new RefusalException("Not researched", $"Research {technology.Name} first.");
        Wonders.RequireComplete(city, blueprint);
        RequirePeople(city, blueprint);
        var costs = Craftsmen.CostsOf(city, blueprint);
        Treasury.Pay(city, costs, withDiamonds);
        return costs;
    }

    private static void RequirePeople(City city, Blueprint blueprint)
    {
        Provisions.Require(city, blueprint);
        var census = Census.Of(city);
        Require(blueprint.Builders, census.FreeBuilders, "All builders are busy", "Wait until one of your builders is free.");
        Require(
            blueprint.PopulationDemand - (blueprint.Previous?.PopulationDemand ?? 0), census.FreePopulation,
            "Not enough population", "Build or upgrade residences first.");
        Require(
            blueprint.CultureDemand - (blueprint.Previous?.CultureDemand ?? 0), census.FreeCulture,
            "Not enough culture", "Give your people something beautiful first.");
    }

    private static void Require(int needed, int free, string title, string advice)
    {
        if (needed > 0 && needed > free)
            throw new RefusalException(title, advice);
    }
}
