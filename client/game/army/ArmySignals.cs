namespace Tessary.Client.Game.Army;

/// <summary>The player has received units. Carries only the new units, not the whole squad.</summary>
public sealed class ArmySquadAddedSignal : Signal<ArmySquadAddedSignal, ISquad>;

/// <summary>The player has lost units. Carries the lost units as a squad whose number of units is 0 or negative.</summary>
public sealed class ArmySquadSubtractSignal : Signal<ArmySquadSubtractSignal, ISquad>;
