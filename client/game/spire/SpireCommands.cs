using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Spire;

public sealed class SpireGetDataCommand : Command;

public sealed class SpireGetStateDataCommand : Command;

/// <summary>Requests the encounter at the map point that the player has reached.</summary>
public sealed class SpireGetEncounterCommand : Command;

/// <inheritdoc cref="SpireGetEncounterCommand"/>
public sealed class SpireGetEncounterWithCallbackCommand : Command<IRetryableRequestCallback>;

/// <summary>Opens the chest of the encounter that the player has just won.</summary>
public sealed class SpireOpenChestCommand : Command;

/// <summary>Opens a mystery chest. The parameter is the id of the chest's location.</summary>
public sealed class SpireOpenMysteryChestCommand : Command<int>;

/// <summary>Opens a gate before its waiting time is over. The parameter is the id of the gate's map point.</summary>
public sealed class SpireInstantOpenGateCommand : Command<int>;

public sealed class SpireOpenGateCommand : Command<int>;

/// <summary>Opens a window with the player's items that shorten the waiting time of the gate.</summary>
public sealed class SpireOpenGateTimeReductionCommand : Command;

/// <summary>Requests the state of a running battle in the spire. The parameter is the battle's id.</summary>
public sealed class GetSpireBattleStateCommand : Command<int>;

public sealed class PanToSpireCityCommand : Command;

public sealed class SpireUpdateArchivePointsCommand : Command;

public sealed class GetSpireRoundsOverviewCommand : Command;
