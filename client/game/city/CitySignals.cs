using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City;

/// <summary>Another screen now covers the city.</summary>
public sealed class CityHiddenSignal : Signal<CityHiddenSignal>;

public sealed class CityShowedSignal : Signal<CityShowedSignal>;

public sealed class CityUnlockedAreasChangedSignal : Signal<CityUnlockedAreasChangedSignal>;

/// <summary>
/// An entity was created or updated. The flag says whether its state changed, rather than only its place or times.
/// </summary>
public sealed class CityEntityUpdatedSignal : Signal<CityEntityUpdatedSignal, ICityEntity, bool>;

public sealed class CityEntityRemovedSignal : Signal<CityEntityRemovedSignal, ICityEntity>;

/// <summary>The whole city was replaced: the entities before, and those after.</summary>
public sealed class CityEntitiesCleanAndUpdateSignal
    : Signal<CityEntitiesCleanAndUpdateSignal, List<ICityEntity>, List<ICityEntity>>;

/// <summary>The builders' time ran out on the client's clock; the server has yet to confirm it.</summary>
public sealed class CityEntityConstructionOrUpgradingFinishedSignal
    : Signal<CityEntityConstructionOrUpgradingFinishedSignal, ICityEntity>;

public sealed class CityEntitySelectedSignal : Signal<CityEntitySelectedSignal, ICityEntity>;

public sealed class CityEntityDeselectedSignal : Signal<CityEntityDeselectedSignal, ICityEntity>;

/// <summary>The building window stepped to another building.</summary>
public sealed class CityEntitySwitchedSignal : Signal<CityEntitySwitchedSignal, ICityEntity>;

/// <summary>
/// Removes a building's view from the map, but not the building from the city. Fired when a preview ends, or when a preview takes
/// the building's place.
/// </summary>
public sealed class RemoveCityEntityViewSignal : Signal<RemoveCityEntityViewSignal, ICityEntity>;

/// <summary>The name of an asset that a building needs and the device lacks.</summary>
public sealed class CityTemplateNotAvailableSignal : Signal<CityTemplateNotAvailableSignal, string>;

/// <summary>The ids of the configurations whose looks have just been downloaded.</summary>
public sealed class CityNewViewAvailableSignal : Signal<CityNewViewAvailableSignal, List<string>>;

/// <summary>An entity's id, and what the server says that collecting it brought.</summary>
public sealed class CityPickedUpResponseSignal : Signal<CityPickedUpResponseSignal, int, ResourceCollection>;
