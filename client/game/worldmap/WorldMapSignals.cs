namespace Tessary.Client.Game.WorldMap;

public sealed class WorldMapDataLoadedSignal : Signal<WorldMapDataLoadedSignal>;

public sealed class WorldMapInitializedSignal : Signal<WorldMapInitializedSignal>;

public sealed class WorldMapFinishedInitializationSignal : Signal<WorldMapFinishedInitializationSignal>;

public sealed class VisitProvinceSignal : Signal<VisitProvinceSignal, IGoodProvince>;

public sealed class LeaveProvinceSignal : Signal<LeaveProvinceSignal, IGoodProvince>;
