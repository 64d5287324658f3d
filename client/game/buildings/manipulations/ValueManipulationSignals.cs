namespace Tessary.Client.Game.Buildings.Manipulations;

public sealed class ValueManipulationEntriesUpdatedSignal : Signal<ValueManipulationEntriesUpdatedSignal>;
