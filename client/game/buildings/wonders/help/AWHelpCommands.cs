namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>Opens a window with the wonders of another player, given by id.</summary>
public sealed class DisplayAWHelpOptionCommand : Command<int>;

public sealed class ReloadAWHelpOtherPlayerModelCommand : Command;

/// <summary>Fetches the wonders of another player, given by id, without opening a window.</summary>
public sealed class DisplayOtherPlayersAWCommand : Command<int>;
