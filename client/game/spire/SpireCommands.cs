namespace Tessary.Client.Game.Spire;

[Unbuilt]
public sealed class SpireGetDataCommand : Command;

[Unbuilt]
public sealed class SpireGetEncounterCommand : Command;

[Unbuilt]
public sealed class GetSpireBattleStateCommand : Command<int>;

[Unbuilt]
public sealed class SpireGetDiplomacyDataCommand : Command<int>;

[Unbuilt]
public sealed class CancelDiplomacyCommand : Command<int>;
