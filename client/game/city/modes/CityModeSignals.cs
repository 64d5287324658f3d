using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

/// <summary>Asks for a mode, with the entity or the configuration that it is about.</summary>
public sealed class CityChangeModeSignal
    : Signal<CityChangeModeSignal, CityActionState<ICityEntity?, ICityEntityConfig?>, ICityEntity?, ICityEntityConfig?>;

public sealed class CityChangeModeSignalVisit : Signal<CityChangeModeSignalVisit>;

/// <summary>Asks for the expansion mode, with the offer and what to do with the plot that the player chooses.</summary>
public sealed class CityChangeModeSignalExpansion : Signal<
    CityChangeModeSignalExpansion, CityActionState<ExpansionConfig, Action<GridPosition>>, ExpansionConfig, Action<GridPosition>>;

public sealed class ChangeToCastSpellModeSignal : Signal<ChangeToCastSpellModeSignal, ISpellItem>;

/// <summary>A mode was entered, which may be the one that was just left.</summary>
public sealed class CityModeUpdatedSignal : Signal<CityModeUpdatedSignal, CityActionState>;

/// <summary>Asks the present mode to go back one step, as its cancel button would.</summary>
public sealed class CancelCityModeSignal : Signal<CancelCityModeSignal>;
