/*
 * Announces updated manipulation entries without payload, so listeners must fetch them afresh.
 */
namespace Tessary.Client.Game.Model.Manipulations;

public sealed class ValueManipulationEntriesUpdatedSignal : Signal<ValueManipulationEntriesUpdatedSignal>;
