namespace Tessary.Client.Game.Army;

/// <summary>Units were added to the army, also at login. The signal carries a squad with only the added units.</summary>
public sealed class ArmySquadAddedSignal : Signal<ArmySquadAddedSignal, ISquad>;

/// <summary>The player has lost units. If 5 units were lost, the signal carries a squad of -5 units.</summary>
public sealed class ArmySquadSubtractSignal : Signal<ArmySquadSubtractSignal, ISquad>;
