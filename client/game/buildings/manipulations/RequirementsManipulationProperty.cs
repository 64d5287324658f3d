/*
 * Changes a building's cost in one resource, and ValueManipulationEntry applies it to that
 * resource alone.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

public sealed class RequirementsManipulationProperty(ResourceType type, double value, IValueManipulationAction action)
    : AbstractValueManipulationProperty(value, action)
{
    public ResourceType ResourceType => type;
}
