using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

/// <summary>Requests a mode of the city map. The entity and the configuration are null if the mode does not need them.</summary>
public sealed class CityChangeModeSignal
    : Signal<CityChangeModeSignal, CityActionState<ICityEntity?, ICityEntityConfig?>, ICityEntity?, ICityEntityConfig?>;

public sealed class CityChangeModeSignalVisit : Signal<CityChangeModeSignalVisit>;

/// <summary>
/// Requests the mode in which the player chooses a new plot of land. The action receives the position of the chosen plot.
/// </summary>
public sealed class CityChangeModeSignalExpansion : Signal<
    CityChangeModeSignalExpansion, CityActionState<ExpansionConfig, Action<GridPosition>>, ExpansionConfig, Action<GridPosition>>;

public sealed class ChangeToCastSpellModeSignal : Signal<ChangeToCastSpellModeSignal, ISpellItem>;

/// <summary>The city map has entered a mode, which may be the same mode as before.</summary>
public sealed class CityModeUpdatedSignal : Signal<CityModeUpdatedSignal, CityActionState>;

/// <summary>Cancels the current mode of the city map, or goes back one step within the mode.</summary>
public sealed class CancelCityModeSignal : Signal<CancelCityModeSignal>;
