/*
 * Supplies the base class with the streets of the visited city, found by entity position in the
 * visiting model, and rules out scheduled streets.
 */
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.WorldMap.Visiting;

public sealed class VisitingStreetDataProvider(IVisitingStreetModel streets)
    : BaseStreetDataProvider(streets), IVisitingStreetDataProvider
{
    protected override bool HasScheduledStreetAtPosition(GridPosition position, string connectionStrategyID) => false;

    protected override IStreetGridData? GetStreetGridData(ICityEntity entity) =>
        StreetPlacementModel.GetStreetAtPosition(entity.Position);
}
