using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureGetOverviewCommand : Command;

public sealed class FellowshipAdventureOpenWaypointCommand : Command<IWaypoint, IRequestCallback>;

public sealed class FellowshipAdventureCollectRewardCommand : Command;

/// <summary>Recommends a path to the fellowship, or none.</summary>
public sealed class FellowshipAdventureSelectPathCommand : Command<string>;
