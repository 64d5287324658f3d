/*
 * Declares the signals of a visit, in the order data stored, drawing requested, buildings loaded.
 */
namespace Tessary.Client.Game.WorldMap.Visiting;

public sealed class VisitedPlayersCityDataChangedSignal : Signal<VisitedPlayersCityDataChangedSignal>;

public sealed class VisitedCityStartLoadingBuildingsCommand : Signal<VisitedCityStartLoadingBuildingsCommand>;

public sealed class VisitedCityBuildingsLoadedSignal : Signal<VisitedCityBuildingsLoadedSignal>;
