using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>In a province or tournament province.</summary>
public sealed class InstantProvinceBattleCommand : Command<IEncounter, List<ISquad>>;

public sealed class InstantSpireBattleCommand : Command<ISpireEncounter, List<ISquad>>;

/// <summary>The id of the battle that goes on.</summary>
public sealed class InstantSpireNextWaveBattleCommand : Command<IEncounterSetter, int>;

/// <summary>The ids of the battle, the wave, counted from 1, and the squad.</summary>
public sealed class ReviveUnitCommand : Command<int, int, int>;

/// <summary>The id of the battle.</summary>
public sealed class RetreatBattleCommand : Command<int>;

/// <summary>Takes the ids of a squad of the last battle and of an item.</summary>
public sealed class UseInitHealingInstantItemCommand : Command<int, int>;
