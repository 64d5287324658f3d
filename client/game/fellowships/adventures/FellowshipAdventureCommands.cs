using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureGetOverviewCommand : Command;

public sealed class FellowshipAdventureOpenWaypointCommand : Command<IWaypoint, IRequestCallback>;

public sealed class FellowshipAdventureCollectRewardCommand : Command;

/// <summary>Recommends one of the paths across the map to all members of the fellowship. An empty id recommends none.</summary>
public sealed class FellowshipAdventureSelectPathCommand : Command<string>;
