namespace Tessary.Client.Game.Army;

/// <summary>Carries the change, not the resulting squad.</summary>
public sealed class ArmySquadAddedSignal : Signal<ArmySquadAddedSignal, ISquad>;

/// <inheritdoc cref="ArmySquadAddedSignal"/>
public sealed class ArmySquadSubtractSignal : Signal<ArmySquadSubtractSignal, ISquad>;
