/*
 * Marks a change as meant for the building's evolve stage.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public sealed class EvolveStageManipulationProperty(double value, IValueManipulationAction action)
    : AbstractValueManipulationProperty(value, action);
