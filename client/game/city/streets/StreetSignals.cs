using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Streets;

/// <summary>These placed streets may need another sprite.</summary>
public sealed class OwnStreetsChangedSignal : Signal<OwnStreetsChangedSignal, List<ICityEntity>>;

/// <summary>These planned streets may need another sprite.</summary>
public sealed class ScheduledStreetsChangedSignal : Signal<ScheduledStreetsChangedSignal, List<ICityEntity>>;

public sealed class ScheduledStreetAddedSignal : Signal<ScheduledStreetAddedSignal, ICityEntity>;

public sealed class ScheduledStreetRemovedSignal : Signal<ScheduledStreetRemovedSignal, ICityEntity>;
