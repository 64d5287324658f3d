using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Streets;

/// <summary>Streets of the player's city may need other sprites, because a street nearby has changed.</summary>
public sealed class OwnStreetsChangedSignal : Signal<OwnStreetsChangedSignal, List<ICityEntity>>;

/// <summary>Planned streets may need other sprites, because a street nearby has changed.</summary>
public sealed class ScheduledStreetsChangedSignal : Signal<ScheduledStreetsChangedSignal, List<ICityEntity>>;

public sealed class ScheduledStreetAddedSignal : Signal<ScheduledStreetAddedSignal, ICityEntity>;

public sealed class ScheduledStreetRemovedSignal : Signal<ScheduledStreetRemovedSignal, ICityEntity>;
