/*
 * Tells what kind of target an entry has; UNKNOWN is the default value, 0.
 */
namespace Tessary.Client.Game.Model.Manipulations;

public enum ValueManipulationEntryType
{
    UNKNOWN,
    ENTITY_CONFIG,
}
