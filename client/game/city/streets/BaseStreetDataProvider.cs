using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Streets;

/// <summary>
/// The streets of the player's own city or of a visited city, without streets that the player is only planning.
/// </summary>
public interface IStreetDataProvider
{
    int GetStreetCount();

    List<IStreetGridData> GetPlacedStreets();

    /// <summary>Returns the streets beside the given street that connect to it.</summary>
    List<IStreetGridData> GetNeighbors(IStreetGridData streetData);
}

public abstract class BaseStreetDataProvider(IStreetPlacementModel streetPlacementModel) : IStreetDataProvider
{
    private static readonly GridPosition[] Sides = [new(0, -1), new(1, 0), new(0, 1), new(-1, 0)];

    protected IStreetPlacementModel StreetPlacementModel => streetPlacementModel;

    public int GetStreetCount() => streetPlacementModel.GetStreetCount();

    public List<IStreetGridData> GetPlacedStreets() => streetPlacementModel.GetAllStreets();

    public List<IStreetGridData> GetNeighbors(IStreetGridData streetData)
    {
        List<IStreetGridData> neighbors = [];
        foreach (var side in Sides)
        {
            if (streetPlacementModel.GetStreetAtPosition(streetData.Position + side) is { } street &&
                street.ConnectionStrategyID == streetData.ConnectionStrategyID)
                neighbors.Add(street);
        }

        return neighbors;
    }

    /// <summary>
    /// Returns a bit mask of the sides that connect to streets: 1 for minus Y, 2 for plus X, 4 for plus Y and 8 for minus X.
    /// </summary>
    public int GetSpriteIndex(ICityEntity entity)
    {
        if (GetStreetGridData(entity) is not { } street)
            return 0;
        var index = 0;
        for (var side = 0; side < Sides.Length; side++)
        {
            if (HasAnyStreetWithLevelAt(street.Position + Sides[side], street.ConnectionStrategyID))
                index |= 1 << side;
        }

        return index;
    }

    public bool HasAnyStreetWithLevelAt(GridPosition position, string id) =>
        HasStreetWithLevelAtPosition(position, id) || HasScheduledStreetAtPosition(position, id);

    public bool HasStreetWithLevelAtPosition(GridPosition position, string id) =>
        streetPlacementModel.GetStreetAtPosition(position)?.ConnectionStrategyID == id;

    protected abstract bool HasScheduledStreetAtPosition(GridPosition position, string connectionStrategyID);

    protected abstract IStreetGridData? GetStreetGridData(ICityEntity entity);
}
