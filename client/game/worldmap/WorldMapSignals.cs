using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap;

/// <summary>Fired when the server has sent the map around the player's city.</summary>
public sealed class WorldMapDataLoadedSignal : Signal<WorldMapDataLoadedSignal>;

/// <summary>Fired when the data and the scene of the map are loaded, so that the map can be drawn.</summary>
public sealed class WorldMapInitializedSignal : Signal<WorldMapInitializedSignal>;

/// <summary>Fired when the map has been drawn and shows the player's city.</summary>
public sealed class WorldMapFinishedInitializationSignal : Signal<WorldMapFinishedInitializationSignal>;

public sealed class WorldMapScoutingModelUpdateSignal
    : Signal<WorldMapScoutingModelUpdateSignal, IReadOnlyList<IScoutableProvince>>;

/// <summary>Fired when the scout's data changes. The argument is null if no scout is on its way.</summary>
public sealed class WorldMapCurrentScoutUpdateSignal : Signal<WorldMapCurrentScoutUpdateSignal, IScoutData?>;

public sealed class WorldCameraMoveSignal : Signal<WorldCameraMoveSignal>;

/// <summary>Fired when the player clicks any cell, even one that has not been scouted.</summary>
public sealed class ProvinceClickedSignal : Signal<ProvinceClickedSignal, IWorldMapProvince>;

public sealed class ProvinceInfoReceivedSignal : Signal<ProvinceInfoReceivedSignal, EncounterType>;

public sealed class WorldMapModelUpdateAreasSignal : Signal<WorldMapModelUpdateAreasSignal, List<IWorldMapArea>>;

public sealed class WorldMapModelUpdateProvinceSignal : Signal<WorldMapModelUpdateProvinceSignal, IWorldMapProvince>;

/// <summary>Fired when areas of the map could not be loaded. The argument lists the ids of the areas.</summary>
public sealed class WorldMapAreasNotFetchedSignal : Signal<WorldMapAreasNotFetchedSignal, List<string>>;

public sealed class TournamentOverviewCellClickedSignal : Signal<TournamentOverviewCellClickedSignal, OffsetCoordinate>;

public sealed class IncompletedProvincesUpdatedSignal : Signal<IncompletedProvincesUpdatedSignal>;

/// <summary>Fired to move the camera to a province.</summary>
public sealed class FocusOnProvinceSignal : Signal<FocusOnProvinceSignal, IWorldMapProvince>;

public sealed class VisitProvinceSignal : Signal<VisitProvinceSignal, IGoodProvince>;

/// <summary>Fired when the screen of a province covers the map.</summary>
public sealed class ProvinceScreenReadySignal : Signal<ProvinceScreenReadySignal>;

public sealed class LeaveProvinceSignal : Signal<LeaveProvinceSignal, IGoodProvince?>;

/// <summary>Fired when the player wants to enter a tournament province.</summary>
public sealed class EnterTournamentProvinceSignal : Signal<EnterTournamentProvinceSignal, IWorldMapProvince>;
