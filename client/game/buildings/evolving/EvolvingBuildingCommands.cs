using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>Raises a building by a stage, for which the player gives an evolve item.</summary>
public sealed class EvolveBuildingCommand : Command<ICityEntity>;

/// <summary>Shows the stages of an evolving building that the player need not own.</summary>
public sealed class OpenEvolvingBuildingStageOverviewForConfig : Command<ICityEntityConfig>;
