/*
 * Looks up manipulation entries by target and type, and cached manipulated clones of configs;
 * either may be null.
 */
namespace Tessary.Client.Game.Model.Manipulations;

public interface IValueManipulationGetter
{
    IValueManipulationEntry? GetManipulationEntry(string target, ValueManipulationEntryType type);
    ICityEntityConfig? GetCachedManipulatedClone(ICityEntityConfig config);
}
