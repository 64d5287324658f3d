namespace Tessary.Client.Game.Social.Help;

/// <summary>Helps another player's building. The numbers are the ids of the building and of its owner.</summary>
public sealed class GiveNHCommand : Command<int, int>;

/// <summary>Collects the coins that neighbours have left in the building with the given id.</summary>
public sealed class CollectNHRewardCommand : Command<int>;

/// <summary>
/// Asks the server for the city's current culture. Used when the extra culture from a neighbour's help has run out.
/// </summary>
public sealed class UpdateEntityCultureEffectCommand : Command;

/// <summary>
/// Opens the window in which the player can help another player's buildings. The number is the other player's id.
/// </summary>
public sealed class ShowOtherPlayerNHBuildingsCommand : Command<int>;
