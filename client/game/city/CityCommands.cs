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

/// <summary>Diamonds pay for the goods that are missing.</summary>
public sealed class CityMapCreateEntityForPremiumCommand : Command<ICityEntityConfig, GridPosition>;

public sealed class CityMapPlaceScheduledStreetsCommand : Command;

public sealed class CityMapPlaceScheduledStreetsFromInventoryCommand : Command;

/// <summary>An entity that already stands at its new cell, that cell, and the one to return to if the server refuses.</summary>
public sealed class CityMapMoveEntityCommand : Command<ICityEntity, GridPosition, GridPosition>;

/// <summary>The entity, and whether the server is to be told.</summary>
public sealed class CityRemoveBuildingCommand : Command<ICityEntity, bool>;

public sealed class CityUpgradeBuildingCommand : Command<ICityEntity>;

/// <summary>Diamonds pay for the goods that are missing.</summary>
public sealed class CityPremiumUpgradeBuildingCommand : Command<ICityEntity>;

/// <summary>The entity, and where its previous level is to stand.</summary>
public sealed class CityMapCancelBuildingUpgradeCommand : Command<ICityEntity, GridPosition>;

/// <summary>The entity, and the price in diamonds that the player was shown.</summary>
public sealed class CityMapInstantFinishBuildingCommand : Command<ICityEntity, int>;

/// <summary>Finishes the running production for diamonds.</summary>
public sealed class CityFinishProductionCommand : Command<ICityEntity, IRequestCallback?>
{
    public void Execute(ICityEntity entity) => Execute(entity, null);
}
