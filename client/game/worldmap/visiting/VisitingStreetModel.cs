/*
 * Holds the streets of the visited city, from which VisitingStreetDataProvider works out how they
 * connect.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitingStreetModel : IStreetPlacementModel;

public interface IVisitingStreetSetter
{
    void SetStreets(List<ICityEntity> streets);

    void Reset();
}

public sealed class VisitingStreetModel(IConnectionStrategyConfigDataProvider strategies)
    : StreetPlacementModel(strategies), IVisitingStreetModel, IVisitingStreetSetter
{
    public void SetStreets(List<ICityEntity> streets)
    {
        // Without this, streets of an earlier visit would remain among the new ones.
        Reset();
        streets.ForEach(AddStreet);
    }

    public void Reset() => RemoveAllStreets();

    /// <summary>
    /// Left empty, so changes to the streets notify nobody. The controller sets them just before it
    /// stores the city, whose signal announces both.
    /// </summary>
    protected override void FireUpdateTrigger(List<ICityEntity> entities)
    {
    }
}
