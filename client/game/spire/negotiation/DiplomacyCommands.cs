namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>Begins a negotiation, or continues it. Takes the point's id, like the other commands here.</summary>
public sealed class SpireGetDiplomacyDataCommand : Command<int>;

/// <summary>Offers what was chosen.</summary>
public sealed class SpireSubmitDiplomacyTurnCommand : Command<int>;

/// <summary>Takes the point and the number of the turn that is bought.</summary>
public sealed class SpireBuyExtraTurnCommand : Command<int, int>;

public sealed class CancelDiplomacyCommand : Command<int>;

/// <summary>There is no negotiation left to come back to.</summary>
public sealed class ClearRunningDiplomacyCommand : Command;
