namespace Tessary.Client.Game.Army;

/// <summary>The player has gained units. The signal carries a squad with only the new units.</summary>
public sealed class ArmySquadAddedSignal : Signal<ArmySquadAddedSignal, ISquad>;

/// <summary>The player has lost units. If 5 units were lost, the signal carries a squad of -5 units.</summary>
public sealed class ArmySquadSubtractSignal : Signal<ArmySquadSubtractSignal, ISquad>;
