using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Spire;

public sealed class SpireGetDataCommand : Command;

public sealed class SpireGetStateDataCommand : Command;

/// <summary>Asks for what waits at the point that the player has reached.</summary>
public sealed class SpireGetEncounterCommand : Command;

/// <inheritdoc cref="SpireGetEncounterCommand"/>
public sealed class SpireGetEncounterWithCallbackCommand : Command<IRetryableRequestCallback>;

/// <summary>Opens the chest of the point that was won.</summary>
public sealed class SpireOpenChestCommand : Command;

/// <summary>Takes the chest's location.</summary>
public sealed class SpireOpenMysteryChestCommand : Command<int>;

/// <summary>Takes the gate's point, like <see cref="SpireOpenGateCommand"/>.</summary>
public sealed class SpireInstantOpenGateCommand : Command<int>;

public sealed class SpireOpenGateCommand : Command<int>;

/// <summary>Offers the player's items for the gate's timer.</summary>
public sealed class SpireOpenGateTimeReductionCommand : Command;

/// <summary>Takes the battle's id.</summary>
public sealed class GetSpireBattleStateCommand : Command<int>;

public sealed class PanToSpireCityCommand : Command;

public sealed class SpireUpdateArchivePointsCommand : Command;

public sealed class GetSpireRoundsOverviewCommand : Command;
