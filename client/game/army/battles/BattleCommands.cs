using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Fights a battle in a province or a tournament province.</summary>
public sealed class InstantProvinceBattleCommand : Command<IEncounter, List<ISquad>>;

public sealed class InstantSpireBattleCommand : Command<ISpireEncounter, List<ISquad>>;

/// <summary>Fights the next wave of a battle. Takes the encounter and the id of the battle.</summary>
public sealed class InstantSpireNextWaveBattleCommand : Command<IEncounterSetter, int>;

/// <summary>Heals a squad. Takes the id of the battle, the number of the wave (counted from 1) and the id of the squad.</summary>
public sealed class ReviveUnitCommand : Command<int, int, int>;

/// <summary>Takes the id of the battle.</summary>
public sealed class RetreatBattleCommand : Command<int>;

/// <summary>Heals a squad of the last battle with an item. Takes the id of the squad and the id of the item.</summary>
public sealed class UseInitHealingInstantItemCommand : Command<int, int>;
