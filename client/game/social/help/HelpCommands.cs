namespace Tessary.Client.Game.Social.Help;

/// <summary>Helps the building of that id, of the player of that id.</summary>
public sealed class GiveNHCommand : Command<int, int>;

/// <summary>Takes the coins that neighbours have left in the building of that id.</summary>
public sealed class CollectNHRewardCommand : Command<int>;

/// <summary>The help for a building has run out, and the city's culture with it.</summary>
public sealed class UpdateEntityCultureEffectCommand : Command;

/// <summary>Shows the player of that id the buildings that can be helped.</summary>
public sealed class ShowOtherPlayerNHBuildingsCommand : Command<int>;
