/*
 * Ties a value and action to a resource type; it has no option id, so it skips the products base
 * class.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Manipulations.Properties;

public sealed class ProvisionsManipulationProperty(ResourceType type, double value, IValueManipulationAction action)
    : AbstractValueManipulationProperty(value, action)
{
    public ResourceType ResourceType => type;
}
