namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>Begins or continues a negotiation. The parameter is the id of the encounter's map point.</summary>
public sealed class SpireGetDiplomacyDataCommand : Command<int>;

/// <summary>Offers the chosen goods to the spirits. The parameter is the id of the encounter's map point.</summary>
public sealed class SpireSubmitDiplomacyTurnCommand : Command<int>;

/// <summary>The parameters are the id of the encounter's map point, and the number of the turn to buy.</summary>
public sealed class SpireBuyExtraTurnCommand : Command<int, int>;

public sealed class CancelDiplomacyCommand : Command<int>;

/// <summary>Forgets the running negotiation, so that the player is not asked whether to continue it.</summary>
public sealed class ClearRunningDiplomacyCommand : Command;
