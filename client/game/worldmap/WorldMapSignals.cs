using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap;

/// <summary>The map's first data has arrived.</summary>
public sealed class WorldMapDataLoadedSignal : Signal<WorldMapDataLoadedSignal>;

/// <summary>The data and the scene are there: the map can be shown.</summary>
public sealed class WorldMapInitializedSignal : Signal<WorldMapInitializedSignal>;

/// <summary>The map shows the player's city.</summary>
public sealed class WorldMapFinishedInitializationSignal : Signal<WorldMapFinishedInitializationSignal>;

public sealed class WorldMapScoutingModelUpdateSignal
    : Signal<WorldMapScoutingModelUpdateSignal, IReadOnlyList<IScoutableProvince>>;

/// <summary>The scout's data has changed. The argument is null if no scout is on its way.</summary>
public sealed class WorldMapCurrentScoutUpdateSignal : Signal<WorldMapCurrentScoutUpdateSignal, IScoutData?>;

public sealed class WorldCameraMoveSignal : Signal<WorldCameraMoveSignal>;

/// <summary>Any cell was clicked, known or not.</summary>
public sealed class ProvinceClickedSignal : Signal<ProvinceClickedSignal, IWorldMapProvince>;

public sealed class ProvinceInfoReceivedSignal : Signal<ProvinceInfoReceivedSignal, EncounterType>;

public sealed class WorldMapModelUpdateAreasSignal : Signal<WorldMapModelUpdateAreasSignal, List<IWorldMapArea>>;

public sealed class WorldMapModelUpdateProvinceSignal : Signal<WorldMapModelUpdateProvinceSignal, IWorldMapProvince>;

/// <summary>Areas of the map could not be loaded. The argument lists their ids.</summary>
public sealed class WorldMapAreasNotFetchedSignal : Signal<WorldMapAreasNotFetchedSignal, List<string>>;

public sealed class TournamentOverviewCellClickedSignal : Signal<TournamentOverviewCellClickedSignal, OffsetCoordinate>;

public sealed class IncompletedProvincesUpdatedSignal : Signal<IncompletedProvincesUpdatedSignal>;

/// <summary>The camera shall show that province.</summary>
public sealed class FocusOnProvinceSignal : Signal<FocusOnProvinceSignal, IWorldMapProvince>;

public sealed class VisitProvinceSignal : Signal<VisitProvinceSignal, IGoodProvince>;

/// <summary>The province now covers the map.</summary>
public sealed class ProvinceScreenReadySignal : Signal<ProvinceScreenReadySignal>;

/// <summary>The player has left a province. The argument is null if the player was not visiting any.</summary>
public sealed class LeaveProvinceSignal : Signal<LeaveProvinceSignal, IGoodProvince?>;

/// <summary>The player wants to play that tournament province.</summary>
public sealed class EnterTournamentProvinceSignal : Signal<EnterTournamentProvinceSignal, IWorldMapProvince>;
