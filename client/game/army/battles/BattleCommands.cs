using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>In a province or tournament province.</summary>
public sealed class InstantProvinceBattleCommand : Command<IEncounter, List<ISquad>>;

public sealed class InstantSpireBattleCommand : Command<ISpireEncounter, List<ISquad>>;

/// <summary>Fights the next wave of a battle. Takes the encounter and the id of the battle.</summary>
public sealed class InstantSpireNextWaveBattleCommand : Command<IEncounterSetter, int>;

/// <summary>Heals a squad. Takes the battle's id, the number of the wave, counted from 1, and the squad's id.</summary>
public sealed class ReviveUnitCommand : Command<int, int, int>;

/// <summary>Takes the id of the battle.</summary>
public sealed class RetreatBattleCommand : Command<int>;

/// <summary>Takes the ids of a squad of the last battle and of an item.</summary>
public sealed class UseInitHealingInstantItemCommand : Command<int, int>;
