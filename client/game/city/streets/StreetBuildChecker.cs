using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Streets;

/// <summary>Allows a new street only on free land, or in place of a cheaper street of a compatible kind.</summary>
public sealed class StreetBuildChecker(IUnlockedAreasModel unlockedAreas, IConnectionStrategyConfigDataProvider strategies)
{
    /// <param name="street">The kind of street to build.</param>
    /// <param name="position">The cell on which to build.</param>
    /// <param name="existing">The entity on that cell, which may be a street that is only planned.</param>
    public bool ValidateTile(ICityEntityConfig street, GridPosition position, ICityEntity? existing)
    {
        if (existing is null)
            return unlockedAreas.IsGridPositionWithinUnlockedAreas(position);
        var costs = existing.CityEntityConfig.Requirements.Costs;
        return existing.IsStreet() && strategies.IsConnectionStrategySame(existing.ConfigId, street.Id) &&
            costs.GetValueFor(ResourceType.PREMIUM) <= 0 &&
            (IsCheaperIn(ResourceType.MONEY) || IsCheaperIn(ResourceType.SUPPLIES));

        bool IsCheaperIn(ResourceType type) => costs.GetValueFor(type) < street.Requirements.Costs.GetValueFor(type);
    }
}
