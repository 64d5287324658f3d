namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentInstantUpgradeSignal : Signal<TournamentInstantUpgradeSignal>;

public sealed class TournamentPointsUpdatedSignal : Signal<TournamentPointsUpdatedSignal>;

public sealed class TournamentPointsArchiveUpdatedSignal : Signal<TournamentPointsArchiveUpdatedSignal>;

public sealed class TournamentProvincesOverviewUpdatedSignal : Signal<TournamentProvincesOverviewUpdatedSignal>;

public sealed class TournamentOverviewUpdatedSignal : Signal<TournamentOverviewUpdatedSignal>;

public sealed class TournamentEventStartedSignal : Signal<TournamentEventStartedSignal>;

public sealed class TournamentEventEndedSignal : Signal<TournamentEventEndedSignal>;

/// <summary>The tournament province at that cell was completed; the map celebrates it as soon as it is seen again.</summary>
public sealed class PendingTournamentFinishedAnimationSignal
    : Signal<PendingTournamentFinishedAnimationSignal, OffsetCoordinate>;
