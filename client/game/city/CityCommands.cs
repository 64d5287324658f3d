using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City;

public sealed class CitySelectEntityCommand : Command<ICityEntity?>;

public sealed class CityDeselectEntityCommand : Command;

public sealed class RefreshCityCommand : Command;

public sealed class UnloadAllCityAssetsCommand : Command;

public sealed class CityMapCreateEntityCommand : Command<ICityEntityConfig, GridPosition>;

/// <summary>Places a building, and pays for missing goods with diamonds.</summary>
public sealed class CityMapCreateEntityForPremiumCommand : Command<ICityEntityConfig, GridPosition>;

public sealed class CityMapPlaceScheduledStreetsCommand : Command;

public sealed class CityMapPlaceScheduledStreetsFromInventoryCommand : Command;

/// <summary>Tells the server about a moved entity. The parameters are the entity, its new position and its old one.</summary>
public sealed class CityMapMoveEntityCommand : Command<ICityEntity, GridPosition, GridPosition>;

/// <summary>Removes an entity from the city. The flag says whether to tell the server.</summary>
public sealed class CityRemoveBuildingCommand : Command<ICityEntity, bool>;

public sealed class CityUpgradeBuildingCommand : Command<ICityEntity>;

/// <summary>Upgrades a building, and pays for missing goods with diamonds.</summary>
public sealed class CityPremiumUpgradeBuildingCommand : Command<ICityEntity>;

/// <summary>Cancels the upgrade of a building. The building of the previous level is placed at the given position.</summary>
public sealed class CityMapCancelBuildingUpgradeCommand : Command<ICityEntity, GridPosition>;

/// <summary>
/// Finishes a construction for diamonds. The parameters are the building and the price that the player has seen.
/// </summary>
public sealed class CityMapInstantFinishBuildingCommand : Command<ICityEntity, int>;

/// <summary>Finishes the running production for diamonds.</summary>
public sealed class CityFinishProductionCommand : Command<ICityEntity, IRequestCallback?>
{
    public void Execute(ICityEntity entity) => Execute(entity, null);
}
