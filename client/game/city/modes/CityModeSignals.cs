using Tessary.Client.Game.City.Entities;

namespace Tessary.Client.Game.City.Modes;

public sealed class CityChangeModeSignal : Signal<CityChangeModeSignal, CityActionState, ICityEntity?, ICityEntityConfig?>;

public sealed class CityChangeModeSignalVisit : Signal<CityChangeModeSignalVisit>;
