/*
 * Adds no members; its type alone marks the value as meant for the evolve stage.
 */
namespace Tessary.Client.Game.Model.Manipulations.Properties;

public sealed class EvolveStageManipulationProperty(double value, IValueManipulationAction action)
    : AbstractValueManipulationProperty(value, action);
