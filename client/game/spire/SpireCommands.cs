namespace Tessary.Client.Game.Spire;

public sealed class SpireGetDataCommand : Command;

public sealed class SpireGetEncounterCommand : Command;

public sealed class GetSpireBattleStateCommand : Command<int>;

public sealed class SpireGetDiplomacyDataCommand : Command<int>;

public sealed class CancelDiplomacyCommand : Command<int>;
