namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>Opens the window with that player's wonders.</summary>
public sealed class DisplayAWHelpOptionCommand : Command<int>;

public sealed class ReloadAWHelpOtherPlayerModelCommand : Command;

/// <summary>Fetches that player's wonders without opening the window.</summary>
public sealed class DisplayOtherPlayersAWCommand : Command<int>;
