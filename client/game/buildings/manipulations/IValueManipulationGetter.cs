/*
 * Read access to the stored changes and to the configuration copies already built from them.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationGetter
{
    IValueManipulationEntry? GetManipulationEntry(string target, ValueManipulationEntryType type);
    ICityEntityConfig? GetCachedManipulatedClone(ICityEntityConfig config);
}
