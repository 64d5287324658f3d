/*
 * Tells changes to building configurations from entries whose handler wasn't recognised.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public enum ValueManipulationEntryType
{
    UNKNOWN,
    ENTITY_CONFIG,
}
