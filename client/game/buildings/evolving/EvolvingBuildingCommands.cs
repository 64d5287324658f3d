using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>Raises a building to its next stage. This uses up an item from the player's inventory.</summary>
public sealed class EvolveBuildingCommand : Command<ICityEntity>;

/// <summary>Shows the stages of an evolving building, even if the player does not own the building.</summary>
public sealed class OpenEvolvingBuildingStageOverviewForConfig : Command<ICityEntityConfig>;
