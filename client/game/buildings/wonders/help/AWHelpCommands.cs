namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>Opens a window with another player's wonders. The parameter is the id of that player.</summary>
public sealed class DisplayAWHelpOptionCommand : Command<int>;

public sealed class ReloadAWHelpOtherPlayerModelCommand : Command;

/// <summary>Requests another player's wonders without opening a window. The parameter is the id of that player.</summary>
public sealed class DisplayOtherPlayersAWCommand : Command<int>;
