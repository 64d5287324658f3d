namespace Tessary.Client.Game.Army;

/// <summary>Fires when units join the army, and for each squad at login. Carries only the units that joined.</summary>
public sealed class ArmySquadAddedSignal : Signal<ArmySquadAddedSignal, ISquad>;

/// <summary>The player has lost units. If 5 units were lost, the signal carries a squad of -5 units.</summary>
public sealed class ArmySquadSubtractSignal : Signal<ArmySquadSubtractSignal, ISquad>;
