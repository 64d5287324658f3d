/*
 * Carries news of tournament changes between classes that need not know each other. All but the
 * last signal have no payload, so a subscriber reads the new state from a data provider, as the
 * mediators here do; the last one carries the coordinate of the province to animate.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentInstantUpgradeSignal : Signal<TournamentInstantUpgradeSignal>;

public sealed class TournamentPointsUpdatedSignal : Signal<TournamentPointsUpdatedSignal>;

public sealed class TournamentPointsArchiveUpdatedSignal : Signal<TournamentPointsArchiveUpdatedSignal>;

public sealed class TournamentProvincesOverviewUpdatedSignal : Signal<TournamentProvincesOverviewUpdatedSignal>;

public sealed class TournamentOverviewUpdatedSignal : Signal<TournamentOverviewUpdatedSignal>;

public sealed class TournamentEventStartedSignal : Signal<TournamentEventStartedSignal>;

public sealed class TournamentEventEndedSignal : Signal<TournamentEventEndedSignal>;

/// <summary>Asks the map to animate a completed province after the reward windows have closed.</summary>
public sealed class PendingTournamentFinishedAnimationSignal
    : Signal<PendingTournamentFinishedAnimationSignal, OffsetCoordinate>;
