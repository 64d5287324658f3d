using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Streets;

/// <summary>Says where a street may go: on free land, or over a cheaper street that it would join.</summary>
public sealed class StreetBuildChecker(IUnlockedAreasModel unlockedAreas, IConnectionStrategyConfigDataProvider strategies)
{
    /// <param name="street">The kind that is being placed.</param>
    /// <param name="position">The cell.</param>
    /// <param name="existing">
    /// The entity on that cell, if any. It may be a street that the player has planned but not built yet.
    /// </param>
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
