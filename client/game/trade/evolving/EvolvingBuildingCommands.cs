namespace Tessary.Client.Game.Trade.Evolving;

/// <summary>Shows the stages of an evolving building that the player need not own.</summary>
[Unbuilt]
public sealed class OpenEvolvingBuildingStageOverviewForConfig : Command<ICityEntityConfig>;
