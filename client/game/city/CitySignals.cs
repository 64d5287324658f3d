using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City;

/// <summary>Another screen now covers the city.</summary>
public sealed class CityHiddenSignal : Signal<CityHiddenSignal>;

public sealed class CityShowedSignal : Signal<CityShowedSignal>;

public sealed class CityUnlockedAreasChangedSignal : Signal<CityUnlockedAreasChangedSignal>;

/// <summary>An entity was created or updated. The <c>bool</c> says whether the entity's state may have changed.</summary>
public sealed class CityEntityUpdatedSignal : Signal<CityEntityUpdatedSignal, ICityEntity, bool>;

public sealed class CityEntityRemovedSignal : Signal<CityEntityRemovedSignal, ICityEntity>;

/// <summary>All entities of the city were replaced. Passes the old and the new entities.</summary>
public sealed class CityEntitiesCleanAndUpdateSignal
    : Signal<CityEntitiesCleanAndUpdateSignal, List<ICityEntity>, List<ICityEntity>>;

/// <summary>A construction or an upgrade is complete by the client's clock. The server has not confirmed it yet.</summary>
public sealed class CityEntityConstructionOrUpgradingFinishedSignal
    : Signal<CityEntityConstructionOrUpgradingFinishedSignal, ICityEntity>;

public sealed class CityEntitySelectedSignal : Signal<CityEntitySelectedSignal, ICityEntity>;

public sealed class CityEntityDeselectedSignal : Signal<CityEntityDeselectedSignal, ICityEntity>;

/// <summary>The building window now shows another building.</summary>
public sealed class CityEntitySwitchedSignal : Signal<CityEntitySwitchedSignal, ICityEntity>;

/// <summary>
/// Removes a building's view from the map, but not the building from the city, for example while a preview replaces the building.
/// </summary>
public sealed class RemoveCityEntityViewSignal : Signal<RemoveCityEntityViewSignal, ICityEntity>;

/// <summary>A building needs an asset that is missing on the device. Passes the asset's name.</summary>
public sealed class CityTemplateNotAvailableSignal : Signal<CityTemplateNotAvailableSignal, string>;

/// <summary>Pictures of buildings have been downloaded. Passes the ids of these buildings' configurations.</summary>
public sealed class CityNewViewAvailableSignal : Signal<CityNewViewAvailableSignal, List<string>>;

/// <summary>
/// The player has collected resources that the client could not know in advance. Passes the entity's id and the resources.
/// </summary>
public sealed class CityPickedUpResponseSignal : Signal<CityPickedUpResponseSignal, int, ResourceCollection>;
