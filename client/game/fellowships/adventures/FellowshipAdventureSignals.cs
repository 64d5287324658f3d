/*
 * Signals without a payload that tell listeners to read the changed adventure data again from its
 * provider.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class WaypointsUpdatedSignal : Signal<WaypointsUpdatedSignal>;

public sealed class FellowshipAdventureOverviewUpdatedSignal : Signal<FellowshipAdventureOverviewUpdatedSignal>;

public sealed class FellowshipContributorDataReceivedSignal : Signal<FellowshipContributorDataReceivedSignal>;
